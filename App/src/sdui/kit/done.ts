import { currentRoute } from '@/core/navigation/navigation';
import { beforeReload, pageAddress } from '@/core/platform/reload';
import { readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { onSession } from '@/data/session/events';

/** What the backend has done for the user. The page that follows says so, even when its own content does not come. */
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

/** What a layout has asked for: only the backend knows what that was. */
export const requestTaken = (answer: unknown): Done => ({
  title: 'Your request has arrived',
  words: String(readPath(answer, 'msg') || 'Please look at what came of it before you send it again.'),
});

/** By the key of the page that follows. Neither parameters nor addresses have it, for a link may claim anything. */
const followed = new Map<string, Done>();
onSession('ended', () => followed.clear());

/** For a page that the browser loads again, and that then has another key. */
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

/** Leads on from something that is done, if it is: the page that `lead` opens at once can tell of it. */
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
