import { changeOf } from './history';
import { DAY, rateAt } from './market';

export interface UsStock {
  symbol: string;
  name: string;
  /** Price in dollars when the sandbox starts. */
  opening: number;
  /** What the company lives on. */
  business: string;
  /** Orders wait: its exchange does not open today. */
  isClosed?: true;
}

export const usStocks: readonly UsStock[] = [
  { symbol: 'AAPL', name: 'Apple', opening: 227.4, business: 'Phones, computers, services' },
  { symbol: 'MSFT', name: 'Microsoft', opening: 431.2, business: 'Software, data centres' },
  { symbol: 'NVDA', name: 'NVIDIA', opening: 134.8, business: 'Chips' },
  { symbol: 'BRK.B', name: 'Berkshire Hathaway', opening: 463.1, business: 'Insurance, railways' },
  { symbol: 'AMZN', name: 'Amazon', opening: 201.5, business: 'Online shopping, data centres' },
  { symbol: 'TSLA', name: 'Tesla', opening: 248.6, business: 'Cars, batteries' },
  { symbol: 'KO', name: 'Coca-Cola', opening: 69.8, business: 'Drinks' },
  { symbol: 'NKE', name: 'Nike', opening: 79.1, business: 'Shoes, clothes', isClosed: true },
];

/** What a dollar costs in all portfolios. */
export const RUPEES_PER_DOLLAR = 85;

/** The price of a share at any moment, past ones included, in dollars. */
export const usPriceAt = ({ symbol, opening, isClosed }: UsStock, moment = Date.now()): number =>
  Number(rateAt({ symbol, opening, swing: 0.012, isSuspended: !!isClosed }, moment).toFixed(2));

/** The current price, and its change since yesterday in percent, as the price service sends them. */
export function usPriceOf(stock: UsStock, now = Date.now()) {
  const prices = [usPriceAt(stock, now - DAY), usPriceAt(stock, now)];
  return { symbol: stock.symbol, asset_price: prices[1]!, price_change: changeOf(prices) };
}
