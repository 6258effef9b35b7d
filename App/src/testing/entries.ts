import type { AnyRecord } from '@/core/records';
import { entries, removeEntries, setEntries } from '@/data/store/entries';

/** From now on the component state holds these entries and no other. */
export function onlyEntries(held: AnyRecord) {
  removeEntries(Object.keys(entries()));
  setEntries(held);
}
