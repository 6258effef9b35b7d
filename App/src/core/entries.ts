import { textOf } from '@/core/expressions/values';
import type { Get } from '@/core/react/tracked';
import { isRecord } from '@/core/records';
import { remembered } from '@/core/remembered';

// The component state is the map of entries that layouts, widgets, actions and data hooks share.

/**
 * The path of an entry in the whole store, for properties that take such a path. The entry is given by its key, or by a
 * dotted path.
 */
export const entryPath = remembered(
  // joining the path anew at each read would take longer than the read
  (entry) => `localState.componentState.${entry}`,
  5000,
);

/** An entry as it is stored, with null for one that was emptied. Undefined when no entry is named. */
export const storedAt = (get: Get, entry: unknown): unknown =>
  entry ? get(entryPath(textOf(entry))) : undefined;

/** An entry: `useTracked((get) => entryAt(get, 'userInfo.email'))`. One that was emptied is undefined, too. */
export const entryAt = (get: Get, entry: unknown): unknown => storedAt(get, entry) ?? undefined;

/** Whether an entry has the value that a layout names. An entry that was emptied equals one that was never written. */
export const hasValue = (entry: unknown, value: unknown) => (entry ?? null) === (value ?? null);

/** The value of an entry. The entry of an input is a record, with the text as `value` and its error beside it. */
export const entryValue = (entry: unknown) =>
  (isRecord(entry) && Object.hasOwn(entry, 'value') ? entry.value : entry) ?? undefined;

export const valueAt = (get: Get, entry: unknown) => entryValue(entryAt(get, entry));
