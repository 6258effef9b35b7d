import type { EventDetails } from '@/core/layout';
import { type AnyRecord, mapRecord } from '@/core/records';

interface Worth extends AnyRecord {
  /** What the card is about. */
  type: unknown;
  currency: string;
  netWorth: unknown;
  percentageChange: unknown;
}

/** What a card reports once when it is shown. */
export const loadEvent = (event: EventDetails | undefined, worth: Worth): EventDetails | undefined =>
  event && {
    ...event,
    event_properties: mapRecord(worth, (value) => ({ value })) as EventDetails['event_properties'],
  };
