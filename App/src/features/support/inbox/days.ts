import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { indianTime } from '@/core/indianTime';
import type { ReceivedMessage } from './inbox';

dayjs.extend(relativeTime);

const dayOf = (at: number) => (at ? indianTime(at, 'MMM DD, YYYY') : 'Earlier');

/** A message, with its time as the card shows it. */
export type DatedMessage = ReceivedMessage & { date: string };

export interface Day {
  title: string;
  messages: readonly DatedMessage[];
}

/** The messages of each day together, in their order. Those of today tell how old they are. */
export function byDay(messages: readonly ReceivedMessage[], now = Date.now()): readonly Day[] {
  const days = new Map<string, DatedMessage[]>();
  for (const message of messages) {
    const day = dayOf(message.at);
    const isToday = day === dayOf(now / 1000);
    const title = isToday ? 'Today' : day;
    const date = isToday ? dayjs(message.at * 1000).from(now) : day;
    days.set(title, [...(days.get(title) ?? []), { ...message, date }]);
  }
  return [...days].map(([title, messages]) => ({ title, messages }));
}
