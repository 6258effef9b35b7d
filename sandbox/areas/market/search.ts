import type { TypedNode } from '@/core/layout';
import { node } from '@/core/nodes';
import { keyed, link, open, section, tile } from '../../parts';
import { type Area, type Caller, signedIn } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { funds } from '../../world/funds';
import { announced, coinLogo, coins, type Listing, priceOf } from '../../world/market';
import { shares } from '../../world/shares';
import { usStocks } from '../../world/usStocks';
import { fundRow } from '../funds/fundRows';
import { fundsOf } from '../funds/home';
import { companyLogo } from '../stocks/logo';
import { SHARE_PAGE } from '../stocks/share';

interface Found {
  assetType: string;
  assetName: string;
  assetSymbol: string;
  iconUrl?: string;
}
const coinFound = (coin: Listing, origin: string): Found => ({
  assetType: 'crypto',
  assetName: coin.name,
  assetSymbol: coin.symbol,
  iconUrl: coinLogo(coin, origin),
});

interface Selection {
  assetTypes?: readonly string[];
  userInput?: string;
  forPriceAlert?: boolean;
  isUSStockEnabled?: boolean;
  isMutualFundsEnabled?: boolean;
  /** The asset class from which the search was opened. */
  assetType?: string;
}

/** Names that begin with the word rank first, and symbols before names. */
function rank({ assetSymbol, assetName }: Found, word: string): number {
  const names = [assetSymbol, assetName].map((name) => name.toLowerCase());
  const first = names.findIndex((name) => name.startsWith(word));
  return first >= 0 ? first : names.some((name) => name.includes(word)) ? 2 : 3;
}

function found({ assetTypes = ['crypto'], userInput = '', forPriceAlert }: Selection, { origin }: Caller) {
  const word = userInput.trim().toLowerCase();
  if (!word) return [];
  // an alert needs a price, so coins without one are left out
  const listed = forPriceAlert ? coins : [...coins, ...announced];
  const all: Found[] = [
    ...(assetTypes.includes('crypto') ? listed.map((coin) => coinFound(coin, origin)) : []),
    ...(assetTypes.includes('us_stocks') ? usStocks : []).map(({ symbol, name }) => ({
      assetType: 'us_stocks',
      assetName: name,
      assetSymbol: symbol,
      iconUrl: coinLogo({ symbol, name, picture: symbol.replace('.', '') }, origin),
    })),
  ];
  return all
    .map((asset) => ({ asset, place: rank(asset, word) }))
    .filter(({ place }) => place < 3)
    .sort((a, b) => a.place - b.place)
    .slice(0, 30)
    .map(({ asset }) => ({ ...asset, navigateTo: forPriceAlert ? 'CREATE_PRICE_ALERT' : 'ASSET' }));
}

function foundFunds({ assetTypes = [], userInput = '', forPriceAlert }: Selection, { origin }: Caller) {
  const word = userInput.trim().toLowerCase();
  if (!word || forPriceAlert || !assetTypes.includes('mutual_funds')) return [];
  // a search for "gold" must not find the fund house Marigold
  return funds
    .filter(({ name, subCategory }) => ` ${name} ${subCategory}`.toLowerCase().includes(` ${word}`))
    .map((fund) => fundRow(fund, origin));
}

/** Indian shares, as rows that open their own pages. */
function foundShares({ assetTypes = [], userInput = '', forPriceAlert }: Selection, { origin }: Caller) {
  const word = userInput.trim().toLowerCase();
  if (!word || forPriceAlert || !assetTypes.includes('indian_stocks')) return [];
  return shares
    .filter(({ symbol, name }) => rank({ assetType: '', assetSymbol: symbol, assetName: name }, word) < 3)
    .map(({ symbol, name }) =>
      keyed(
        symbol,
        node('assetCardLite', {
          coinSymbol: symbol,
          coinName: name,
          coinIcon: companyLogo(symbol, origin),
          actions: { onClick: open('DYNAMIC', { pageName: SHARE_PAGE, symbol }) },
        }),
      ),
    );
}

const MOST_RECENT = 4;
const recentOf = perAccount<{ found: readonly Found[] }>(() => ({ found: [] }));

function remember(
  { assetType, assetName, assetSymbol, assetUrl }: Found & { assetUrl?: string },
  caller: Caller,
) {
  const recent = recentOf(signedIn(caller));
  const others = recent.found.filter((other) => other.assetSymbol !== assetSymbol);
  const newest = { assetType, assetName, assetSymbol, iconUrl: assetUrl };
  recent.found = [newest, ...others].slice(0, MOST_RECENT);
  return { success: true };
}

const listed = ({ assetType, assetName, assetSymbol, iconUrl }: Found) => ({
  asset_type: assetType,
  asset_name: assetName,
  asset_symbol: assetSymbol,
  icon_url: iconUrl,
});

