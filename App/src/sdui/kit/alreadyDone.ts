import type { Told } from '@/core/layout';
import { screensOfFlows } from '@/core/navigation/flow';
import { currentRoute } from '@/core/navigation/navigation';
import { beforeReload, historyEntry, pageAddress } from '@/core/platform/reload';
import { readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { onSession } from '@/data/session/events';
import type { ThisScreen } from './thisScreen';

// What the user has already done or sent. They read it when the next page does not load, or when they have loaded the
// app again, so that they do not do it twice.

export const orderPlaced: Told = {
  title: 'Your order is placed',
  words: 'You can see it in your orders.',
  look: { title: 'My orders', page: 'ORDERS' },
};

/** For a request that a layout describes: only the backend knows what it does. */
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
 * What was done, by the key of the page that was opened afterwards. It is not in the page's parameters or address,
 * because a link could then claim anything.
 */
const doneByPage = new Map<string, Told>();

/** What was sent and has no certain result yet. */
const unanswered = new Set<{ told: Told; screen: ThisScreen; isUnderWay: boolean }>();

/** An order that was sent and not refused. */
interface SentOrder {
  told: Told;
  /** The keys of the screens that offered it. A browser can bring a closed screen back. */
  offeredBy: readonly unknown[];
  /** The page that sent it and its entry in the browser's history, which outlive a reload. */
  address?: string;
  entry?: string;
  isAnswered?: boolean;
  /** The app has given up waiting for the answer. */
  isUnconfirmed?: boolean;
}
const orders = new Set<SentOrder>();
const followers = new Set<() => void>();

onSession('ended', () => {
  doneByPage.clear();
  unanswered.clear();
  orders.clear();
});

/** What the app remembers when a browser loads it again. */
interface BeforeReload {
  /** What the user has sent and has no certain result yet. */
  sent?: Told;
  /** What was done before the open page was opened. */
  done?: Told;
}

interface Kept extends BeforeReload {
  /** The page that is loaded again. */
  address?: string;
  /** Those whose pages the browser's history may still hold. */
  orders?: readonly SentOrder[];
}

const KEPT = 'beforeReload';
const forgetKept = () => Storage.removeItem(KEPT);
let isKeeping = false;
/** Saves both when a browser loads the app again, which clears the memory and can happen while an order is sent. */
function keepForReload() {
  if (isKeeping) return;
  isKeeping = true;
  beforeReload(() => {
    const sent = [...unanswered].findLast(({ screen, isUnderWay }) => isUnderWay || screen.isOpen());
    const kept: Kept = {
      sent: sent?.told,
      done: doneBefore(currentRoute()?.key),
      address: pageAddress(),
      orders: [...orders],
    };
    Storage.writeJson(KEPT, kept);
  }, forgetKept);
}

/**
 * Whether an order was sent from the page at this address. While its result is unknown, this also holds for a link to
 * the page, if the address says which order it is. Later the user may want to place an equal one, which gets an entry
 * of its own in the browser's history.
 */
const isFrom = (address: string | undefined) => (order: SentOrder) =>
  !!address &&
  order.address === address &&
  (order.entry === historyEntry() || (!order.isAnswered && address.includes('?')));

/** What was saved when the browser left the page at this address. */
export function readBeforeReload(address: string | undefined): BeforeReload {
  const kept = Storage.readJson<Kept>(KEPT);
  const { sent, done }: BeforeReload = kept && kept.address === address ? kept : {};
  // the user may have opened other pages since they sent the order
  return { sent: sent ?? kept?.orders?.findLast(isFrom(address))?.told, done };
}
/** Reads the same and deletes it, because only the first page after the reload may show it. */
export function takeBeforeReload(address: string | undefined): BeforeReload {
  const before = readBeforeReload(address);
  for (const order of Storage.readJson<Kept>(KEPT)?.orders ?? []) orders.add(order);
  forgetKept();
  if (orders.size) keepForReload();
  return before;
}

/** The order that was sent from the page of this address, which the browser's history still holds after a reload. */
export const sentEarlierFrom = (address: string) => [...orders].findLast(isFrom(address))?.told;

/** The order that was sent from the screen with this key. */
export const sentFromScreen = (key: string) =>
  [...orders].findLast(({ offeredBy }) => offeredBy.includes(key))?.told;

/** The same, if nobody knows whether the order was placed. */
export const unconfirmedFrom = (key: string) =>
  [...orders].findLast(({ isUnconfirmed, offeredBy }) => isUnconfirmed && offeredBy.includes(key))?.told;

/** Calls back when either may have changed, until the returned function is called. */
export function watchOrders(follower: () => void): () => void {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/**
 * Opens the next page after something was done: `open` has to do that at once. If that page does not load, the user
 * still reads what was done.
 */
export function openAfter<T>(done: Told | false | undefined, open: () => T): T {
  if (!done) return open();
  const before = currentRoute();
  const opened = open();
  const next = currentRoute();
  if (next && next !== before) doneByPage.set(next.key, done);
  keepForReload();
  return opened;
}

/** What was done before the page with this key was opened. */
export const doneBefore = (page: string | undefined) => doneByPage.get(page ?? '');

/**
 * Follows what must not be sent a second time. If its answer is lost, or the user loads the app again before they know
 * how it ended, they read `told` in place of the page that offers it. `offeredBy` has the keys of all screens that must not offer it again:
 * usually the one that sends it, and the steps before.
 */
export function followSent(
  outcome: Promise<unknown>,
  screen: ThisScreen,
  told: Told,
  offeredBy: readonly unknown[] = [...screensOfFlows(), screen.key],
): void {
  const sent = { told, screen, isUnderWay: true };
  const order: SentOrder = { told, offeredBy, address: pageAddress(), entry: historyEntry() };
  unanswered.add(sent);
  // only an order has a place to look at: a page for anything else may be used again
  if (told.look && offeredBy.length) orders.add(order);
  keepForReload();
  const forget = () => {
    unanswered.delete(sent);
    order.isAnswered = true;
  };
  const follow = (work: Promise<unknown>): unknown =>
    work.then(forget, (error: unknown) => {
      if (error instanceof Unconfirmed) {
        order.isUnconfirmed = true;
        if (error.late) follow(error.late);
        else sent.isUnderWay = false;
      } else {
        forget();
        orders.delete(order);
      }
      for (const tell of followers) tell();
    });
  follow(outcome);
}

/** Whether something was sent from the page in front, and nobody knows yet how it ended. */
export const isUnanswered = () => [...unanswered].some(({ screen }) => screen.isInFront());
