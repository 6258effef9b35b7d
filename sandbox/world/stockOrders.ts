import { divide, roundAmount } from '@/core/money/decimal';
import { Refusal } from '../server/area';
import { type Account, perAccount } from './accounts';
import { ledgerOf, type Trade } from './ledger';
import { DAY, opened } from './market';
import { shares } from './shares';
import { usStocks } from './usStocks';

export type Exchange = 'USST' | 'INDIAN_STOCKS';

/** An order at an exchange of stocks, which has its price or waits for it. */
export interface StockOrder {
  id: string;
  exchange: Exchange;
  symbol: string;
  name: string;
  isSale: boolean;
  isLimit: boolean;
  quantity: number;
  /** For one of them, in the exchange's currency. */
  price: number;
  placedAt: number;
  state: 'OPEN' | 'EXECUTED' | 'CANCELLED' | 'REJECTED';
}

const names = new Map([...usStocks, ...shares].map(({ symbol, name }) => [symbol, name]));

const traded = (exchange: Exchange, { id, symbol, isSale, quantity, amount, at }: Trade): StockOrder => ({
  id,
  exchange,
  symbol,
  name: names.get(symbol)!,
  isSale,
  isLimit: isSale,
  quantity,
  price: Number(roundAmount(divide(amount, quantity), 2)),
  placedAt: at,
  state: 'EXECUTED',
});

type Row = readonly [
  state: StockOrder['state'],
  days: number,
  exchange: Exchange,
  symbol: string,
  quantity: number,
  price: number,
];
/** Nothing has come of these so far. A negative quantity is a sale. */
// biome-ignore format: a table reads best in rows
const others: readonly Row[] = [
  ['OPEN', 0.2, 'USST', 'AAPL', 2, 198.5],
  ['OPEN', 3, 'USST', 'NVDA', -5, 165],
  ['OPEN', 0.1, 'INDIAN_STOCKS', 'INFY', 5, 1725],
  ['OPEN', 0.3, 'INDIAN_STOCKS', 'TCS', -2, 4550],
  ['CANCELLED', 75, 'USST', 'MSFT', 1, 395],
  ['REJECTED', 410, 'USST', 'BRK.B', 40, 400],
  ['CANCELLED', 33, 'INDIAN_STOCKS', 'RELIANCE', 4, 2640],
  ['REJECTED', 250, 'INDIAN_STOCKS', 'TCS', 300, 3900],
];
const waiting = ([state, days, exchange, symbol, quantity, price]: Row): StockOrder => ({
  id: `${exchange}-${state}-${days}`,
  exchange,
  symbol,
  name: names.get(symbol)!,
  isSale: quantity < 0,
  isLimit: true,
  quantity: Math.abs(quantity),
  price,
  placedAt: opened - days * DAY,
  state,
});

const exchanges: readonly Exchange[] = ['USST', 'INDIAN_STOCKS'];
const allOf = perAccount<StockOrder[]>((account) => {
  if (!account.hasFunds) return [];
  const done = exchanges.flatMap((exchange) =>
    ledgerOf(account)
      .filter(({ assetClass }) => assetClass === exchange)
      .map((trade) => traded(exchange, trade)),
  );
  return [...done, ...others.map(waiting)].sort((a, b) => b.placedAt - a.placedAt);
});

/** What the user has ordered there, the newest first. */
export const stockOrdersOf = (account: Account, exchange: Exchange): readonly StockOrder[] =>
  allOf(account).filter((order) => order.exchange === exchange);

function openOrder(account: Account, id: unknown): StockOrder {
  const order = allOf(account).find((each) => each.id === id);
  if (order?.state !== 'OPEN') throw new Refusal(400, 'This order is not open any more');
  return order;
}

export function cancelStockOrder(account: Account, id: unknown): void {
  openOrder(account, id).state = 'CANCELLED';
}

/** Changes the price for which an order waits. */
export function repriceStockOrder(account: Account, id: unknown, price: number): void {
  const order = openOrder(account, id);
  if (!(price > 0)) throw new Refusal(400, 'Please enter a price');
  order.price = price;
}
