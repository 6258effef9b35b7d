import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { readPath } from '@/core/records';
import { entries, mergeEntry, setEntries } from '@/data/store/entries';
import { mergeField } from '@/data/store/put';
import { Toast } from '@/design-system/sheets/Toast';
import { loadHoldingsOf } from '@/features/shared/balances/holdings';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected, screenForTest } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { press, pressOn } from '@/testing/user';
import { OpenCryptoOrders } from './CryptoOrders';
import type { CryptoOrder } from './cryptoOrder';
import { Order } from './Order';
import { OrdersTab } from './OrdersTab';
import { EXIT, useBoosted } from './useBoosted';
import { useCryptoOrders } from './useCryptoOrders';

beforeAll(installRegistries);
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  onlyEntries({});
});
afterEach(() => void vi.restoreAllMocks());

const listOf = (orders: readonly CryptoOrder[]) => ({
  orders,
  isCurrent: true,
  answers: 1,
  isLoadingMore: false,
  hasFailed: false,
  loadMore: () => {},
  retry: () => undefined,
});
/** The limit order that waits for its price. */
const openOrder = () => screen.findByText('Pending');
const rupees = () =>
  (entries().portfolioData as { portfolio_summary: { inr_free_balance: number } }).portfolio_summary
    .inr_free_balance;

test('a deleted order disappears from the list, and its money is free again', async () => {
  await loadHoldingsOf('CRYPTO');
  const before = rupees();
  render(<Order route={{}} />, screenForTest());
  fireEvent.click(await openOrder());
  await press('Delete Order');
  await press('Yes, Delete');
  await screen.findByText('Nothing to see here');
  await vi.waitFor(() => expect(rupees()).toBe(before + 12_000));
});

test('when the answer to a deletion is lost, the user is told, and the list shows whether the order is gone', async () => {
  render(
    <>
      <Order route={{}} />
      <Toast />
    </>,
    screenForTest(),
  );
  fireEvent.click(await openOrder());
  await sandbox.fault({ operation: 'deleteOpenOrder', kind: 'drop', times: 1 });
  await press('Delete Order');
  await press('Yes, Delete');
  await screen.findByText(/^We could not confirm this/);
  await screen.findByText('Nothing to see here');
});

test('the list is also updated when the answer comes only after the timeout', async () => {
  render(<Order route={{}} />, screenForTest());
  fireEvent.click(await openOrder());
  await press('Delete Order');
  const confirm = await screen.findByText('Yes, Delete');
  const answer = sandbox.hold('deleteOpenOrder');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await pressOn(confirm);
  while (!(await sandbox.arrived('deleteOpenOrder')).length);
  act(() => void vi.advanceTimersByTime(30_000));
  vi.useRealTimers();
  answer();
  await screen.findByText('Nothing to see here');
});

test('an order that is being changed offers no other action, and its sheet is updated with the list', async () => {
  const show = (orders: readonly CryptoOrder[]) => (
    <OpenCryptoOrders list={{ ...listOf(orders), reload: () => reloaded }} />
  );
  const sip = { id: '1', orderType: 'Sip', children: [{ label: 'Fee' }] };
  let end = () => {};
  const reloaded = new Promise<void>((done) => {
    end = done;
  });
  const { rerender } = render(show([{ ...sip, orderStatus: 'Active' }]), screenForTest());
  fireEvent.click(await screen.findByText('Active'));
  await press('Pause SIP');
  await press('Yes, Pause');
  await vi.waitFor(() => expect(screen.queryByText('Yes, Pause')).toBeNull());
  await press(/Active/);
  await screen.findByText('Fee');
  expect(screen.queryByText('Pause SIP')).toBeNull();
  rerender(show([{ ...sip, orderStatus: 'Paused' }]));
  await act(async () => end());
  await press('Activate SIP');
  await screen.findByText('Yes, Activate');
  // the order is gone, and another one has taken its place
  rerender(show([{ ...sip, id: '2', orderStatus: 'Active' }]));
  await vi.waitFor(() => expect(screen.queryByText('Yes, Activate')).toBeNull());
  await press(/Active/);
  await screen.findByText('Pause SIP');
});

test('a reload of the history covers all orders that are shown, because an old one may have changed', async () => {
  const { result } = renderHook(() => useCryptoOrders('closed'), { wrapper: Connected });
  const isLonger = (than: number) =>
    vi.waitFor(() => expect(result.current.orders.length).toBeGreaterThan(than));
  await isLonger(0);
  act(() => result.current.loadMore());
  await isLonger(20);
  await act(async () => result.current.reload());
  const asked = await sandbox.arrived('fetchClosedOrdersV2');
  expect(asked.at(-1)?.args).toMatchObject({ params: { quantity: result.current.orders.length } });
});

