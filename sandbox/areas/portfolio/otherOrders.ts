import { formatCurrency } from '@/core/money/format';
import { note } from '@/core/nodes';
import { line, strong, tile } from '../../parts';
import { type Area, type Caller, Refusal, signedIn } from '../../server/area';
import { timeOf, timestampOf } from '../../world/clock';
import { type Deposit, depositsOf, stateOf } from '../../world/fixedDeposits';
import { type FundOrder, fundNamed, fundOrdersOf, movedBy } from '../../world/fundOrders';
import { depositCard } from '../../world/portfolios';
import { orderStates, paymentStates } from '../../world/states';
import { cancelStockOrder, type StockOrder, stockOrdersOf } from '../../world/stockOrders';
import { fundLogo } from '../funds/fundRows';
import { reasonOf } from '../funds/orderPages';
import { sums } from '../funds/sums';
import { companyLogo } from '../stocks/logo';

/** The app asks for pages of this size. */
const PAGE = 25;
const pageOf = <T>(all: readonly T[], page = 1) => all.slice((page - 1) * PAGE, page * PAGE);

const stockEntry = (order: StockOrder, { origin }: Caller) => ({
  orderId: order.id,
  logoURL: companyLogo(order.symbol, origin),
  cardTitle: order.name,
  timestamp: timestampOf(order.placedAt),
  chips: [
    { label: orderStates[order.state] },
    { label: `${order.isLimit ? 'LIMIT' : 'MARKET'} ${order.isSale ? 'SELL' : 'BUY'}` },
    { label: formatCurrency(order.amount, { currency: 'USD' }) },
  ],
  orderDetails: [
    { label: 'Shares', value: String(order.quantity) },
    {
      label: 'Amount',
      value: formatCurrency(order.amount, { currency: 'USD', stripSymbols: true }),
      isCurrencyText: true,
    },
    { label: 'Price per share', value: order.price.toFixed(2), isCurrencyText: true },
    { label: 'Order number', value: order.id },
  ],
});

interface StocksAsked {
  view?: string;
  pageNumber?: number;
  stockTicker?: string;
}
function stockList({ view, pageNumber, stockTicker }: StocksAsked, caller: Caller) {
  const found = stockOrdersOf(signedIn(caller), 'USST').filter(
    ({ state, symbol }) =>
      (state === 'OPEN') === (view === 'OPEN') && (!stockTicker || symbol === stockTicker),
  );
  return pageOf(found, pageNumber).map((order) => stockEntry(order, caller));
}

function fundEntry(order: FundOrder, { origin }: Caller) {
  const { id, symbol, isSale, isFromPlan, quantity, at, state } = order;
  const fund = fundNamed(symbol);
  return {
    orderId: id,
    logoURL: fundLogo(fund, origin),
    cardTitle: fund.name,
    timestamp: timestampOf(at),
    chips: [
      { label: paymentStates[state] },
      { label: isSale ? 'Withdrawal' : isFromPlan ? 'SIP' : 'Purchase' },
    ],
    orderDetails: [
      { label: 'Amount', value: String(movedBy(order)), isCurrencyText: true },
      { label: 'Category', value: fund.category },
      { label: 'Sub-category', value: fund.subCategory },
      ...(quantity ? [{ label: 'Units', value: String(quantity) }] : []),
    ],
  };
}

const isUnderWay = ({ state }: FundOrder) => state === 'INITIATED' || state === 'PENDING';
const fundList =
  (isOpen: boolean) =>
  ({ pageNumber }: { pageNumber?: number }, caller: Caller) => ({
    data: {
      historyDetails: pageOf(
        fundOrdersOf(signedIn(caller)).filter((order) => isUnderWay(order) === isOpen),
        pageNumber,
      ).map((order) => fundEntry(order, caller)),
    },
  });

/** What has happened to the money, or to the units that are sold. */
function progressOf(order: FundOrder): string {
  const { state, isSale, payment } = order;
  if (isSale)
    return {
      INITIATED: 'The fund has not sold your units yet.',
      PENDING: 'The fund has not sold your units yet.',
      DONE: 'Your units are sold. The money takes up to two days to reach your bank account.',
      FAILED: 'You still have all your units.',
    }[state];
  return {
    INITIATED: 'It is not paid yet.',
    PENDING: payment ? 'Your bank has not paid for it yet.' : 'It is paid. Your units come tomorrow.',
    DONE: 'It is paid, and the units are yours.',
    FAILED: reasonOf(order),
  }[state];
}

function fundOrder({ params = {} }: { params?: { orderId?: string } }, caller: Caller) {
  const order = fundOrdersOf(signedIn(caller)).find(({ id }) => id === params.orderId);
  if (!order) throw new Refusal(404, 'We could not find this order');
  const { cardTitle, chips, orderDetails } = fundEntry(order, caller);
  const [, ...others] = orderDetails;
  const components = [
    strong(cardTitle, { variant: 'header4' }),
    note(progressOf(order), { mb: 'sm' }),
    tile(
      line('Status', chips[0]!.label),
      ...sums(order),
      ...others.map(({ label, value }) => line(label, value)),
      line('What', chips[1]!.label),
      line('When', timeOf(order.at)),
      line('Order number', order.id),
    ),
  ];
  return { components };
}

interface DepositsAsked {
  view?: string;
  pageNo?: number;
  pageSize?: number;
}
function depositList({ params = {} }: { params?: DepositsAsked }, caller: Caller) {
  const { view, pageNo = 1, pageSize = 5 } = params;
  const isOver = (deposit: Deposit) => ['MATURED', 'FAILED'].includes(stateOf(deposit));
  const found = depositsOf(signedIn(caller))
    .filter((deposit) => isOver(deposit) === (view === 'HISTORY'))
    .map((deposit) => ({ id: deposit.id, ...depositCard(deposit, caller.origin) }));
  const orders = found.slice((pageNo - 1) * pageSize, pageNo * pageSize);
  return { data: { orders, next_page_number: pageNo + 1 } };
}

/** Orders for US stocks, funds and fixed deposits. */
export const otherOrders: Area = {
  operations: {
    getUsStockOrdersHistory: stockList,
    cancelUSStockOrder: ({ orderId }: { orderId?: string }, caller) => {
      cancelStockOrder(signedIn(caller), orderId);
      return { status: 'success' };
    },
    getMutualFundsOpenOrders: fundList(true),
    getMutualFundsHistoryOrders: fundList(false),
    getFDOrders: depositList,
    fetchMFOrderDetails: fundOrder,
  },
  endings: { '10100 to 10600': 'For a fund or a deposit. They end as 101 to 106 do.' },
};
