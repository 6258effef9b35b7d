import { DAY, rateAt } from './market';
import { chance } from './random';

export interface UsStock {
  symbol: string;
  name: string;
  /** Price in dollars at yesterday's close. */
  close: number;
  /** What the company lives on. */
  business: string;
  /** Orders wait: its exchange does not open today. */
  isClosed?: true;
}

export const usStocks: readonly UsStock[] = [
  { symbol: 'AAPL', name: 'Apple', close: 227.4, business: 'Phones, computers, services' },
  { symbol: 'MSFT', name: 'Microsoft', close: 431.2, business: 'Software, data centres' },
  { symbol: 'NVDA', name: 'NVIDIA', close: 134.8, business: 'Chips' },
  { symbol: 'BRK.B', name: 'Berkshire Hathaway', close: 463.1, business: 'Insurance, railways, shares' },
  { symbol: 'AMZN', name: 'Amazon', close: 201.5, business: 'Trade, data centres' },
  { symbol: 'TSLA', name: 'Tesla', close: 248.6, business: 'Cars, batteries' },
  { symbol: 'KO', name: 'Coca-Cola', close: 69.8, business: 'Drinks' },
  { symbol: 'NKE', name: 'Nike', close: 79.1, business: 'Shoes, clothes', isClosed: true },
];

/** What a dollar costs in all portfolios. */
export const RUPEES_PER_DOLLAR = 85;

/** The price of a moment. Every second stock of the list gains, the others lose. */
export function usPriceOf({ symbol, close, isClosed }: UsStock, now = Date.now()) {
  const trend = usStocks.findIndex((stock) => stock.symbol === symbol) % 2 ? -1.4 : 1.8;
  const change = trend + chance(`${symbol} ${isClosed ? 'closed' : Math.floor(now / 1000)}`) - 0.5;
  return { symbol, asset_price: close * (1 + change / 100), price_change: change };
}

/** The price at a moment in the past. Today's prices begin at yesterday's close and end at the current one. */
export function usPriceAt(stock: UsStock, moment: number, now = Date.now()): number {
  const { symbol, close } = stock;
  const line = (time: number) =>
    rateAt({ symbol, opening: close, swing: 0.012, isSuspended: false }, time) / close;
  const atClose = close / line(now - DAY);
  const atNow = usPriceOf(stock, now).asset_price / line(now);
  const past = Math.min(1, (now - moment) / DAY);
  return Number((line(moment) * (atNow + (atClose - atNow) * past)).toFixed(2));
}
