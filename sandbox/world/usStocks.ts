import { chance } from './random';

export interface UsStock {
  symbol: string;
  name: string;
  /** Price in dollars at yesterday's close. */
  close: number;
}

export const usStocks: readonly UsStock[] = [
  { symbol: 'AAPL', name: 'Apple', close: 227.4 },
  { symbol: 'MSFT', name: 'Microsoft', close: 431.2 },
  { symbol: 'NVDA', name: 'NVIDIA', close: 134.8 },
  { symbol: 'BRK.B', name: 'Berkshire Hathaway', close: 463.1 },
];

/** What a dollar costs in all portfolios. */
export const RUPEES_PER_DOLLAR = 85;

/** The price of a moment. Two stocks of the list gain, and two lose. */
export function usPriceOf({ symbol, close }: UsStock, now = Date.now()) {
  const trend = usStocks.findIndex((stock) => stock.symbol === symbol) % 2 ? -1.4 : 1.8;
  const change = trend + chance(`${symbol} ${Math.floor(now / 1000)}`) - 0.5;
  return { symbol, asset_price: close * (1 + change / 100), price_change: change };
}
