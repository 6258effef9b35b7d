import { useEffect, useEffectEvent, useRef } from 'react';
import { useFocused } from '@/core/react/focus';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { byteProperties } from '@/features/engagement/cards/bytes';
import type { useLearnFeed } from './useLearnFeed';

/** Knows at which page of the feed the user is, and logs what they do there. */
export function useReader({ feed, round, events }: ReturnType<typeof useLearnFeed>, isFeedShown: boolean) {
  const page = useRef(0);
  const swipes = useRef({ Up: 0, Down: 0 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each round starts at the first page
  useEffect(() => {
    page.current = 0;
  }, [round]);

  const current = () => ({ byte: feed.entries[page.current]?.byte, page: page.current });
  const log = (event: string, more?: AnyRecord) => {
    const { byte, page } = current();
    if (byte) logRecord(readPath(events, event), byteProperties(byte, { position: page + 1, ...more }));
  };

  const isOpened = useRef(false);
  const open = useEffectEvent(() => {
    if (isOpened.current) return;
    isOpened.current = true;
    for (const name of ['inshortsClicked', 'inshortsViewed']) {
      const record = readPath(events, name);
      if (!isRecord(record)) continue;
      const { properties, ...event } = record;
      // in these two events the entry's properties replace those of the record
      const own = byteProperties(feed.entries[0]?.byte, { position: 1 });
      logRecord(event, { ...(isRecord(properties) && properties), ...own });
    }
  });
  const isFocused = useFocused();
  const isReading = isFocused && isFeedShown && feed.entries.length > 0 && isRecord(events);
  useEffect(() => {
    if (isReading) open();
  }, [isReading]);

  const close = useEffectEvent(() => log('inshortsClosed'));
  useEffect(() => (isFocused ? () => close() : undefined), [isFocused]);

  return {
    current,
    log,
    turnTo: (to: number) => {
      const direction = to > page.current ? 'Up' : 'Down';
      page.current = to;
      swipes.current[direction] += 1;
      log('inshortsSwiped', { swipeCount: swipes.current[direction], direction });
      log('inshortsViewed');
    },
    /** Called when the user chooses a topic: its first entry is logged as opened again. */
    startOver: () => {
      isOpened.current = false;
    },
  };
}
