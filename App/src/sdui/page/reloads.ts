import type { ActionDescriptor } from '@/core/layout';
import { entries, setEntries } from '@/data/store/entries';
import type { ReadEntry } from '@/data/store/useStore';
import { comingFrom } from '@/sdui/kit/origin';
import { runNext } from '@/sdui/kit/runAction';

// Actions name the pages that are to load again, because what they show has changed, in two entries.

const now: ReadEntry = (key) => entries()[key ?? ''];

export function isReloadWanted(name: string, entry: ReadEntry = now): boolean {
  const pages = entry('refetch_pages');
  return !!name && (entry('refetch-page-name') === name || (Array.isArray(pages) && pages.includes(name)));
}

/** Removes one request to load a page again, because the page is being loaded, or just has been. */
export function takeReload(name: string) {
  const { refetch_pages: pages, 'refetch-page-name': newest } = entries();
  setEntries({
    ...(Array.isArray(pages) && { refetch_pages: pages.filter((_, i) => i !== pages.indexOf(name)) }),
    ...(newest === name && { 'refetch-page-name': null, 'refetch-page-params': null }),
  });
}

/**
 * Runs the actions with which a page begins. A request in them to load the same page again is ignored, as it would
 * never end.
 */
export function startPage(name: string, actions: readonly ActionDescriptor[]) {
  const isOld = isReloadWanted(name);
  const from = { isByPage: true, beginning: name };
  comingFrom(from, () => actions.forEach((action) => void runNext(action)));
  while (!isOld && isReloadWanted(name)) takeReload(name);
}
