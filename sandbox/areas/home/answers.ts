import { pictureAt } from '../../parts';
import { type Area, type Caller, signedIn } from '../../server/area';
import { changes } from '../../world/feed';
import { usPriceOf, usStocks } from '../../world/usStocks';
import { watched, watchlistOf } from '../../world/watchlist';
import { coinRow } from '../market/coinRows';
import { home, homeHeader, popularCoins } from './pages';
import { homeStory, STORIES } from './story';
import { watchlistPage } from './watchlist';

const rows = (symbols: readonly string[], { origin }: Caller) =>
  watched(symbols).map((coin) => coinRow(coin, origin, 'watchList'));

function toggle(
  { symbol = '', isDisabled = false }: { symbol?: string; isDisabled?: boolean },
  caller: Caller,
) {
  const list = watchlistOf(signedIn(caller));
  const others = list.symbols.filter((other) => other !== symbol);
  list.symbols = isDisabled ? others : [symbol, ...others];
  return { success: true, msg: '', data: { watchlist: list.symbols, updatedWatchlist: {} } };
}

type Stocks = readonly string[];
const listed = (symbols: Stocks) => usStocks.filter(({ symbol }) => symbols.includes(symbol));

/** The first page after the sign-in, and the lists of coins on it. */
export const homePage: Area = {
  operations: {
    getHeaderLayout: (_, caller) => ({ headerPageLayout: { components: homeHeader(caller) } }),
    getHomeStoryBanners: (_, { origin }) => STORIES.map((_, i) => pictureAt(origin, `story_${i + 1}`)),
    getCryptoBytesLayoutV2: () => ({
      byteLayout: [],
      coinSymbols: [],
      items: [],
      hasData: false,
      config: {},
    }),
    getPopularCoins: (_, { origin }) => popularCoins(origin),
    fetchCoinData: ({ params = {} }: { params?: { coinSymbols?: readonly string[] } }, caller) =>
      rows(params.coinSymbols ?? [], caller),
    getWatchlist: (_, caller) => {
      const { symbols } = watchlistOf(signedIn(caller));
      return { symbolArray: symbols, data: rows(symbols, caller) };
    },
    toggleWatchlist: toggle,
    toggleWatchlistV2: toggle,
    getUsStocks: ({ params = {} }: { params?: { usStockSymbols?: Stocks } }) =>
      listed(params.usStockSymbols ?? []).map(({ symbol, name }) => ({
        type: 'assetCardLite',
        attributes: { coinSymbol: symbol, coinName: name, currency: '$' },
      })),
    fetchUsStockPriceData: ({ usStockSymbols = [] }: { usStockSymbols?: Stocks }) =>
      listed(usStockSymbols).map((stock) => usPriceOf(stock)),
  },
  feeds: {
    fetchUSStockPrices: async function* ({ coinSymbols = [] }: { coinSymbols?: Stocks }, _, ended) {
      const prices = () =>
        Object.fromEntries(listed(coinSymbols).map((stock) => [stock.symbol, usPriceOf(stock)]));
      for await (const news of changes(prices, ended)) yield Object.values(news);
    },
  },
  pages: { 'getMainHomeLayoutV5 Home': home, HOME_STORY: homeStory, WATCHLIST: watchlistPage },
};
