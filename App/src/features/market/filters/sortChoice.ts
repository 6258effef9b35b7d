import type { EventDetails } from '@/core/layout';
import { hapticFeedback } from '@/core/platform/haptics';
import { isRecord } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { entries, mergeEntry } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';

// The order that the user picks for the lists with a `BottomFilter`. One choice holds for all of them.

const ENTRY = 'dropDownFilterListData';

export interface Orders {
  /** The order while the user has chosen none. */
  default?: string;
  options: readonly { value: string; label: string }[];
}

/** The order that the user has chosen, and the default order. */
export const useSortChoice = () =>
  useStore((_, entry) => ({
    chosen: String(entry(`${ENTRY}.activeKey`) ?? ''),
    usual: String(entry(`${ENTRY}.default`) ?? ''),
  }));

/** Stores the orders that a list offers. An order that the user has chosen before stays. */
export function offerOrders(orders: Orders) {
  const held = entries()[ENTRY];
  const isChosen = isRecord(held) && held.activeKey;
  mergeEntry(ENTRY, isChosen ? { options: orders.options } : { ...orders });
}

export function chooseOrder({ options }: Orders, activeKey: string, event: EventDetails = {}) {
  const activeLabel = options.find(({ value }) => value === activeKey)?.label ?? '';
  const sortBy = { type: 'all', value: activeLabel };
  logEvent({ ...event, event_properties: { ...event.event_properties, sortBy } });
  mergeEntry(ENTRY, { activeKey, activeLabel });
}

export function clearOrder(event?: EventDetails) {
  hapticFeedback('soft');
  logEvent(event);
  mergeEntry(ENTRY, { activeKey: '', activeLabel: '' });
}
