import { box, node, text } from '@/core/nodes';
import { headerRow, open } from '../../parts';
import { type Area, type Caller, signedIn } from '../../server/area';
import { SECTORS } from '../../world/coins';
import { announced, type Coin, coins, marketCap, marketChange, priceOf, rateAt } from '../../world/market';
import { watched, watchlistOf } from '../../world/watchlist';
import { assetHome, explore } from './assetHome';
import { categories, query } from './categories';
import { coinRow } from './coinRows';

const change = (coin: Coin) => priceOf(coin).change_day;
/** The orders in which the market can be sorted: the highest figure comes first. */
const ORDERS: Readonly<Record<string, (coin: Coin) => number>> = {
  marketcap: marketCap,
  phtl: rateAt,
  pchtl: change,
  pclth: (coin) => -change(coin),
};
const sortedBy = (key = 'marketcap', list = coins) => {
  const figure = ORDERS[key] ?? marketCap;
  return list.toSorted((a, b) => figure(b) - figure(a));
};

const CATEGORIES: Readonly<Record<string, (sortKey?: string) => readonly Coin[]>> = {
  gainers: (key = 'pchtl') => sortedBy(key).filter((coin) => change(coin) >= 0),
  losers: (key = 'pclth') => sortedBy(key).filter((coin) => change(coin) < 0),
  all: sortedBy,
  ...Object.fromEntries(
    Object.entries(SECTORS).map(([name, symbols]) => [
      name.toLowerCase(),
      (key?: string) => sortedBy(key, watched(symbols.split(' '))),
    ]),
  ),
};

interface Selection {
  params?: { category?: string; sortKey?: string };
  limit?: number;
  /** The number of the page, from 1 on. */
  offset?: number;
}

/** The coins of a category, all of them or a page. */
function rows({ params = {}, limit, offset = 1 }: Selection, caller: Caller) {
  const { category = 'all', sortKey } = params;
  const list =
    category === 'watchlist'
      ? watched(watchlistOf(signedIn(caller)).symbols)
      : (CATEGORIES[category]?.(sortKey) ?? []);
  const all = category === 'all' ? [...list, ...announced] : list;
  const page = limit ? all.slice(limit * (offset - 1), limit * offset) : all;
  return page.map((coin) => coinRow(coin, caller.origin, category));
}

const search = node('icon', {
  name: 'search_white',
  isPadding: true,
  accessibilityLabel: 'Search',
  actions: { onClick: open('ASSETSEARCH', { assetType: 'CRYPTO' }) },
});
const title = headerRow(
  box({ flex: 1 }, text('Market', { variant: 'title1', weight: 700, renderAs: 'h1' })),
  search,
);

/** The market as a tab of the app. */
export const lists: Area = {
  operations: {
    getMarketCategories: () => categories,
    getMarketRows: rows,
    marketStatusData: () => ({ data: { overall_market: marketChange() } }),
  },
  pages: {
    getAssetClassHomeLayout: assetHome,
    getHomeLayoutV2: explore,
    getMarketLayout: {
      components: [title, node('tabLayout', { queryParams: query })],
      logServiceEvent: {
        marketPageLoad: { screen_name: 'Market Screen', event_name: 'Loaded Successfully' },
      },
    },
  },
};
