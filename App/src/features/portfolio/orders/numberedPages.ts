import { joined } from '@/core/lists';
import { recordsIn } from '@/core/records';
import type { OrderPage } from './usePagedOrders';

interface Pages<T> {
  idOf: (order: T) => unknown;
  fetch: (page: number, signal: AbortSignal) => Promise<readonly T[]>;
  isLast: (orders: readonly T[], page: number) => boolean;
}

/**
 * The `idOf` and `load` of `usePagedOrders` for lists with numbered pages. Orders may be added or removed meanwhile, so a
 * reload fetches all loaded pages again.
 */
export const numberedPages = <T>({ idOf, fetch, isLast }: Pages<T>) => ({
  idOf,
  load: async (
    signal: AbortSignal,
    from: number | undefined,
    held: number,
  ): Promise<OrderPage<T, number>> => {
    let orders: readonly T[] = [];
    let count = 0;
    for (let page = from ?? 1; ; page++) {
      const more = await fetch(page, signal);
      orders = joined(idOf, orders, recordsIn<T & object>(more));
      count += more.length;
      if (isLast(more, page)) return { orders };
      if (from !== undefined || count >= held) return { orders, next: page + 1 };
    }
  },
});

/** The orders in an answer. Where the backend sends no list, the user has none. */
export function listIn<T>(answer: unknown): readonly T[] {
  const orders = answer ?? [];
  if (!Array.isArray(orders)) throw new Error('the backend does not tell the orders');
  return orders;
}
