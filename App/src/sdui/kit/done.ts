import type { Told } from '@/core/layout';
import { currentRoute } from '@/core/navigation/navigation';
import { beforeReload, pageAddress } from '@/core/platform/reload';
import { readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { onSession } from '@/data/session/events';
import type { ThisScreen } from './thisScreen';

export const orderPlaced: Told = {
  title: 'Your order is placed',
  words: 'You can see it in your orders.',
  look: { title: 'My orders', page: 'ORDERS' },
};

/** The same for a request of a layout: only the backend knows what was done. */
export const requestTaken = (answer: unknown): Told => ({
  title: 'Your request was received',
  words: String(readPath(answer, 'msg') || 'Please check the result before you send it again.'),
});

export const orderSent: Told = {
  title: 'This order was already sent',
  words: 'Please check your orders before you place it again.',
  look: { title: 'Go to Orders', page: 'ORDERS' },
};

export const requestSent: Told = {
  title: 'This was already sent',
  words: 'Please check the result before you send it again.',
};

/**
 * What was done, by the key of the page that follows. It is not in the page's parameters or address, because a link
 * could then claim anything.
 */
const followed = new Map<string, Told>();

/** What was sent, while nobody knows how it ended. */
const unanswered = new Set<{ told: Told; screen: ThisScreen; isUnderWay: boolean }>();

onSession('ended', () => {
  followed.clear();
  unanswered.clear();
});

interface Before {
  /** What the user has sent without an answer. */
  sent?: Told;
  /** What was done before the page was opened. */
  done?: Told;
}

const KEPT = 'beforeReload';
let isKeeping = false;
/** A browser's reload takes everything that the app knows, and may come while an order is under way. */
function keepForReload() {
  if (isKeeping) return;
  isKeeping = true;
  beforeReload(() => {
    const sent = [...unanswered].findLast(({ screen, isUnderWay }) => isUnderWay || screen.isOpen());
    const before: Before = { sent: sent?.told, done: doneBefore(currentRoute()?.key) };
    Storage.writeJson(KEPT, { ...before, address: pageAddress() });
  });
}

/** What the app knew when a browser has loaded the page of this address again. */
export function beforeReloadOf(address: string | undefined): Before {
  const kept = Storage.readJson<Before & { address?: string }>(KEPT);
  return kept && kept.address === address ? kept : {};
}
/** The same for the first page that opens then: no later one may be told. */
export function takeBefore(address: string | undefined): Before {
  const before = beforeReloadOf(address);
  Storage.removeItem(KEPT);
  return before;
}

/**
 * Opens the next page after something was done: `lead` has to do that at once. If that page does not load, the user
 * still reads what was done.
 */
export function leadOn<T>(done: Told | false | undefined, lead: () => T): T {
  if (!done) return lead();
  const before = currentRoute();
  const led = lead();
  const next = currentRoute();
  if (next && next !== before) followed.set(next.key, done);
  keepForReload();
  return led;
}

/** What was done before the page with this key was opened. */
export const doneBefore = (page: string | undefined) => followed.get(page ?? '');

/**
 * Follows what must not be sent a second time. If the user loads the app again before they know how it ended, they read
 * `told` in place of the page that offers it.
 */
export function followSent(outcome: Promise<unknown>, screen: ThisScreen, told: Told): void {
  const sent = { told, screen, isUnderWay: true };
  unanswered.add(sent);
  keepForReload();
  const forget = () => void unanswered.delete(sent);
  const follow = (work: Promise<unknown>): unknown =>
    work.then(forget, (error: unknown) => {
      if (!(error instanceof Unconfirmed)) forget();
      else if (error.late) follow(error.late);
      else sent.isUnderWay = false;
    });
  follow(outcome);
}
