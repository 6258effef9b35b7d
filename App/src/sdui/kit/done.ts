import { currentRoute } from '@/core/navigation/navigation';
import { beforeReload, pageAddress } from '@/core/platform/reload';
import { readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { onSession } from '@/data/session/events';

/** Something that the backend has done for the user. They read it in place of the next page when that does not load. */
export interface Done {
  title: string;
  words: string;
  isOrder?: true;
}

export const orderPlaced: Done = {
  title: 'Your order is placed',
  words: 'You find it among your orders.',
  isOrder: true,
};

/** The same for a request of a layout: only the backend knows what was done. */
export const requestTaken = (answer: unknown): Done => ({
  title: 'Your request has arrived',
  words: String(readPath(answer, 'msg') || 'Please look at what came of it before you send it again.'),
});

/**
 * What was done, by the key of the page that follows. It is not in the page's parameters or address, because a link
 * could then claim anything.
 */
const followed = new Map<string, Done>();
onSession('ended', () => followed.clear());

/** What was done is also stored for a browser's reload, after which the page has another key. */
const KEPT = 'doneBeforeReload';
interface Kept {
  address: string | undefined;
  done: Done | undefined;
}
let isKeeping = false;
function keepForReload() {
  if (isKeeping) return;
  isKeeping = true;
  beforeReload(() => {
    const kept: Kept = { address: pageAddress(), done: doneBefore(currentRoute()?.key) };
    Storage.writeJson(KEPT, kept);
  });
}

/**
 * Opens the next page after something was done: `lead` has to do that at once. If that page does not load, the user
 * still reads what was done.
 */
export function leadOn<T>(done: Done | false | undefined, lead: () => T): T {
  if (!done) return lead();
  const before = currentRoute();
  const led = lead();
  const next = currentRoute();
  if (next && next !== before) followed.set(next.key, done);
  keepForReload();
  return led;
}

/** What was done before the page with this key was opened. */
export function doneBefore(page: string | undefined): Done | undefined {
  if (!page) return undefined;
  const done = followed.get(page);
  if (done) return done;
  const kept = Storage.readJson<Kept>(KEPT);
  return kept?.address !== undefined && kept.address === pageAddress() ? kept.done : undefined;
}
