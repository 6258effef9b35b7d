import type { EventDetails } from '@/core/layout';
import { type AnyRecord, mapRecord } from '@/core/records';

interface Worth extends AnyRecord {
  /** Name of the asset class. */
  type: unknown;
  currency: string;
  netWorth: unknown;
  percentageChange: unknown;
}

/** The event that a card logs once when it is shown, with the user's figures as its properties. */
export const loadEvent = (event: EventDetails | undefined, worth: Worth): EventDetails | undefined =>
  event && {
    ...event,
    event_properties: mapRecord(worth, (value) => ({ value })) as EventDetails['event_properties'],
  };
