import { useStore } from '@/data/store/useStore';
import { type AlertCoin, priceOf, targetAt } from './target';

/**
 * The price of an alert: a text is a price that the user has typed, a number is a distance from the current price in
 * percent.
 */
export type Target = string | number;

/** The coin's current price, and the price of the alert, which follows it until the user types one. */
export function useTarget(coin: AlertCoin | undefined, target: Target) {
  const precision = coin?.coin_rate_precision ?? 2;
  return useStore((_, entry) => {
    const live = coin && entry(`allCoins.${coin.symbol.toLowerCase()}`);
    const price = priceOf(coin, live as object | undefined);
    return {
      price,
      precision,
      text: typeof target === 'string' ? target : targetAt(price, target, precision),
    };
  });
}
