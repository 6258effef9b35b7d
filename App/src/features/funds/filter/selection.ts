import type { Action, EventDetails } from '@/core/layout';
import { isRecord, own } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';

/** The options ticked in each group. In "category" and "amc" an option is the JSON text of its parent and its name. */
export type Selection = Readonly<Record<string, readonly string[]>>;

/** The entry that holds what is ticked in the open filter. */
export const TICKED = 'mfFilterSelectedCategory';
export const readSelection = (entry: unknown) => (isRecord(entry) ? entry : {}) as Selection;

export const selected = () => readSelection(entries()[TICKED]);

/** Whether `option` is ticked in the group. Without `option`: whether any is. */
export const useTicked = (group = '', option?: string) =>
  useStore((_, entry) => {
    const options = own(readSelection(entry(TICKED)), group) ?? [];
    return option === undefined ? options.length > 0 : options.includes(option);
  });

/** Ticks an option, or unticks it. A group without ticked options is removed from the selection. */
export function toggleOption(group = '', option = '', event?: EventDetails) {
  if (!group || !option) return;
  const { [group]: options = [], ...others } = selected();
  const left = options.filter((each) => each !== option);
  const next = left.length < options.length ? left : [...options, option];
  setEntries({ [TICKED]: next.length ? { ...others, [group]: next } : others, mfClearFilter: false });
  logEvent(event);
}

export const handleMFCheckbox: Action<{ categoryKey?: string; key?: string }> = ({ params }) =>
  toggleOption(params.categoryKey, params.key, params.eventDetails);
