/*
 * Builds a page about one coin, together with the answers that fill two of its parts later.
 * `enginePage` sends the frame with prices, tabs, a help sheet and deliberately broken nodes. The
 * nodes `performance` and `holding` carry only the name of a query and a placeholder, and
 * `coinPerformance` and `coinHolding` produce their content on request. State entries tie the rest
 * together: the chosen period, the open sheet and the amount are each written by one node and read
 * by another.
 */
import type { NodeAttributes, TypedNode } from '@/core/layout';
import { box, fed, node, note, text } from '@/core/nodes';
import { own } from '@/core/records';
import {
  choice,
  initialState,
  line,
  live,
  placeholder,
  row,
  section,
  set,
  sheet,
  strong,
  tile,
  withFooter,
} from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { figuresOf } from '../../world/history';
import { priceOf, rateAt, rupees } from '../../world/market';
import { quantity } from '../../world/orders';
import { walletOf } from '../../world/wallet';
import { bitcoin, calculator, checkOrder, coinPage } from '../trading/pages';

/**
 * The icon beside the price sets this entry to true, and the sheet is built with the same name. It
 * starts as false in `enginePage`.
 */
const SHEET = 'engine_sheet_main';
/**
 * A path in the live prices, used for the large price and for the limits of a period, so that both
 * follow the same number.
 */
const PRICE = 'allCoins.btc.buy_rate';

/**
 * A function and not a constant, because the starting price has to be read anew for each page.
 * Live values then replace it.
 */
const price = () =>
  box(
    { gap: 4, mb: 'lg' },
    row(
      note('Price'),
      node('icon', {
        name: 'info_grey',
        size: 'xs',
        isPadding: true,
        accessibilityLabel: 'How the price is made',
        actions: { onClick: set({ [SHEET]: true }) },
      }),
    ),
    live(PRICE, { value: priceOf(bitcoin).buy_rate, prefix: '₹', variant: 'header2' }),
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 8 },
      live('allCoins.btc.change_day', {
        value: priceOf(bitcoin).change_day,
        isMarketPrice: true,
        variant: 'body',
      }),
      note('in the last 24 hours'),
    ),
  );

/**
 * The keys are labels, tab names and the order of the tabs at once, and the values are the periods
 * that `figuresOf` takes. Renaming a key changes what is sent as `tabName`.
 */
const PERIODS = { Day: '1day', Week: '1week', Month: '1month', Year: '1year' } as const;

const TABS = 'nestedSelectedTabData';
/**
 * Name and index are written together so that they can't disagree: `chosen('Week', 1)` selects the
 * second tab. The inner key 0 has to equal the `index` of the `performance` node and the 0 in the
 * path that the pills compare.
 */
const chosen = (name: string, i: number) => ({
  [TABS]: { 0: { selectedNestedName: name, selectedNestedIndex: i } },
});
const periods = Object.keys(PERIODS).map((name, i) =>
  choice(`${TABS}.0.selectedNestedName`, name, name, set(chosen(name, i))),
);

/**
 * The pills outside this node choose the tab, and the node fetches the matching content. Its
 * `nestedTabs` come from the same keys as the pills, so the positions agree.
 */
const performance = node('dynamicNestedTabBody', {
  index: 0,
  isFocused: true,
  tab: 'Performance',
  nestedTabs: Object.keys(PERIODS),
  dataFetchDetails: { query: 'getCoinPerformance', componentLoadingStateJSON: placeholder(132) },
});

/** The lowest or highest price of a period. It follows the live price as soon as that goes beyond it. */
const extreme = (rate: number, beyond: '<' | '>') =>
  fed('customExpression_main', strong(rupees(rate, 0)), {
    isExpression: true,
    isDeepStateCalc: true,
    expressionParams: ['price'],
    expressionCalcParams: [PRICE],
    expressions: { text: `parseFloat(price) ${beyond} ${rate} ? "₹" + price : "${rupees(rate, 0)}"` },
  });

/** Lowest, highest and latest price of a period. */
export function coinPerformance({ params = {} }: { params?: { tabName?: string } }): TypedNode {
  // "Week" becomes "1week". A missing or unknown name falls back to the day.
  const figures = figuresOf(bitcoin, own(PERIODS, params.tabName ?? '') ?? '1day');
  const { min_price: low, max_price: high, change } = figures;
  // The rate is a text with separators, and `Number('5,000')` would be NaN, so the commas go
  // first. The bar then shows where the price lies in the range: with a low of 90, a high of 110
  // and a last price of 95 it stands at 25 percent.
  const last = Number(priceOf(bitcoin).buy_rate.replaceAll(',', ''));
  return tile(
    row(note('Lowest'), note('Highest')),
    node('progressBar', {
      progressPercentage: (100 * (last - low)) / (high - low),
      color: 'neutral',
      height: 4,
    }),
    row(extreme(low, '<'), extreme(high, '>')),
    row(
      note('Change'),
      node('realtimeText', {
        value: change,
        isMarketPrice: true,
        variant: 'title3',
        weight: 700,
      }),
    ),
  );
}

/**
 * The time makes each request a new one: the app keeps the answers of nodes, and would show an old one after a reload.
 */
