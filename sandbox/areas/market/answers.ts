import type { Area } from '../../server/area';
import { changes } from '../../world/feed';
import { coins, priceOf, rateAt } from '../../world/market';

const prices = (wanted = coins) => Object.fromEntries(wanted.map((coin) => [coin.symbol, priceOf(coin)]));

const futures = () =>
  Object.fromEntries(
    coins.map((coin) => [
      `${coin.symbol.toUpperCase()}INR`,
      { mark_price: Number(rateAt(coin).toFixed(coin.rateDecimals)) },
    ]),
  );

export const market: Area = {
  feeds: {
    fetchAllCoinPrices: (_, __, ended) => changes(prices, ended),
    fetchBoostFuturesPrices: (_, __, ended) => changes(futures, ended),
    fetchCoinPrices: ({ coinSymbols = [] }: { coinSymbols?: readonly string[] }, _, ended) =>
      changes(() => prices(coins.filter(({ symbol }) => coinSymbols.includes(symbol))), ended),
  },
  documents: {
    // every pair must be listed: a coin without an active offer cannot be traded
    'rates/fixed_rate_offers': () =>
      Object.fromEntries(
        coins.flatMap(({ symbol }) => [
          [`inr_${symbol}`, { isActive: true }],
          [`${symbol}_inr`, { isActive: true }],
        ]),
      ),
  },
};
