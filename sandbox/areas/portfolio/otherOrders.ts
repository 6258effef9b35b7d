import { multiply } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { line, strong, tile } from '../../parts';
import { type Area, type Caller, Refusal, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { fundBySymbol } from '../../world/funds';
import { ledgerOf, type Trade } from '../../world/ledger';
import { DAY, opened } from '../../world/market';
import { depositCard } from '../../world/portfolios';
import { cancelStockOrder, type StockOrder, stockOrdersOf } from '../../world/stockOrders';

const timeOf = (moment: number) => {
  const parts = new Intl.DateTimeFormat('en-GB', {
    timeZone: 'Asia/Kolkata',
    day: '2-digit',
    month: 'short',
    year: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
    hour12: true,
  }).formatToParts(moment);
  const part = (type: string) => parts.find((each) => each.type === type)?.value ?? '';
  const hour = part('hour') === '00' ? '12' : part('hour');
  return `${part('day')} ${part('month').slice(0, 3)} ${part('year')}, ${hour}:${part('minute')} ${part('dayPeriod').toLowerCase()}`;
};

/** Pages of the size that the app knows. */
const PAGE = 25;
const pageOf = <T>(all: readonly T[], page = 1) => all.slice((page - 1) * PAGE, page * PAGE);

const stockEntry = (order: StockOrder) => {
  const total = multiply(order.quantity, order.price);
  return {
    orderId: order.id,
    cardTitle: order.name,
    timestamp: timeOf(order.placedAt),
    chips: [
      { label: order.state === 'OPEN' ? 'PENDING' : order.state },
      { label: `${order.isLimit ? 'LIMIT' : 'MARKET'} ${order.isSale ? 'SELL' : 'BUY'}` },
    ],
    orderDetails: [
      { label: 'Shares', value: String(order.quantity) },
      {
        label: 'Amount',
        value: formatCurrency(total, { currency: 'USD', stripSymbols: true }),
        isCurrencyText: true,
      },
      { label: 'Price of one', value: order.price.toFixed(2), isCurrencyText: true },
    ],
  };
};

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
  return pageOf(found, pageNumber).map((order) => stockEntry(order));
}

type FundOrder = Trade & { isUnderWay?: true };

/** Its units come tomorrow. */
const today: FundOrder = {
  id: 'MUTUAL_FUNDS-today',
  assetClass: 'MUTUAL_FUNDS',
  symbol: 'FLEXI',
  isSale: false,
  quantity: 0,
  amount: 2500,
  at: opened - 0.1 * DAY,
  isFromPlan: false,
  isUnderWay: true,
};
const fundOrdersOf = (account: Account, isOpen: boolean): readonly FundOrder[] => {
  if (isOpen) return account.hasFunds ? [today] : [];
  return ledgerOf(account)
    .filter(({ assetClass }) => assetClass === 'MUTUAL_FUNDS')
    .toReversed();
};

function fundEntry(order: FundOrder) {
  const { id, symbol, isSale, isFromPlan, isUnderWay, quantity, amount, at } = order;
  const fund = fundBySymbol.get(symbol)!;
  return {
    orderId: id,
    cardTitle: fund.name,
    timestamp: timeOf(at),
    chips: [
      { label: isUnderWay ? 'In-progress' : 'Successful' },
      { label: isSale ? 'Withdrawal' : isFromPlan ? 'SIP' : 'Purchase' },
    ],
    orderDetails: [
      { label: 'Amount', value: String(amount), isCurrencyText: true },
      { label: 'Category', value: fund.category },
      { label: 'Sub-category', value: fund.subCategory },
      ...(isUnderWay ? [] : [{ label: 'Units', value: String(quantity) }]),
    ],
  };
}

const fundList =
  (isOpen: boolean) =>
  ({ pageNumber }: { pageNumber?: number }, caller: Caller) => ({
    data: {
      historyDetails: pageOf(fundOrdersOf(signedIn(caller), isOpen), pageNumber).map((order) =>
        fundEntry(order),
      ),
    },
  });

function fundOrder({ params = {} }: { params?: { orderId?: string } }, caller: Caller) {
  const account = signedIn(caller);
  const order = [true, false]
    .flatMap((isOpen) => fundOrdersOf(account, isOpen))
    .find(({ id }) => id === params.orderId);
  if (!order) throw new Refusal(404, 'We do not know this order');
  const { cardTitle, timestamp, chips, orderDetails } = fundEntry(order);
  const components = [
    strong(cardTitle, { variant: 'header4', mb: 'sm' }),
    tile(
      ...orderDetails.map(({ label, value, isCurrencyText }) =>
        line(label, isCurrencyText ? formatCurrency(value) : value),
      ),
      line('What', chips[1]!.label),
      line('When', timestamp),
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
  const trades = ledgerOf(signedIn(caller)).filter(({ assetClass }) => assetClass === 'FIXED_DEPOSIT');
  const isOver = ({ symbol }: Trade) => trades.some((each) => each.isSale && each.symbol === symbol);
  const found = trades
    .filter((trade) => !trade.isSale && isOver(trade) === (view === 'HISTORY'))
    .toReversed()
    .map((trade) => ({ id: trade.id, ...depositCard(trade, caller.origin, isOver(trade)) }));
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
};
