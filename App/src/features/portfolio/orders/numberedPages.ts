import type { OrderPage } from './usePagedOrders';

interface Pages<T> {
  fetch: (page: number, signal: AbortSignal) => Promise<readonly T[]>;
  isLast: (orders: readonly T[], page: number) => boolean;
}

/**
 * The `load` of `usePagedOrders` for lists with numbered pages. Orders may be added or removed meanwhile, so a reload
 * fetches all loaded pages again.
 */
export const numberedPages =
  <T>({ fetch, isLast }: Pages<T>) =>
  async (signal: AbortSignal, from: number | undefined, held: number): Promise<OrderPage<T, number>> => {
    const orders: T[] = [];
    for (let page = from ?? 1; ; page++) {
      const more = await fetch(page, signal);
      orders.push(...more);
      if (isLast(more, page)) return { orders };
      if (from !== undefined || orders.length >= held) return { orders, next: page + 1 };
    }
  };

export function listIn<T>(answer: unknown): readonly T[] {
  if (!Array.isArray(answer)) throw new Error('the backend does not tell the orders');
  return answer;
}