test('all instalments of a plan are shown, also when the backend sends fewer orders than it is asked for', async () => {
  const instalments = Array.from({ length: 30 }, (_, month) => ({
    id: 'the plan',
    created_at: 1_700_000_000 - month * 30 * 86_400,
    invoice_id: month,
  }));
  interface Asked {
    params: { fetchAfter: number; quantity: number };
  }
  spoil('fetchClosedOrdersV2', (_, { params: { fetchAfter, quantity } }: Asked) => ({
    data: instalments.filter(({ created_at }) => created_at <= fetchAfter).slice(0, Math.min(quantity, 12)),
  }));
  const { result } = renderHook(() => useCryptoOrders('closed'), { wrapper: Connected });
  const shown = () => result.current.orders.map(({ invoice_id }) => invoice_id);
  const all = instalments.map(({ invoice_id }) => invoice_id);
  await vi.waitFor(() => {
    act(() => result.current.loadMore());
    expect(shown()).toEqual(all);
  });
  await act(async () => result.current.reload());
  expect(shown()).toEqual(all);
});

test.each(['fetchOpenOrdersV2', 'fetchClosedOrdersV2'])(
  'a user for whom %s sends no list has no orders',
  async (operation) => {
    spoil(operation, () => ({ data: null, error: null }));
    const view = operation === 'fetchOpenOrdersV2' ? 'open' : 'closed';
    const { result } = renderHook(() => useCryptoOrders(view), { wrapper: Connected });
    await vi.waitFor(() => expect(result.current).toMatchObject({ isCurrent: true, hasFailed: false }));
  },
);

test('boosted positions are loaded again when the sheet for selling one closes, even without an answer', async () => {
  const { result } = renderHook(() => useBoosted(undefined, true), { wrapper: Connected });
  await vi.waitFor(() => expect(result.current.isAwaited).toBe(false));
  for (const isAsked of [true, false]) act(() => onlyEntries({ [EXIT]: isAsked }));
  await vi.waitFor(async () => expect(await sandbox.arrived('getBoostOrderHistory')).toHaveLength(2));
});

test('the tab of an asset class shows open or finished orders, and loads them again when it is pulled down', async () => {
  const props = { assetClass: 'CRYPTO', tab: 'Orders', index: 2, nestedTabs: ['Open', 'Closed'] };
  const { rerender } = render(<OrdersTab {...props} isFocused />, screenForTest());
  await openOrder();
  act(() => onlyEntries({ ...entries(), tabularScreenOnRefreshLoading: true }));
  await vi.waitFor(async () => expect(await sandbox.arrived('fetchOpenOrdersV2')).toHaveLength(2));
  expect(entries().tabularScreenOnRefreshLoading).toBe(false);

  const opened = (assetHomeSelectedTabParams: object) => {
    act(() => onlyEntries({ assetHomeSelectedTabParams }));
    return readPath(entries(), 'nestedSelectedTabData.2.selectedNestedName');
  };
  expect(opened({ categoryKey: 'Closed' })).toBe('Closed');
  expect(opened({ activeTab: 'open' })).toBe('Open');
  expect(opened({ activeTab: 'history' })).toBe('Closed');
  await screen.findAllByText('Expired');
  rerender(<OrdersTab {...props} />);
  expect(screen.queryByText('Expired')).toBeNull();
});

test('a link leads to an order where it is now, and leaves the next choice to the user', async () => {
  const open = [{ orderId: 2, cardTitle: 'Open Fund' }];
  spoil('getMutualFundsOpenOrders', () => ({ data: { historyDetails: open } }));
  const follow = (orderId: string) =>
    act(() => setEntries({ assetHomeSelectedTabParams: { activeTab: 'open', orderId } }));
  const tab = () => readPath(entries(), 'nestedSelectedTabData.0.selectedNestedName');
  follow('2');
  const nestedTabs = ['Open', 'History'];
  render(<OrdersTab assetClass="MUTUAL_FUNDS" nestedTabs={nestedTabs} isFocused />, screenForTest());
  await screen.findByText('Open Fund');
  expect(tab()).toBe('Open');

  // it was paid while the user read about it
  follow('1');
  await vi.waitFor(() => expect(tab()).toBe('History'));
  const chosen = { selectedNestedIndex: 0, selectedNestedName: 'Open' };
  act(() => mergeEntry('nestedSelectedTabData', { 0: chosen }));
  await screen.findByText('Open Fund');
  expect(tab()).toBe('Open');

  // whoever chooses a tab before the list knows the order stays there
  const release = sandbox.hold('getMutualFundsOpenOrders');
  follow('3');
  act(() => mergeEntry('nestedSelectedTabData', { 0: { ...chosen } }));
  release();
  await act(() => sleep(300));
  expect(tab()).toBe('Open');
});

test('open orders for funds are loaded again when what the user holds has changed', async () => {
  let cardTitle = 'Unpaid Fund';
  spoil('getMutualFundsOpenOrders', () => ({ data: { historyDetails: [{ orderId: 1, cardTitle }] } }));
  render(<OrdersTab assetClass="MUTUAL_FUNDS" nestedTabs={['Open']} isFocused />, screenForTest());
  await screen.findByText('Unpaid Fund');
  cardTitle = 'Other Fund';
  act(() => mergeField('user', 'mutualFundPortfolioData', { portfolio_summary: { current_value: 500 } }));
  await screen.findByText('Other Fund');
});
