import type { EventDetails } from '@/core/layout';
import { hapticFeedback } from '@/core/platform/haptics';
import { logEvent } from '@/core/telemetry/log';
import { entries, mergeEntry } from '@/data/store/entries';

// For the lists whose order is chosen in a sheet. The sheet's options come with the page.

const ENTRY = 'dropDownFilterListData';

export function handleDropdownFilterChange(activeKey: string | undefined, event: EventDetails) {
  if (!activeKey) return;
  const { options = [] } = (entries()[ENTRY] ?? {}) as {
    options?: readonly { value: string; label: string }[];
  };
  const activeLabel = options.find(({ value }) => value === activeKey)?.label ?? '';
  const sortBy = { type: 'all', value: activeLabel };
  logEvent({ ...event, event_properties: { ...event.event_properties, sortBy } });
  mergeEntry(ENTRY, { activeKey, activeLabel });
}

export function handleDropdownFilterClear(event: EventDetails) {
  hapticFeedback('soft');
  logEvent(event);
  mergeEntry(ENTRY, { activeKey: '', activeLabel: '' });
}
