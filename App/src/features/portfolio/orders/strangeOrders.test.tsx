import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { afterEach, beforeAll, beforeEach, test, vi } from 'vitest';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { DepositOrders } from './DepositOrders';
import { FundOrders } from './FundOrders';
import { Order } from './Order';
import { ClosedStockOrders, OpenStockOrders, useStockOrders } from './StockOrders';

beforeAll(installRegistries);
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  onlyEntries({});
});
afterEach(() => void vi.restoreAllMocks());

const Stocks = () => <ClosedStockOrders list={useStockOrders('HISTORY', undefined, true)} />;

const OpenStocks = () => <OpenStockOrders list={useStockOrders('OPEN', undefined, true)} />;

test('an order for a US stock can be cancelled though the backend gives no details of it', async () => {
  spoil('getUsStockOrdersHistory', () => [{ orderId: '1', cardTitle: 'Apple', orderDetails: [] }]);
  render(<OpenStocks />, screenForTest());
  fireEvent.click(await screen.findByText('Apple'));
  await screen.findByText('Cancel Order');
});

/** Broken orders: entries that are no orders, and orders whose fields all have an unexpected value. */
const strange = (fields: readonly string[], ...others: readonly object[]) => [
  null,
  'none',
  {},
  ...[null, 7, [null], { a: 1 }].map((value) => Object.fromEntries(fields.map((field) => [field, value]))),
  ...others,
];
const shared = ['orderId', 'cardTitle', 'logoURL', 'timestamp', 'chips', 'orderDetails'];
const line = { label: 'Number', value: 'A-17' };
const entry = { orderId: '1', cardTitle: 'Fine', chips: [null, { label: null }], orderDetails: [null, line] };

test.each<[string, string, (answer: never) => unknown, ReactElement]>([
  [
    'coins',
    'fetchOpenOrdersV2',
    () => ({
      data: [
        ...strange(['assetName', 'assetIcon', 'created_at', 'orderStatus', 'orderType', 'children'], {
          children: [{ label: null, value: null }],
        }),
        { id: '1', assetName: 'Fine', orderType: 'Limit', children: [null, { value: null }] },
      ],
    }),
    <Order key="coins" route={{}} />,
  ],
  ['US stocks', 'getUsStockOrdersHistory', () => [...strange(shared), entry], <Stocks key="stocks" />],
  [
    'funds',
    'getMutualFundsOpenOrders',
    () => ({ data: { historyDetails: [...strange(shared), entry] } }),
    <FundOrders key="funds" isOpen />,
  ],
  [
    'deposits',
    'getFDOrders',
    () => ({
      data: {
        orders: [
          ...strange(['fundName', 'fundLogo', 'currentStatus', 'cardData', 'expandedCardData']),
          {
            id: '1',
            fundName: 'Fine',
            fundLogo: 'https://pictures/bank.png',
            currentStatus: 'ACTIVE',
            currentStatusLabel: 'Active',
            cardData: [null, { label: null }],
            expandedCardData: { rowData: null, stepsData: null },
          },
        ],
      },
    }),
    <DepositOrders key="deposits" view="OPEN" />,
  ],
])('a broken order does not hide the other orders for %s', async (_, operation, answer, list) => {
  spoil(operation, answer);
  render(list, screenForTest());
  await screen.findByText('Fine');
});
