import { beforeReload } from '@/core/platform/reload';
import { Storage } from './storage';

/**
 * Brings what is in memory through a browser's reload. Once `keep` was called, a copy of the `current` value is saved
 * whenever the browser leaves the page.
 */
export function reloadCopy<T>(name: string, current: () => T) {
  let isKept = false;
  const read = () => Storage.readJson<T>(name);
  const forget = () => Storage.removeItem(name);
  return {
    keep() {
      if (isKept) return;
      isKept = true;
      beforeReload(() => Storage.writeJson(name, current()), forget);
    },
    read,
    /** Reads the copy and deletes it, for what only the first page after the reload may show. */
    take() {
      const copy = read();
      forget();
      return copy;
    },
  };
}
