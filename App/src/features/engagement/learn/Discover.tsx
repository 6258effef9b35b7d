import { useEffect, useEffectEvent, useState } from 'react';
import { logRecord } from '@/core/telemetry/log';
import { LEARN_HOME_LAYOUT_V2 } from '@/data/catalogue/engagement';
import { byteProperties, type CryptoByte } from '@/features/engagement/cards/bytes';
import type { Place } from '@/sdui/core/nodeContext';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { rememberDiscovered } from './useFeedNudge';

interface DiscoverProps {
  /** Whether this page is in front, and not the feed. */
  isShown: boolean;
  /** Receives the topic that the user chooses here. */
  place: Place;
  /** What the feed shows at the moment, and on which page. */
  current: () => { byte?: CryptoByte; page: number };
  /** The record of the event that is logged each time that the user comes. */
  event: unknown;
}

const variables = { params: { version: 'v3' } };
const body = {
  shimmerType: 'discover',
  stickyHeaderIndex: 1,
  horizontalPadding: 'sm',
  bottomPadding: 'xl',
} as const;

/** The topics of the feed, on a page beside it. It is loaded when the user first comes here. */
export function Discover({ isShown, place, current, event }: DiscoverProps) {
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  const page = useServerPage({
    document: LEARN_HOME_LAYOUT_V2,
    variables,
    skip: !wasShown,
    isCovered: !isShown,
  });

  const arrive = useEffectEvent(() => {
    rememberDiscovered();
    const { byte, page } = current();
    const { category, tags: tag, type, author, topic } = byteProperties(byte);
    const path = 'learn to discover';
    logRecord(event, { category, tag, type, author, topic, path, position: page + 1 });
  });
  const isKnown = event !== undefined;
  useEffect(() => {
    if (isShown && isKnown) arrive();
  }, [isShown, isKnown]);

  // until the user comes, nobody sees the outline
  return <PageView page={page} isPart place={place} body={{ ...body, shimmerStoped: !wasShown }} />;
}
