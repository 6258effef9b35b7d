import type { Told } from '@/core/layout';
import { isUnderWay, screensOfFlows } from '@/core/navigation/flow';
import { currentRoute } from '@/core/navigation/navigation';
import { historyEntry, pageAddress } from '@/core/platform/reload';
import { reloadCopy } from '@/core/storage/reloadCopy';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { onSession } from '@/data/session/events';
import type { ThisScreen } from './thisScreen';

export const orderSent: Told = {
  title: 'This order was already sent',
  words: 'Please check your orders before you place it again.',
  look: { title: 'Go to Orders', page: 'ORDERS' },
};

export const requestSent: Told = {
  title: 'This was already sent',
  words: 'Please check the result before you send it again.',
};

/** What was sent and has no certain result yet. */
const unanswered = new Set<{ told: Told; screen: ThisScreen; isUnderWay: boolean }>();

/** An order that was sent and not refused. */
interface SentOrder {
  told: Told;
  /** The keys of the screens that offered it. A browser can bring a closed screen back. */
  offeredBy: unknown[];
  /** The page that sent it and its entry in the browser's history, which outlive a reload. */
  address?: string;
  entry?: string;
  /** The page in front when it was sent, if that offered it. */
  page?: string;
  isAnswered?: boolean;
  /** The app has given up waiting for the answer. */
  isUnconfirmed?: boolean;
}
const orders = new Set<SentOrder>();
const followers = new Set<() => void>();

interface Page {
  name: string;
  params?: object;
}
/** Undefined for a page without parameters: it does not say which order it is about. */
const idOf = (page: Page | undefined) => page?.params && JSON.stringify([page.name, page.params]);

onSession('ended', () => {
  unanswered.clear();
  orders.clear();
});

const copy = reloadCopy('sent', () => ({
  address: pageAddress(),
  told: [...unanswered].findLast(({ screen, isUnderWay }) => isUnderWay || screen.isOpen())?.told,
  // after the reload nobody waits for their answers
  orders: [...orders].map((order) => ({ ...order, page: undefined })),
}));

/**
 * The steps of an order that is sent now. An order may begin on a page of another flow, such as that for earning interest
 * on coins, which needs the coins that are bought: that page stays as it is.
 */
const stepsOfOrder = () => screensOfFlows(isUnderWay('trade') ? ['trade'] : undefined);

/**
 * Follows what must not be sent a second time. If its answer is lost, or the user loads the app again before they know
 * how it ended, they read `told` in place of the page that offers it. `offeredBy` has the keys of all screens that must
 * not offer it again: usually the one that sends it, and the steps before.
 */
export function followSent(
  outcome: Promise<unknown>,
  screen: ThisScreen,
  told: Told,
  offeredBy: readonly unknown[] = [...stepsOfOrder(), screen.key],
): void {
  const sent = { told, screen, isUnderWay: true };
  const route = currentRoute();
  const order: SentOrder = {
    told,
    offeredBy: [...offeredBy],
    address: pageAddress(),
    entry: historyEntry(),
    // the page in front may only show the result
    page: told.look && offeredBy.includes(route?.key) ? idOf(route) : undefined,
  };
  unanswered.add(sent);
  // only an order has a place to look at: a page for anything else may be used again
  if (told.look && offeredBy.length) orders.add(order);
  copy.keep();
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

/** The order that was sent from the screen with this key, or only one of which nobody knows whether it was placed. */
export const sentFromScreen = (key: string, only?: 'unconfirmed') =>
  [...orders].findLast(({ isUnconfirmed, offeredBy }) => offeredBy.includes(key) && (isUnconfirmed || !only))
    ?.told;

/**
 * Whether a screen that opens now would offer an order again. A browser may have brought it back after it was closed; or
 * the user has gone back to the form, and checks the same order once more before the first one is answered.
 */
export function offersAgain({ key, ...page }: Page & { key: string }): boolean {
  const id = orders.size ? idOf(page) : undefined;
  const isAwaited = (order: SentOrder) => order.page === id && !order.isAnswered && !order.isUnconfirmed;
  if (id) [...orders].findLast(isAwaited)?.offeredBy.push(key);
  return !!sentFromScreen(key);
}

/** Calls back when that may have changed, until the returned function is called. */
export function watchOrders(follower: () => void): () => void {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/**
 * The newest of these orders that was sent from the page at this address. While its result is unknown, this also holds
 * for a link to the page, if the address says which order it is. Later the user may want to place an equal one, which
 * gets an entry of its own in the browser's history.
 */
const newestFrom = (address: string | undefined, sent: Iterable<SentOrder>) =>
  [...sent].findLast(
    (order) =>
      !!address &&
      order.address === address &&
      (order.entry === historyEntry() || (!order.isAnswered && address.includes('?'))),
  )?.told;

/** The order that was sent from the page at this address, which the browser's history still holds. */
export const sentFromAddress = (address: string) => newestFrom(address, orders);

/** What was sent before a browser has loaded the page at this address again. */
export function sentBeforeReload(address: string | undefined): Told | undefined {
  const kept = copy.read();
  if (kept?.told && kept.address === address) return kept.told;
  // the user may have opened other pages since they sent the order
  return newestFrom(address, kept?.orders ?? []);
}

/** The same, and forgets it: only the first page after the reload may show it. Orders are still known. */
export function takeSentBeforeReload(address: string | undefined): Told | undefined {
  const told = sentBeforeReload(address);
  for (const order of copy.take()?.orders ?? []) orders.add(order);
  if (orders.size) copy.keep();
  return told;
}
