/*
 * Answers what the app asks about coins in general: live prices, quotes, the mood of the market,
 * search and the watchlist. The feeds pair a function that computes the present figures with
 * `changes`, which also gets the `ended` of the request. The operations answer once, and those for
 * the watchlist read or replace the symbols kept for the signed-in account. All figures come from
 * the same list of coins, so a symbol outside that list gets no price.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { live, row, strong } from '../../parts';
import { type Area, type Caller, signedIn } from '../../server/area';
import { changes } from '../../world/feed';
import { type Coin, coins, priceOf, rateAt } from '../../world/market';
import { watched, watchlistOf } from '../../world/watchlist';
import { graphOf } from './charts';
import { coinRow } from './coinRows';
import { LARGE } from './livePrices';
import { watchlistPage } from './watchlist';

/**
 * Called without an argument it covers all coins, which lets `fetchAllCoinPrices` pass it on as it
 * is. `fetchCoinPrices` gives it a filtered list instead.
 */
const prices = (wanted = coins) => Object.fromEntries(wanted.map((coin) => [coin.symbol, priceOf(coin)]));

/**
 * Keys look like `BTCINR`. The rate is rounded to the decimals of the coin and turned back into a
 * number, so 1.50 is sent as 1.5.
 */
const futures = () =>
  Object.fromEntries(
    coins.map((coin) => [
      `${coin.symbol.toUpperCase()}INR`,
      { mark_price: Number(rateAt(coin).toFixed(coin.rateDecimals)) },
    ]),
  );

function quote(coin: Coin) {
  const { ltp_rate, sell_rate, change_day } = priceOf(coin);
  return { price: `₹${ltp_rate}`, sell: `₹${sell_rate}`, value: change_day };
}
const quotes = (symbols: readonly string[]) =>
  Object.fromEntries(
    coins.filter(({ symbol }) => symbols.includes(symbol)).map((coin) => [coin.symbol, quote(coin)]),
  );

function mood() {
  // A coin that has not moved counts as falling, since only a change above zero is rising. With 4
  // of 10 coins rising, the answer is 4, 6 and a share of 40.
  const rising = coins.filter((coin) => priceOf(coin).change_day > 0).length;
  return { rising, falling: coins.length - rising, share: (100 * rising) / coins.length };
}

const rows = (symbols: readonly string[], { origin }: Caller) =>
  watched(symbols).map((coin) => coinRow(coin, origin, 'watchList'));

function toggle(
  { symbol = '', isDisabled = false }: { symbol?: string; isDisabled?: boolean },
  caller: Caller,
) {
  const list = watchlistOf(signedIn(caller));
  // The symbol is removed first in both cases, so adding it again cannot make a duplicate but
  // moves it to the front. From eth, btc, a toggle of btc gives btc, eth; with `isDisabled` it
  // leaves eth.
  const others = list.symbols.filter((other) => other !== symbol);
  list.symbols = isDisabled ? others : [symbol, ...others];
  return { success: true, msg: '', data: { watchlist: list.symbols, updatedWatchlist: {} } };
}

/** Coins, their prices, and the user's watchlist. */
export const market: Area = {
  operations: {
    // This takes the symbols from the request and needs no signed-in user, unlike `getWatchlist`
    // below, which reads those kept for the account.
    fetchCoinData: ({ params = {} }: { params?: { coinSymbols?: readonly string[] } }, caller) =>
      rows(params.coinSymbols ?? [], caller),
    getWatchlist: (_, caller) => {
      const { symbols } = watchlistOf(signedIn(caller));
      return { symbolArray: symbols, data: rows(symbols, caller) };
    },
    toggleWatchlist: toggle,
    toggleWatchlistV2: toggle,
    getGraphData: graphOf,
    getFollowedCoins: () => ({ updateStateParams: { prices_symbols: LARGE } }),
    searchCoins: async ({ params: { searchInput = '' } = {} }: { params?: { searchInput?: string } }) => {
      // The answer waits 200 milliseconds, so the app has time to show that it is searching.
      await sleep(200);
      const word = searchInput.toLowerCase();
      // Fewer than three letters find nothing: "bi" gives no hits, while "bit" matches anywhere in
      // a name, whatever its case. At most five hits are sent, each with a price that is bound to
      // the live data by its path.
      const hits = word.length < 3 ? [] : coins.filter(({ name }) => name.toLowerCase().includes(word));
      return {
        isEmpty: !hits.length,
        data: hits
          .slice(0, 5)
          .map(({ symbol, name }) => row(strong(name), live(`allCoins.${symbol}.buy_rate`, { prefix: '₹' }))),
      };
    },
  },
  feeds: {
    fetchMarketMood: (_, __, ended) => changes(mood, ended),
    // The symbols are nested in `params` here, but stand at the top level in `fetchCoinPrices`.
    // Each feed has to read the shape it is sent.
    fetchQuotes: ({ params = {} }: { params?: { assetSymbols?: readonly string[] } }, _, ended) =>
      changes(() => quotes(params.assetSymbols ?? []), ended),
    fetchAllCoinPrices: (_, __, ended) => changes(prices, ended),
    fetchBoostFuturesPrices: (_, __, ended) => changes(futures, ended),
    fetchCoinPrices: ({ coinSymbols = [] }: { coinSymbols?: readonly string[] }, _, ended) =>
      changes(() => prices(coins.filter(({ symbol }) => coinSymbols.includes(symbol))), ended),
  },
  documents: {
    // every pair must be listed: a coin without an active offer cannot be traded
    'rates/fixed_rate_offers': () =>
      Object.fromEntries(
        coins.flatMap(({ symbol, isSuspended }) => [
          [`inr_${symbol}`, { isActive: !isSuspended }],
          [`${symbol}_inr`, { isActive: !isSuspended }],
        ]),
      ),
  },
  pages: { WATCHLIST: watchlistPage },
};