const holding = (): TypedNode => ({
  ...node('cardContainer', { loadingJSON: placeholder(124) }),
  dataFetchType: 'DYNAMIC',
  dataFetchDetails: { query: 'getCoinHolding', params: { symbol: 'btc', asOf: Date.now() } },
});

export function coinHolding(_: unknown, caller: Caller): readonly TypedNode[] {
  // A wallet without this coin has no entry, so both numbers become 0 and the tile still appears.
  // Holding 0.5 coins at a rate of 6,000,000 gives a current value of 3,000,000, while "Paid"
  // shows the stored sum and doesn't move with the rate.
  const { free = 0, invested = 0 } = walletOf(signedIn(caller)).coins.btc ?? {};
  return [
    tile(
      line('Bitcoin', quantity(bitcoin, free)),
      line('Paid', rupees(invested)),
      line('Current value', rupees(free * rateAt(bitcoin))),
    ),
  ];
}

/**
 * Scenes belong to routes by position, not by key: the second list is the content of "Fees". A new
 * tab needs an entry at the same place in both arrays.
 */
const tabs = node('tabComponent', {
  routes: [
    { key: 'about', title: 'About' },
    { key: 'fees', title: 'Fees' },
    { key: 'risks', title: 'Risks' },
  ],
  indicatorColor: 'blue01',
  mainStyle: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  renderSceneData: [
    [note('Bitcoin is money that no bank issues. Its supply ends at 21 million coins.', { mt: 'sm' })],
    [
      box(
        { gap: 12, mt: 'sm' },
        line('Buying and selling', '0.2%'),
        line('Holding your coins', 'Free'),
        line('TDS', '1% of what you sell'),
      ),
    ],
    [note('Its price can halve within weeks. Invest only what you can afford to lose.', { mt: 'sm' })],
  ],
});

/**
 * The fixed width keeps the cards equally wide, whatever the length of their words.
 */
const step = (title: string, words: string) =>
  box({ color: 'black02_blue10', radius: 'lg', p: 'sm', width: 200, gap: 4 }, strong(title), note(words));

const explanation = sheet(
  SHEET,
  'How the price is made',
  node(
    'bottomSheetCarousel',
    { spacing: '3B' },
    step('1. Compare', 'We look at the prices of several exchanges.'),
    step('2. Choose', 'You get the best of them.'),
    step('3. Hold', 'It is fixed when you place the order.'),
  ),
  box({ py: 'sm' }, node('textDivider', { text: 'or', textVariant: 'label2', textColor: 'grey01' })),
  note('Or set your own price with a limit order.'),
);

/**
 * Holds sixty times "a" and a final "!". The "!" rules out a match for `^(a+)+$`, yet a
 * backtracking matcher would first try the ways to split the letters into groups, 2 to the power
 * of 59 for all sixty. Shortening the text would take the point out of that node.
 */
const LONG = 'engine_long_main';
/**
 * Writes the node out by hand so that any string can serve as the hook's name, even `__proto__`.
 */
const computed = (hookIdentifier: string, attributes: NodeAttributes, dataFetchDetails?: object) => ({
  type: 'text',
  hookType: 'DYNAMIC',
  hookIdentifier,
  attributes,
  dataFetchDetails,
});

/** Broken nodes. They must leave nothing on the page, not even a gap. */
const hostile = [
  { type: 'constructor' },
  { type: 'notYetInvented', subComponents: [text('Children of an unknown widget')] },
  { type: 'text' },
  { type: 'image', attributes: { ['__proto__']: { src: 'https://nowhere.example/x.png' } } },
  { type: 'realtimeText', attributes: { stateKey: 'localState.__proto__.constructor.name' } },
  computed('__proto__', { isHide: true, text: 'Hidden' }),
  // would run for minutes
  computed('regex_main', { expression: '^(a+)+$', stateKey: LONG, success: { text: 'Matched' } }),
  computed(
    'customExpression_main',
    {},
    {
      isExpression: true,
      expressionParams: [],
      expressions: { text: `${'('.repeat(1000)}"Computed"${')'.repeat(1000)}` },
    },
  ),
] as unknown as readonly TypedNode[];

/**
 * The calculator and the order check in the footer both get this name, so they work on the same
 * amount. It starts as "1,000", a text with a separator.
 */
const AMOUNT = 'engine_amount_textInput_main';

/** One coin, with everything that the engine can do by itself. */
export const enginePage = (_: unknown, { origin }: Caller) =>
  withFooter(
    coinPage(
      bitcoin,
      origin,
      'Bitcoin',
      initialState({
        [AMOUNT]: { value: '1,000', error: '' },
        [SHEET]: false,
        [LONG]: `${'a'.repeat(60)}!`,
        ...chosen('Day', 0),
      }),
      node('loadPageEvent', {
        eventDetails: { screen_name: 'Bitcoin', event_name: 'Loaded Successfully' },
      }),
      price(),
      ...hostile,
      section('Your coins', holding()),
      section('Price range', box({ flexDirection: 'row', gap: 8 }, ...periods), performance),
      section('What your money buys', calculator(AMOUNT)),
      tabs,
      node('footerComponent', { tenant: 'CRYPTO' }),
      explanation,
    ),
    checkOrder(AMOUNT),
  );
