import { expect, test } from 'vitest';
import {
  type CryptoOrder,
  closedOrderActions,
  openOrderActions,
  orderFacts,
  showCryptoOrder,
} from './cryptoOrder';
import { type Asset, firstAsset, landingView, type OrderParams } from './landing';
import { numberedPages } from './numberedPages';
import { type OrderEntry, showFundOrder, showStockOrder } from './orderEntry';
import { placeAfter } from './useCryptoOrders';

test.each<[CryptoOrder, string]>([
  [{ orderType: 'Limit', orderStatus: 'Pending' }, 'Delete Order'],
  [{ orderType: 'Sip', orderStatus: 'Active' }, 'Cancel, Pause SIP'],
  [{ orderType: 'Sip', orderStatus: 'Paused' }, 'Cancel, Activate SIP'],
  [{ orderType: 'Sip', orderStatus: 'Upcoming' }, ''],
  [{ orderType: 'Instant', orderStatus: 'Pending' }, ''],
])('%o can be changed by: %s', (order, actions) => {
  expect(
    openOrderActions(order)
      .map(({ label }) => label)
      .join(', '),
  ).toBe(actions);
});

test('an invoice can only be downloaded when the order has one', () => {
  expect([{ invoice_id: 7 }, {}].map((order) => closedOrderActions(order).length)).toEqual([1, 0]);
});

test.each([
  ['Amount', { amount: '1,500.00', currency: 'inr' }, '₹1,500.00'],
  ['You get', { amount: 8.9e-7, currency: 'btc' }, '0.00000089 btc'],
  ['Count', { type: 'value', amount: 42, currency: 'inr' }, '42'],
  ['Fee', {}, '--'],
  ['Frequency', { data: { interval_unit: 22 } }, '22nd of every month'],
  ['Next Instalment', { data: '2024-01-31T20:00:00Z' }, '01 Feb 24'],
])('the detail %s with the value %o reads %s', (label, value, text) => {
  expect(orderFacts([{ label, value }])).toEqual([{ label, value: text }]);
});

test.each([
  ['2024-01-05T10:15:00Z', '05 Jan 24, 03:45 PM'],
  [1704449700, '05 Jan 24, 03:45 PM'],
  ['soon', ''],
])('the time %s is shown as "%s"', (created_at, time) => {
  expect(showCryptoOrder({ created_at }).time).toBe(time);
});

const entry: OrderEntry = {
  timestamp: '05 Jan 2024, 03:45 pm',
  chips: [{ label: 'PARTIALLY EXECUTED' }, { label: 'LIMIT SELL' }],
  orderDetails: [{ label: 'Amount', value: '250', isCurrencyText: true }],
};
test('orders for stocks and funds are shown with the labels of the app', () => {
  expect(showStockOrder(entry)).toMatchObject({
    time: '05 Jan 24, 03:45 PM',
    status: 'Partially Executed',
    type: 'Limit Sell',
    facts: [{ label: 'Amount', value: '$250' }],
  });
  const chips = [{ label: 'Successful' }, { label: 'SIP' }];
  expect(showFundOrder({ ...entry, chips })).toMatchObject({
    time: '05 Jan 24',
    status: 'Success',
    operation: 'SIP',
    amount: '₹250.00',
  });
  expect(showFundOrder({ chips: [{ label: 'In-progress' }] })).toMatchObject({
    status: 'In-progress',
    amount: '--',
  });
});

test.each<[OrderParams, { coins?: number; stocks?: number }, string]>([
  [{}, {}, 'open'],
  [{}, { coins: 0 }, 'history'],
  [{}, { coins: 2 }, 'open'],
  [{ activeTab: 'history' }, { coins: 2 }, 'history'],
  [{ isBoostedSelected: 'Boosted' }, { coins: 0 }, 'open'],
  [{ assetType: 'us_stock' }, {}, 'history'],
  [{ assetType: 'us_stock' }, { stocks: 1, coins: 0 }, 'open'],
  [{ assetType: 'us_stock', activeTab: 'history' }, { stocks: 1 }, 'history'],
  [{ assetType: 'mutual_funds' }, { stocks: 0 }, 'open'],
  [{ assetType: 'MUTUAL_FUNDS' }, {}, 'history'],
  [{ assetType: 'MUTUAL_FUNDS', activeTab: 'open' }, { coins: 0 }, 'open'],
])('with %o and %o open orders the user lands at %s', (params, open, view) => {
  const shown: readonly Asset[] = ['crypto', 'us_stock', 'mutual_funds'];
  expect(landingView(params, firstAsset(params, shown), open)).toBe(view);
});

test('a reload fetches as many orders as are shown: any of them may be new or gone', async () => {
  const fetch = async (page: number) => Array.from({ length: 25 }, (_, i) => ({ id: 25 * page + i }));
  const { load } = numberedPages({ idOf: ({ id }) => id, fetch, isLast: () => false });
  const { signal } = new AbortController();
  const loaded = [
    await load(signal, undefined, 0),
    await load(signal, 2, 25),
    await load(signal, undefined, 50),
  ];
  expect(loaded.map(({ orders, next }) => [orders.length, next])).toEqual([
    [25, 2],
    [25, 3],
    [50, 3],
  ]);
});

test('when all orders of a part were placed in one second, the next part is larger', () => {
  const asked = { after: 100, quantity: 10 };
  const after = (...part: readonly unknown[]) =>
    placeAfter(
      part.map((created_at) => ({ created_at })),
      asked,
      10,
    );
  expect(after(100, 99)).toEqual({ after: 99, quantity: 10 });
  expect(after(100)).toEqual({ after: 100, quantity: 20 });
  // the time is rounded up, so that no order of the same second is left out
  expect(after(1704449700300).after).toBe(1704449701);
  // a last order without a time is skipped
  expect(after(99, null)).toEqual({ after: 99, quantity: 10 });
  expect(after(null)).toEqual({ after: 100, quantity: 20 });
});
