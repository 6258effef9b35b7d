import { beforeReload } from '@/core/platform/reload';
import { Storage } from './storage';

interface CopyOptions {
  /** Also outlives an end without warning: `keep` saves at once then, so call it after each change. */
  isLasting?: boolean;
}

/**
 * Brings what is in memory through a browser's reload. Once `keep` was called, a copy of the `current` value is saved
 * whenever the browser leaves the page.
 */
export function reloadCopy<T>(name: string, current: () => T, { isLasting = false }: CopyOptions = {}) {
  let isKept = false;
  const save = () => Storage.writeJson(name, current());
  const forget = () => Storage.removeItem(name);
  return {
    keep() {
      if (isLasting) save();
      if (isKept) return;
      isKept = true;
      beforeReload(save, isLasting ? save : forget);
    },
    /** Reads the copy and deletes it, for what only the first page after the reload may show. */
    take() {
      const copy = Storage.readJson<T>(name);
      forget();
      return copy;
    },
  };
}
