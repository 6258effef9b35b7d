import { useEffect, useEffectEvent } from 'react';
import { useFocused } from '@/core/react/focus';
import { readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { HOME_STORY } from '@/data/catalogue/engagement';
import { put } from '@/data/store/put';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

const request = { document: HOME_STORY, variables: {}, isCached: true };

/** The stories of the home, one after another. The server describes the whole screen. */
export function Story() {
  const page = useServerPage(request);
  useEffect(() => put('localState', { storyViewed: true }), []);

  const isFocused = useFocused();
  const viewed = readPath(page.answer, 'logServiceEvent.viewed');
  useEffect(() => {
    if (isFocused) logRecord(viewed);
  }, [isFocused, viewed]);
  const close = useEffectEvent(() => logRecord(readPath(page.answer, 'logServiceEvent.closed')));
  useEffect(() => (isFocused ? () => close() : undefined), [isFocused]);

  return <PageView page={page} isWhole body={{ shimmerType: 'story' }} />;
}
