import { momentOf } from '@/core/indianTime';
import { readPath } from '@/core/records';
import { CLOSED_ORDER, OPEN_ORDER } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { Refused } from '@/data/graphql/outcomes';
import type { CryptoOrder } from './cryptoOrder';
import { listIn } from './numberedPages';
import { type OrderPage, usePagedOrders } from './usePagedOrders';

export type View = 'open' | 'closed';

/** How many orders the first request and each further one ask for. */
const views = { open: { first: 100, more: 100 }, closed: { first: 20, more: 10 } };

/** Where the next part of the list begins: with orders that are not younger than the last one. */
interface Place {
  /** In seconds since 1970. */
  after: number;
  quantity: number;
}

/** Rounds up to whole seconds, so that no order of the same second is left out. */
const seconds = (moment: number) => Math.ceil(moment / 1000);

/**
 * The start of the next part. When all orders of a part fall into one second, the next part asks for more, to get
 * beyond that second.
 */
export function placeAfter(part: readonly unknown[], asked: Place, usual: number): Place {
  const moments = part.map((order) => momentOf(readPath(order, 'created_at')));
  const last = moments.findLast((moment) => moment !== undefined);
  const after = last === undefined ? asked.after : seconds(last);
  return { after, quantity: after === asked.after ? 2 * asked.quantity : usual };
}

async function fetchOrders(
  view: View,
  symbol: string | undefined,
  signal: AbortSignal,
  from: Place | undefined,
  held: number,
): Promise<OrderPage<CryptoOrder, Place>> {
  const { first, more } = views[view];
  // a reload asks for as many orders as are shown, because any of them may have changed
  const asked = from ?? { after: seconds(Date.now()), quantity: Math.max(first, held) };
  const params = { fetchAfter: asked.after, quantity: asked.quantity, symbol };
  const answer = await (view === 'open'
    ? ask(OPEN_ORDER, { params }, { signal })
    : ask(CLOSED_ORDER, { params }, { signal }));
  const data = readPath(answer, 'data');
  const error = readPath(answer, 'error');
  const complaint = typeof error === 'string' ? error : '';
  if (error && (from || !data)) throw new Refused(complaint);
  const orders = listIn<CryptoOrder>(data);
  const next = placeAfter(orders, asked, more);
  // of finished orders the backend may send fewer than it was asked for, although there are older ones
  const isLast = orders.length < asked.quantity && (view === 'open' || next.after === asked.after);
  return { orders, next: isLast ? undefined : next, complaint };
}

/** The instalments of a monthly purchase all have the id of their plan, and differ only in their time. */
export const idOfCryptoOrder = (order: CryptoOrder) =>
  JSON.stringify(order.id === undefined ? order : [order.id, order.created_at]);

/** The user's orders for coins, or for one of them. */
export const useCryptoOrders = (view: View, symbol?: string, isWanted = true) =>
  usePagedOrders({
    question: isWanted ? JSON.stringify([view, symbol]) : '',
    idOf: idOfCryptoOrder,
    load: (signal, from: Place | undefined, held) => fetchOrders(view, symbol, signal, from, held),
  });