const CATEGORIES = [
  { label: 'Crypto', value: ['crypto'], asset: 'CRYPTO' },
  { label: 'US stocks', value: ['us_stocks'], asset: 'USST' },
  { label: 'Indian stocks', value: ['indian_stocks'], asset: 'INDIAN_STOCKS' },
  { label: 'Funds', value: ['mutual_funds'], asset: 'MUTUAL_FUNDS' },
];
function categoriesFor({ isUSStockEnabled, isMutualFundsEnabled }: Selection) {
  const open = {
    CRYPTO: true,
    USST: isUSStockEnabled,
    // whoever may invest in funds may buy these, too
    INDIAN_STOCKS: isMutualFundsEnabled,
    MUTUAL_FUNDS: isMutualFundsEnabled,
  };
  const own = CATEGORIES.filter(({ asset }) => open[asset as keyof typeof open]);
  return own.length > 1
    ? [{ label: 'All', value: own.flatMap(({ value }) => value), asset: 'CRYPTO' }, ...own]
    : own;
}

// the search draws them itself: there is no widget of that type
const categoryTabs = (params: Selection) =>
  ({ type: 'customTabBars', attributes: { tabs: categoriesFor(params) } }) as object as TypedNode;

const searchPage = ({ params = {} }: { params?: Selection & { page?: string } }): readonly TypedNode[] => {
  const shown = categoriesFor(params);
  const first = Math.max(
    0,
    shown.findIndex(({ asset }) => asset === 'MUTUAL_FUNDS' && asset === params.assetType),
  );
  return [
    node('search', {
      propsData: {
        assetTypes: shown[first]?.value,
        activeTabIndex: first,
        assets: shown.map(({ asset }) => asset),
        placeholderValue: shown.map(({ asset }) => {
          if (params.forPriceAlert) return 'Which coin?';
          return asset === 'MUTUAL_FUNDS' ? 'Fund name or category' : 'Name or symbol';
        }),
        emptyString: 'No results',
        lessCharStr: 'Type two letters or more',
        forPriceAlert: params.forPriceAlert,
        page: params.page,
      },
    }),
  ];
};

const event = (name: string) => ({ name });

/** The trending coins: those whose prices move most. */
const trending = (origin: string) =>
  [...coins.slice(0, 40)]
    .sort((a, b) => Math.abs(priceOf(b).change_day) - Math.abs(priceOf(a).change_day))
    .slice(0, 8)
    .map((coin) => listed(coinFound(coin, origin)));

function offer({ params = {} }: { params?: Selection }, caller: Caller) {
  const types = params.assetTypes ?? ['crypto'];
  const recent = recentOf(signedIn(caller)).found.filter(({ assetType }) => types.includes(assetType));
  const components: TypedNode[] = [
    categoryTabs(params),
    node('recentSearch', {
      title: 'Recent searches',
      listData: recent.map(listed),
      logServiceEvent: { handleNavigation: event('Recent Search Clicked') },
    }),
    ...(types.includes('crypto')
      ? [
          node('trendingAssets', {
            title: 'Popular searches',
            listData: trending(caller.origin),
            logServiceEvent: event('Trending Asset Clicked'),
          }),
          node('marginView', { margin: 'xl' }),
          tile(link('notification', 'Your price alerts', open('PRICE_ALERT_LISTING'))),
        ]
      : []),
    ...(String(types) === 'mutual_funds'
      ? [section('Top rated', ...fundsOf('best').map((fund) => fundRow(fund, caller.origin)))]
      : []),
  ];
  return {
    components,
    logServiceEvent: {
      searchOpened: event('Search Opened'),
      searchValue: event('Search Typed'),
      searchResult: event('Search Answered'),
      searchFilterTabClicked: event('Search Category Clicked'),
      assetCardClicked: event('Search Result Clicked'),
      cancelClicked: event('Search Cancelled'),
    },
  };
}

/** Finds assets by name or symbol, and remembers what a user has found. */
export const search: Area = {
  operations: {
    getSearchedAssetsV2: (
      { params = {}, limit = 40, offset = 0 }: { params?: Selection; limit?: number; offset?: number },
      caller,
    ) => ({
      assetTypes: params.assetTypes,
      result: [...found(params, caller), ...foundShares(params, caller), ...foundFunds(params, caller)],
      // a user who picks a coin for an alert gets the whole list
      allCryptoData:
        params.forPriceAlert && !params.userInput
          ? coins.slice(offset, offset + limit).map((coin, i) => ({
              name: coin.name,
              symbol: coin.symbol,
              logo: coinLogo(coin, caller.origin),
              index: offset + i,
            }))
          : [],
    }),
    updateRecentSearch: ({ params }: { params?: Found }, caller) =>
      params ? remember(params, caller) : { success: false },
  },
  pages: { getSearchDataLayout: searchPage, getSearchLayout: offer },
};
