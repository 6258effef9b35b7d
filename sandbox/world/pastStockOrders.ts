import { divide, multiply, roundAmount } from '@/core/money/decimal';
import type { Account } from './accounts';
import { ledgerOf, type Trade } from './ledger';
import { DAY, opened } from './market';
import { paperOf } from './papers';
import { orderNumber } from './random';
import type { Exchange, StockOrder } from './stockOrders';
import { usStocks } from './usStocks';

/** The name of a US stock, of an Indian share, or of a contract on one. */
export const stockName = (symbol: string): string =>
  (usStocks.find((stock) => stock.symbol === symbol) ?? paperOf(symbol))!.name;

const traded = (exchange: Exchange, { id, symbol, isSale, quantity, amount, at }: Trade): StockOrder => ({
  id,
  exchange,
  symbol,
  name: stockName(symbol),
  isSale,
  isLimit: isSale,
  quantity,
  price: Number(roundAmount(divide(amount, quantity), 2)),
  amount,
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
/** Orders that have not traded. A negative quantity is a sale. */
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
const wished = ([state, days, exchange, symbol, quantity, price]: Row): StockOrder => ({
  id: orderNumber(`${exchange} ${state} ${days}`),
  exchange,
  symbol,
  name: stockName(symbol),
  isSale: quantity < 0,
  isLimit: true,
  quantity: Math.abs(quantity),
  price,
  amount: Number(multiply(Math.abs(quantity), price)),
  placedAt: opened - days * DAY,
  state,
});

/** The user's orders from before the sandbox started. A user who has never traded there has no open ones either. */
export function pastStockOrdersOf(account: Account, exchange: Exchange): readonly StockOrder[] {
  const trades = ledgerOf(account).filter(({ assetClass, at }) => assetClass === exchange && at <= opened);
  if (!trades.length) return [];
  const wishes = others.filter((row) => row[2] === exchange).map(wished);
  return [...trades.map((trade) => traded(exchange, trade)), ...wishes];
}

/** The money that is reserved for those that still wait. */
export const laidAside = (account: Account, exchange: Exchange): number =>
  pastStockOrdersOf(account, exchange)
    .filter(({ state, isSale }) => state === 'OPEN' && !isSale)
    .reduce((sum, { amount }) => sum + amount, 0);
