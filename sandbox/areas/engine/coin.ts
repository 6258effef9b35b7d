import type { NodeAttributes, Page } from '@/core/layout';
import { box, button, note, text } from '@/core/nodes';
import {
  chosenBy,
  initialState,
  line,
  live,
  pill,
  placeholder,
  row,
  section,
  set,
  sheet,
  strong,
  tile,
} from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { priceOf, rateAt, rupees } from '../../world/market';
import { walletOf } from '../../world/wallet';
import { bitcoin, calculator, orderButton, top } from '../trading/pages';

const SHEET = 'engine_sheet_main';

const price = () =>
  box(
    { gap: 4, mt: 'xs', mb: 'lg' },
    row(note('Price'), {
      type: 'icon',
      attributes: {
        name: 'info_grey',
        size: 'xs',
        isPadding: true,
        accessibilityLabel: 'How the price is made',
        actions: { onClick: set({ [SHEET]: true }) },
      },
    }),
    live('allCoins.btc.buy_rate', { value: priceOf(bitcoin).buy_rate, prefix: '₹', variant: 'header2' }),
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

const PERIODS: Readonly<Record<string, number>> = { Day: 1, Week: 7, Month: 30, Year: 365 };

const TABS = 'nestedSelectedTabData';
const periods = Object.keys(PERIODS).map((name, i) => {
  const open = set({ [TABS]: { 0: { selectedNestedName: name, selectedNestedIndex: i } } });
  return chosenBy(`${TABS}.0.selectedNestedName`, name, pill(name, open), {
    variant: 'secondary',
    size: 'sm',
  });
});

const performance: Page = {
  type: 'dynamicNestedTabBody',
  attributes: {
    index: 0,
    isFocused: true,
    tab: 'Performance',
    nestedTabs: Object.keys(PERIODS),
    dataFetchDetails: { query: 'getCoinPerformance', componentLoadingStateJSON: placeholder(132) },
  },
};

/** Lowest, highest and latest price of a period. */
export function coinPerformance({ params = {} }: { params?: { tabName?: string } }): Page {
  const now = Date.now();
  const length = (PERIODS[params.tabName ?? ''] ?? 1) * 86_400_000;
  const rates = Array.from({ length: 49 }, (_, i) => rateAt(bitcoin, now - length + (length * i) / 48));
  const [low, high, first, last] = [Math.min(...rates), Math.max(...rates), rates[0]!, rates.at(-1)!];
  return tile(
    row(note('Lowest'), note('Highest')),
    {
      type: 'progressBar',
      attributes: { progressPercentage: (100 * (last - low)) / (high - low), color: 'neutral', height: 4 },
    },
    row(strong(rupees(low, 0)), strong(rupees(high, 0))),
    row(note('Change'), {
      type: 'realtimeText',
      attributes: { value: (last / first - 1) * 100, isMarketPrice: true, variant: 'title3', weight: 700 },
    }),
  );
}

/** The app keeps what a node has fetched, so a page that is loaded again has to ask in another way. */
const holding = (): Page => ({
  type: 'cardContainer',
  dataFetchType: 'DYNAMIC',
  dataFetchDetails: { query: 'getCoinHolding', params: { symbol: 'btc', asOf: Date.now() } },
  attributes: { loadingJSON: placeholder(124) },
});

export function coinHolding(_: unknown, caller: Caller): readonly Page[] {
  const { free = 0, invested = 0 } = walletOf(signedIn(caller)).coins.btc ?? {};
  return [
    tile(
      line('Bitcoin', `${free} BTC`),
      line('Paid', rupees(invested)),
      line('Worth today', rupees(free * rateAt(bitcoin))),
    ),
  ];
}

const tabs: Page = {
  type: 'tabComponent',
  attributes: {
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
          line('Buying and selling', '0.2 %'),
          line('Keeping your coins', 'Free'),
          line('Tax at the source', '1 % of what you sell'),
        ),
      ],
      [note('Its price can halve within weeks. Buy only for money that you can spare.', { mt: 'sm' })],
    ],
  },
};

const step = (title: string, words: string) =>
  box({ color: 'black02_blue10', radius: 'lg', p: 'sm', width: 200, gap: 4 }, strong(title), note(words));

const explanation = sheet(
  SHEET,
  'How the price is made',
  {
    type: 'bottomSheetCarousel',
    attributes: { spacing: '3B' },
    subComponents: [
      step('1. Compare', 'We look at the prices of several exchanges.'),
      step('2. Choose', 'You get the best of them.'),
      step('3. Hold', 'It holds for the moment in which you press.'),
    ],
  },
  box(
    { py: 'sm' },
    { type: 'textDivider', attributes: { text: 'or', textVariant: 'label2', textColor: 'grey01' } },
  ),
  note('Set a price yourself with a limit order, and wait until the market comes to you.'),
);

const LONG = 'engine_long_main';
const computed = (hookIdentifier: string, attributes: NodeAttributes, dataFetchDetails?: object) => ({
  type: 'text',
  hookType: 'DYNAMIC',
  hookIdentifier,
  attributes,
  dataFetchDetails,
});

/** Nodes that no page should have. They must leave no trace, and no gap. */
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
] as unknown as readonly Page[];

const half = (node: Page) => box({ flex: 1 }, node);

/** One coin, with everything that the engine can do by itself. */
export const enginePage = (): PageAnswer => ({
  pageAttributes: { stickyHeaderIndex: 1, stickyFooterIndex: 1 },
  components: [
    top('Bitcoin'),
    initialState({
      engine_amount_textInput_main: { value: '1,000', error: '' },
      [SHEET]: false,
      [LONG]: `${'a'.repeat(60)}!`,
      [TABS]: { 0: { selectedNestedName: 'Day', selectedNestedIndex: 0 } },
    }),
    { type: 'loadPageEvent', eventDetails: { screen_name: 'Bitcoin', event_name: 'Loaded Successfully' } },
    price(),
    ...hostile,
    section('Your coins', holding()),
    section('Price range', box({ flexDirection: 'row', gap: 8 }, ...periods), performance),
    section('What your money buys', calculator('engine_amount_textInput_main')),
    tabs,
    { type: 'footerComponent', attributes: { tenant: 'CRYPTO' } },
    explanation,
    box(
      { flexDirection: 'row', gap: 12 },
      half(
        button(
          'Other amount',
          { name: 'push', page: 'DYNAMIC', params: { pageName: 'TRADE_FORM_V2', mode: 'BUY' } },
          { variant: 'secondary' },
        ),
      ),
      half(orderButton('500')),
    ),
  ],
});
