import type { Told } from '@/core/layout';
import { currentRoute } from '@/core/navigation/navigation';
import { pageAddress } from '@/core/platform/reload';
import { type AnyRecord, readPath } from '@/core/records';
import { reloadCopy } from '@/core/storage/reloadCopy';
import { onSession } from '@/data/session/events';

const openOrders = { page: 'ORDERS', params: { activeTab: 'open' } };

export const orderPlaced = (orders: { page: string; params?: AnyRecord } = openOrders): Told => ({
  title: 'Your order is placed',
  words: 'You can see it in your orders.',
  look: { ...orders, title: 'My orders' },
});

/** For a request that a layout describes: only the backend knows what it does. */
export const requestTaken = (answer: unknown): Told => ({
  title: 'Your request was received',
  words: String(readPath(answer, 'msg') || 'Please check the result before you send it again.'),
});

/**
 * What was done, by the key of the page that was opened afterwards. It is not in the page's parameters or address,
 * because a link could then claim anything.
 */
const doneByPage = new Map<string, Told>();
onSession('ended', () => doneByPage.clear());

/** What was done before the page with this key was opened. */
export const doneBefore = (page: string | undefined) => doneByPage.get(page ?? '');

const copy = reloadCopy('doneBefore', () => ({
  address: pageAddress(),
  done: doneBefore(currentRoute()?.key),
}));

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
  copy.keep();
  return opened;
}

/** What was done before the page at this address was opened, which a browser has now loaded again. */
export function takeDoneBefore(address: string | undefined): Told | undefined {
  const kept = copy.take();
  return kept?.address === address ? kept?.done : undefined;
}
