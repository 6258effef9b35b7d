import { beforeReload } from '@/core/platform/reload';
import { Storage } from './storage';

interface CopyOptions {
  /** Also outlives an end without warning: `keep` saves at once then, so call it after each change. */
  isLasting?: boolean;
}

/**
 * Brings what is in memory through a browser's reload. Once `keep` was called, a copy of the `current` value is saved
 * whenever the browser leaves the page, of which `current` is told.
 */
export function reloadCopy<T>(
  name: string,
  current: (isLeaving: boolean) => T,
  { isLasting = false }: CopyOptions = {},
) {
  let isKept = false;
  const save = (isLeaving: boolean) => Storage.writeJson(name, current(isLeaving));
  const saveAnew = () => save(false);
  const forget = () => Storage.removeItem(name);
  return {
    keep() {
      if (isLasting) saveAnew();
      if (isKept) return;
      isKept = true;
      beforeReload(() => save(true), isLasting ? saveAnew : forget);
    },
    /** Reads the copy and deletes it, for what only the first page after the reload may show. */
    take() {
      const copy = Storage.readJson<T>(name);
      forget();
      return copy;
    },
  };
}
