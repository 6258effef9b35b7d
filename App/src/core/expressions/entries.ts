import type { Get } from '@/core/react/tracked';
import { isRecord } from '@/core/records';

/** Joining the path anew at each read would take longer than all the rest of an evaluation. */
const paths = new Map<string, string>();

function pathOf(entry: string): string {
  let path = paths.get(entry);
  if (!path) {
    path = `localState.componentState.${entry}`;
    if (paths.size >= 5000) paths.clear();
    paths.set(entry, path);
  }
  return path;
}

/** An entry of the component state as it is stored, by its key or by a dotted path. */
export const entryAt = (get: Get, entry: string) => get(pathOf(entry));

/** What an entry stands for: an input stores its text as `value`, beside its error. */
export const entryValue = (entry: unknown) =>
  isRecord(entry) && Object.hasOwn(entry, 'value') ? entry.value : entry;
