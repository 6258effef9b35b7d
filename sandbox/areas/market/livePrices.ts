import type { Page } from '@/core/layout';
import { box, fed, note, text } from '@/core/nodes';
import { chosenBy, live, pill, row, section, strong, tile } from '../../parts';
import { coinBySymbol, coins } from '../../world/market';

export const LARGE = ['btc', 'eth', 'sol'];
const SMALL = ['xrp', 'doge', 'trx'];
const MOVERS = ['doge', 'shib', 'avax'];
const nameOf = (symbol: string) => coinBySymbol.get(symbol)?.name ?? symbol;

/** One coin at a time, whose price and change follow the choice. */
const COIN = 'prices_coin_main';
const followed = {
  query: 'getFollowedCoins',
  subscriptionQuery: 'fetchQuotes',
  subscriptionParams: { identifiers: { stateKey: 'prices_followed', assetSymbols: 'prices_symbols' } },
  stateKey: 'prices_followed',
  symbol: COIN,
};
const coin = tile(
  box(
    { flexDirection: 'row', gap: 8 },
    ...LARGE.map((symbol) =>
      chosenBy(COIN, symbol, {
        ...pill(nameOf(symbol), { name: 'updateComponentState', identifiers: { [COIN]: symbol } }),
      }),
    ),
  ),
  row(
    fed(
      'attachDynamicSubscriptionV3_main',
      text('…', { variant: 'header3', weight: 700, attributesOnly: true }),
      { ...followed, mapper: { text: 'price' } },
    ),
    fed(
      'attachDynamicSubscription_main',
      {
        type: 'realtimeText',
        attributes: { value: 0, isMarketPrice: true, variant: 'title3', weight: 700, attributesOnly: true },
      },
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

const listed = (symbol: string): Page =>
  row(
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 12, flex: 1 },
      { type: 'coinIcon', attributes: { name: symbol, alt: nameOf(symbol), size: 'md' } },
      strong(nameOf(symbol)),
    ),
    box(
      { alignItems: 'flex-end' },
      live(`prices_list.${symbol}.price`),
      live(`prices_list.${symbol}.value`, { isMarketPrice: true, variant: 'label2' }),
    ),
  );

/** Only the list that is open follows its prices. */
const TAB = 'currentDynamicTab';
const tab = (name: string, symbols: readonly string[]): Page =>
  fed('math_expression_main', {
    type: 'fragment',
    uid: name,
    attributes: {
      operation: 'equal',
      identifiers: { value: TAB, compareToValue: name },
      success: { isHide: false },
      failure: { isHide: true },
    },
    subComponents: [
      fed('attachDynamicSubscriptionV2_main', tile(...symbols.map(listed)), {
        subscriptionQuery: 'fetchQuotes',
        tabName: name,
        subscriptionParams: {
          identifiers: { stateKey: 'prices_list', assetSymbols: symbols, debounceThrottling: 500 },
        },
      }),
    ],
  });
const tabs = box(
  { flexDirection: 'row', gap: 8 },
  ...['Large coins', 'Small coins'].map((name) =>
    chosenBy(TAB, name, pill(name, { name: 'updateComponentState', identifiers: { [TAB]: name } })),
  ),
);

const movers = fed(
  'realtimeGeneric_main',
  {
    ...box(
      {
        flexDirection: 'row',
        justifyContent: 'space-between',
        subscriptionParams: { identifiers: { assetSymbols: MOVERS } },
      },
      ...MOVERS.map(
        (id): Page => ({
          type: 'realtimeText',
          uid: id,
          attributes: {
            id,
            value: 0,
            prefix: `${id.toUpperCase()} `,
            isMarketPrice: true,
            variant: 'label2',
            weight: 700,
          },
        }),
      ),
    ),
  },
  { subscriptionQuery: 'fetchQuotes' },
);

const market = tile(
  row(
    live('prices_mood.rising', { suffix: ' coins rise' }),
    live('prices_mood.falling', { suffix: ' fall' }),
  ),
  fed(
    'updateAttributes_main',
    {
      type: 'progressBar',
      attributes: { progressPercentage: 50, color: 'green', backgroundColor: 'error', height: 4 },
    },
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
      {
        ...live('prices_rates.usdt.price'),
        attributes: {
          ...live('prices_rates.usdt.price').attributes,
          subscriptionParams: { identifiers: { assetSymbols: ['usdt'] }, updateStateValue: 'prices_rates' },
        },
      },
      { subscriptionQuery: 'fetchQuotes' },
    ),
  ),
);

const SEARCH = 'prices_search_textInput_main';
const field = fed('form_textInput_main', {
  type: 'input',
  uid: 'search',
  stateIdentifier: SEARCH,
  attributes: {
    placeholder: `Search ${coins.length} coins`,
    actions: { onChange: { name: 'onInputChange', params: { stateIdentifier: SEARCH } } },
  },
});
const found = fed(
  'search_hook_main',
  {
    type: 'flatListComponentWrapper',
    uid: 'found',
    attributes: { itemsToRender: [], flatListProps: { scrollEnabled: false } },
  },
  {
    query: 'searchCoins',
    inputStateKey: SEARCH,
    isSearchInput: true,
    searchListUpdatekey: 'itemsToRender',
    initialEmptyStateJSON: note('Three letters are enough, such as "bit".'),
    emptyStateJSON: note('There is no coin of that name here.'),
    componentLoadingStateJSON: { type: 'shimmer', attributes: { style: { height: 32, borderRadius: 8 } } },
  },
);

export const livePrices: readonly Page[] = [
  section('Live price', coin),
  section('Market', tabs, tab('Large coins', LARGE), tab('Small coins', SMALL), market),
  section('Find a coin', field, found),
];

export const livePricesState = { [COIN]: 'btc', [TAB]: 'Large coins', [SEARCH]: { value: '', error: '' } };
