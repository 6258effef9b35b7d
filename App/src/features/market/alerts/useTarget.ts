import { useStore } from '@/data/store/useStore';
import { type AlertCoin, priceOf, targetAt } from './target';

/** A price as the user has typed it, or so many percent above the price of now. */
export type Target = string | number;

/** The price of now, and that of the alert, which follows it until the user has typed one. */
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
