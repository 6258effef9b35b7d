import { add, compare, multiply, roundAmount } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';

/** A coin as the backend describes it for an alert. */
export interface AlertCoin {
  name: string;
  symbol: string;
  logo?: string;
  buy_rate?: string | number;
  coin_rate_precision?: number;
}
interface LivePrice {
  buy_rate?: unknown;
  ltp_rate?: unknown;
  is_ltp_enabled?: unknown;
}

/** The coin's current price: the live one, else the one from the backend. Undefined when neither is known. */
export function priceOf(coin: AlertCoin | undefined, live: LivePrice = {}): unknown {
  const newest = live.is_ltp_enabled ? live.ltp_rate : live.buy_rate;
  return [newest, coin?.buy_rate].find((price) => parseAmount(price) !== undefined);
}

/** The price that is this percentage above the given one, or below it when negative. */
export const targetAt = (price: unknown, percent: number, precision: number) =>
  price === undefined ? '' : roundAmount(multiply(price, add(1, multiply(percent, 0.01))), precision);

/** The message that tells the user what is wrong with the price of an alert. Undefined when it is fine. */
export function complaintAbout(type: string, target: string, price: unknown): string | undefined {
  if (compare(target, 0) <= 0) return 'Price value should be higher than 0';
  if (price === undefined) return undefined;
  const isDrop = type.toUpperCase() === 'DROP';
  if (isDrop && compare(target, price) >= 0) return 'Price value should be lesser than current value';
  if (!isDrop && compare(target, price) <= 0) return 'Price value should be higher than current value';
  return undefined;
}
