import { textOf } from '@/core/expressions/values';
import type { Get } from '@/core/react/tracked';
import { isRecord } from '@/core/records';
import { remembered } from '@/core/remembered';

// The component state is the map of entries that layouts, widgets, actions and data hooks share.

/** Where the store keeps an entry, named by its key or by a dotted path: for properties that take a store path. */
export const entryPath = remembered(
  // joining the path anew at each read would take longer than the read
  (entry) => `localState.componentState.${entry}`,
  5000,
);

/** An entry as it is stored: `useTracked((get) => entryAt(get, 'userInfo.email'))`. Nothing where none is named. */
export const entryAt = (get: Get, entry: unknown): unknown =>
  entry ? get(entryPath(textOf(entry))) : undefined;

/** What an entry stands for: an input stores its text as `value`, beside its error. */
export const entryValue = (entry: unknown) =>
  isRecord(entry) && Object.hasOwn(entry, 'value') ? entry.value : entry;

export const valueAt = (get: Get, entry: unknown) => entryValue(entryAt(get, entry));
