import type { TypedNode } from '@/core/layout';
import { box, fed, node, note, text } from '@/core/nodes';
import { choice, live, pills, placeholder, row, section, strong, tile } from '../../parts';
import { coinBySymbol } from '../../world/market';

export const LARGE = ['btc', 'eth', 'sol'];
const MOVERS = ['doge', 'shib', 'avax'];
const nameOf = (symbol: string) => coinBySymbol.get(symbol)?.name ?? symbol;

/** A choice of coins, with the live price and change of the chosen one. */
const COIN = 'prices_coin_main';
const followed = {
  query: 'getFollowedCoins',
  subscriptionQuery: 'fetchQuotes',
  subscriptionParams: { identifiers: { stateKey: 'prices_followed', assetSymbols: 'prices_symbols' } },
  stateKey: 'prices_followed',
  symbol: COIN,
};
const coin = tile(
  pills(...LARGE.map((symbol) => choice(COIN, symbol, nameOf(symbol)))),
  row(
    fed(
      'attachDynamicSubscriptionV3_main',
      text('…', { variant: 'header3', weight: 700, attributesOnly: true }),
      { ...followed, mapper: { text: 'price' } },
    ),
    fed(
      'attachDynamicSubscription_main',
      node('realtimeText', {
        value: 0,
        isMarketPrice: true,
        variant: 'title3',
        weight: 700,
        attributesOnly: true,
      }),
      { ...followed, query: undefined, mapper: { value: 'value' } },
    ),
  ),
  row(
    note('You can sell for'),
    fed('readState_main', strong('…'), {
      listenToStateIdentifier: 'prices_followed',
      symbolIdentifier: COIN,
      attributeToUpdate: { text: 'sell' },
    }),
  ),
);

const movers = fed(
  'realtimeGeneric_main',
  box(
    {
      flexDirection: 'row',
      justifyContent: 'space-between',
      subscriptionParams: { identifiers: { assetSymbols: MOVERS } },
    },
    ...MOVERS.map((id) =>
      node('realtimeText', {
        id,
        value: 0,
        prefix: `${id.toUpperCase()} `,
        isMarketPrice: true,
        variant: 'label2',
        weight: 700,
      }),
    ),
  ),
  { subscriptionQuery: 'fetchQuotes' },
);

const market = tile(
  row(
    live('prices_mood.rising', { suffix: ' coins are up' }),
    live('prices_mood.falling', { suffix: ' fall' }),
  ),
  fed(
    'updateAttributes_main',
    node('progressBar', { progressPercentage: 50, color: 'green', backgroundColor: 'error', height: 4 }),
    { mapper: { progressPercentage: 'prices_mood.share' } },
  ),
  movers,
  row(
    fed('storeSubscriptionData_main', note('One dollar in crypto (USDT)'), {
      subscriptionQuery: 'fetchMarketMood',
      stateIdentifier: 'prices_mood',
    }),
    fed(
      'realtimeGeneric_main_copy',
      live('prices_rates.usdt.price', {
        subscriptionParams: { identifiers: { assetSymbols: ['usdt'] }, updateStateValue: 'prices_rates' },
      }),
      { subscriptionQuery: 'fetchQuotes' },
    ),
  ),
);

const SEARCH = 'prices_search_textInput_main';
const field = fed('form_textInput_main', {
  ...node('input', {
    placeholder: 'Search all coins',
    actions: { onChange: { name: 'onInputChange', params: { stateIdentifier: SEARCH } } },
  }),
  stateIdentifier: SEARCH,
});
const found = fed(
  'search_hook_main',
  node('flatListComponentWrapper', { itemsToRender: [], flatListProps: { scrollEnabled: false } }),
  {
    query: 'searchCoins',
    inputStateKey: SEARCH,
    isSearchInput: true,
    searchListUpdatekey: 'itemsToRender',
    initialEmptyStateJSON: note('Type three letters or more, e.g. "bit".'),
    emptyStateJSON: note('No results'),
    componentLoadingStateJSON: placeholder(32),
  },
);

export const livePrices: readonly TypedNode[] = [
  section('Live price', coin),
  section('Market', market),
  section('Find a coin', field, found),
];

export const livePricesState = { [COIN]: 'btc', [SEARCH]: { value: '', error: '' } };
