import { node } from '@/core/nodes';
import { named, press, type Samples, screen } from '@/design-system/frame/samples';

const share = {
  assetName: 'Infosys',
  orderStatus: 'Open',
  orderType: 'Limit Buy',
  created_at: '2024-01-05T10:15:00Z',
  quantity: 5,
  priceType: 'Limit price',
  price: 1725,
  hasChildren: true,
  isCancellable: true,
  isModifiable: true,
  children: [
    { label: 'Amount', value: { type: 'value', value: '₹8,625.00' } },
    { label: 'Placed', value: { type: 'date', date: '2024-01-05T10:15:00Z' } },
  ],
  actions: { onCancel: press.onClick, onModify: press.onClick },
};
const card = (id: string, attributes = {}) => ({
  ...node('ieOrderCard', { ...share, ...attributes } as object),
  id,
});
const rows = [
  card('1'),
  card('2', {
    assetName: 'Nifty 24,800 Call',
    expiry: '27 Jan',
    orderStatus: 'Rejected',
    price: undefined,
    isCancellable: false,
  }),
];
const list = (stateKey: string, data = rows) =>
  node('paginationListContainer', {
    data,
    stateKey,
    emptyComponent: [node('text', { text: 'No orders found' })],
    filterData: [
      {
        label: 'Type',
        selectType: 'single',
        items: [
          { label: 'Buy', value: 'BUY' },
          { label: 'Sell', value: 'SELL' },
        ],
      },
    ],
  });

export const samples: Samples = {
  title: 'Lists of orders',
  about: 'They ask for their orders themselves, and for more of them near the end. A press opens an order.',
  nodes: [
    named(
      'The page of an asset class',
      screen(
        400,
        node('orders', {
          assetClass: 'CRYPTO',
          tab: 'Orders',
          nestedTabs: ['Open', 'Closed'],
          isFocused: true,
        }),
      ),
    ),
    named('Coins: open', screen(240, node('openOrder'))),
    named('Coins: over', screen(400, node('closedOrder'))),
    named('US stocks: open', screen(400, node('usStockOpenOrder'))),
    named('US stocks: over', screen(400, node('usStockClosedOrder'))),
    named('Indian stocks', ...rows),
    named('The same as a list that can be filtered', list('sample_orders')),
    named(
      'As the page of their home',
      node('ieOrderHistory', { bodyData: [list('sample_open', []), list('sample_closed')] }),
    ),
  ],
};
