import type { AnyRecord } from '@/core/records';
import { entries, removeEntries, setEntries } from '@/data/store/entries';

/** Replaces the whole component state by these entries. */
export function onlyEntries(held: AnyRecord) {
  removeEntries(Object.keys(entries()));
  setEntries(held);
}
