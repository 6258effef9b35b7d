import { act, renderHook } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Refused } from '@/data/graphql/outcomes';
import { addToastHost } from '@/design-system/sheets/toasts';
import { Connected } from '@/testing/screen';
import { type OrderPage, usePagedOrders } from './usePagedOrders';

interface Order {
  id: number;
  state?: string;
}
type Load = (question: string, from: number | undefined, held: number) => Promise<OrderPage<Order, number>>;

/** Opens a list of orders. `backend` sends them three at a time, the highest number first. */
function open(load: Load) {
  const { result, rerender } = renderHook(
    ({ question }) =>
      usePagedOrders<Order, number>({
        question,
        idOf: ({ id }) => id,
        load: (_, from, held) => load(question, from, held),
      }),
    { initialProps: { question: 'all' }, wrapper: Connected },
  );
  return {
    list: () => result.current,
    ids: () => result.current.orders.map(({ id }) => id).join(' '),
    ask: (question: string) => act(async () => rerender({ question })),
    more: () => act(async () => result.current.loadMore()),
    reload: () => act(async () => result.current.reload()),
  };
}
const numbered = (...ids: number[]): readonly Order[] => ids.map((id) => ({ id }));
const backend =
  (orders: () => readonly Order[]) =>
  async (_: string, from = 0) => {
    const next = from + 3;
    return { orders: orders().slice(from, next), next: next < orders().length ? next : undefined };
  };

test('no order is shown twice or left out when new orders move the old ones to later pages', async () => {
  let orders = numbered(5, 4, 3, 2, 1);
  const { ids, more, reload } = open(backend(() => orders));
  await vi.waitFor(() => expect(ids()).toBe('5 4 3'));
  orders = numbered(8, 7, 6, ...orders.map(({ id }) => id));
  await more();
  expect(ids()).toBe('5 4 3 2 1');
  await reload();
  expect(ids()).toBe('8 7 6');
  await more();
  await more();
  await more();
  expect(ids()).toBe('8 7 6 5 4 3 2 1');
  orders = [{ id: 9 }, { id: 8, state: 'changed' }, ...orders.slice(1)];
  await reload();
  expect(ids()).toBe('9 8 7 6 5 4 3 2 1');
});

test('a late answer for an earlier filter is ignored', async () => {
  const answers = new Map<string, (page: OrderPage<Order, number>) => void>();
  const { ids, ask, list } = open((question) => new Promise((answer) => answers.set(question, answer)));
  await ask('sales');
  await act(async () => answers.get('sales')!({ orders: numbered(2) }));
  await act(async () => answers.get('all')!({ orders: numbered(3, 2, 1) }));
  expect(ids()).toBe('2');
  await ask('purchases');
  expect([ids(), list().isCurrent]).toEqual(['2', false]);
});

test('a list that was replaced ignores the next part of the old list', async () => {
  const answers: ((page: OrderPage<Order, number>) => void)[] = [];
  const load = () => new Promise<OrderPage<Order, number>>((answer) => answers.push(answer));
  const { result, rerender } = renderHook(
    ({ given }) =>
      usePagedOrders<Order, number>({ question: 'all', idOf: ({ id }) => id, load: () => load(), given }),
    { initialProps: { given: { orders: numbered(5, 4), next: 2 } }, wrapper: Connected },
  );
  const ids = () => result.current.orders.map(({ id }) => id).join(' ');
  await act(async () => result.current.loadMore());
  // order 5 has gone, and the others have moved up
  await act(async () => rerender({ given: { orders: numbered(4, 3), next: 2 } }));
  await act(async () => answers[0]!({ orders: numbered(3, 2), next: 3 }));
  expect(ids()).toBe('4 3');
  await act(async () => result.current.loadMore());
  await act(async () => answers[1]!({ orders: numbered(2, 1) }));
  expect(ids()).toBe('4 3 2 1');
});

test('the reason why orders are missing is told once, however often they are asked for', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const told: unknown[] = [];
  onTestFinished(addToastHost((toast) => toast && told.push(toast.props?.title)));
  const load = vi.fn(() => Promise.reject(new Refused('We are counting')));
  open(load);
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect([load.mock.calls.length > 3, told]).toEqual([true, ['We are counting']]);
});

test('after a failure the user can try again, and sees no orders for an earlier filter', async () => {
  let isDown = false;
  const orders = backend(() => numbered(5, 4, 3, 2, 1));
  const { ids, ask, list, more } = open((question, from) =>
    isDown ? Promise.reject(new Error('down')) : orders(question, from),
  );
  await vi.waitFor(() => expect(ids()).toBe('5 4 3'));
  isDown = true;
  await more();
  expect([ids(), list().hasFailed]).toEqual(['5 4 3', true]);
  await ask('sales');
  expect([ids(), list().hasFailed]).toEqual(['', true]);
  isDown = false;
  await act(async () => list().retry());
  expect([ids(), list().hasFailed]).toEqual(['5 4 3', false]);
});
