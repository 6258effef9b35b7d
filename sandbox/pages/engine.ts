/*
 * Describes the screens for buying Bitcoin as trees of nodes: the coin with its price and holding,
 * an order pad, a preview and a confirmation. Small builders make the nodes, and the screens are
 * put together from them. What changes while a page is open is not written into the nodes; they
 * name entries of the component state, which the state() node fills at first and which buttons and
 * fields then write. Holding and performance are fetched by queries of their own. An amount
 * travels from the pad through the preview into createOrderV2, whose page tells what was bought.
 */
import type { Page } from '@/core/layout';
import { type Caller, type PageAnswer, signedIn } from '../area';
import { coinBySymbol, grouped, rateAt } from '../world/market';
import { walletOf } from '../world/wallet';

type Attributes = NonNullable<Page['attributes']>;

const bitcoin = coinBySymbol.get('btc')!;
/**
 * Entry that tells whether the sheet is open. The icon beside the price sets it, and closing the
 * sheet clears it.
 */
const SHEET = 'engine_sheet_main';
/**
 * Full path in the store, as realtimeText expects it. The calculator names the same rate as
 * "allCoins.btc.buy_rate", because its expression starts from the component state.
 */
const PRICE = 'localState.componentState.allCoins.btc';

const text = (words: string, look?: Attributes): Page => ({
  type: 'text',
  attributes: { text: words, ...look },
});
/**
 * The look is spread last here and in strong(), so a caller can override the defaults as well as
 * add to them.
 */
const note = (words: string, look?: Attributes) =>
  text(words, { variant: 'body', color: 'grey01_black04', ...look });
const strong = (words: string, look?: Attributes) => text(words, { variant: 'title3', weight: 700, ...look });
const box = (attributes: Attributes, ...subComponents: Page[]): Page => ({
  type: 'cardContainer',
  attributes,
  subComponents,
});
const tile = (...nodes: Page[]) => box({ color: 'black01', radius: 'lg', p: 'sm', gap: 12 }, ...nodes);
const row = (...nodes: Page[]) =>
  box({ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12 }, ...nodes);
const line = (label: string, value: string) => row(note(label), strong(value, { textAlign: 'right' }));
const section = (title: string, ...nodes: Page[]) =>
  box({ gap: 12, mb: 'lg' }, text(title, { variant: 'header4', weight: 700 }), ...nodes);
/**
 * Keeps room of a fixed height while a node loads, so that the page below jumps less when the
 * answer arrives.
 */
const placeholder = (height: number): Page => ({
  type: 'shimmer',
  attributes: { style: { height, borderRadius: 16 } },
});
const rupees = (amount: number, decimals = 2) => `₹${grouped(amount, decimals)}`;

const header = (title: string): Page =>
  box(
    { flexDirection: 'row', alignItems: 'center', gap: 12, p: 'sm' },
    {
      type: 'icon',
      attributes: {
        name: 'left_arrow_white',
        accessibilityLabel: 'Back',
        isPadding: true,
        actions: { onClick: { name: 'goBack' } },
      },
    },
    { type: 'coinIcon', attributes: { name: 'btc', alt: 'Bitcoin', size: 'md' } },
    text(title, { variant: 'title1', weight: 700, renderAs: 'h1' }),
  );

/** The amount is an entry of the component state, which the pills, the field and the sum share. */
function calculator(amount: string): Page {
  // A pill is lit by comparing the shared entry with its own value, not by remembering a press, so
  // typing the same amount can light it too. A press also empties the error, or a message about an
  // earlier amount would stay.
  const choice = (value: string): Page => ({
    type: 'pills',
    uid: value,
    hookType: 'DYNAMIC',
    hookIdentifier: 'math_expression_main',
    attributes: {
      label: `₹${value}`,
      variant: 'quinary',
      isBorder: true,
      operation: 'equal',
      identifiers: { value: amount, compareToValue: value },
      success: { isActive: true },
      failure: { isActive: false },
      actions: {
        onClick: { name: 'updateComponentState', identifiers: { [amount]: { value, error: '' } } },
      },
    },
  });
  // Field, error, pills and result meet only in the entry named by amount, so each page has to
  // pass its own name and fill it through state(). The result is cut to eight decimals, not
  // rounded, so it never shows more than the money buys: 500 at 6,000,000 is 0.0000833333…, shown
  // as 0.00008333. While the amount or the price is missing, the text is empty.
  return tile(
    {
      type: 'input',
      hookType: 'DYNAMIC',
      hookIdentifier: 'math_expression_main',
      attributes: {
        type: 'number',
        prefix: '₹',
        isStyled: false,
        isBorder: true,
        fontSize: 'lg',
        placeholder: 'Amount',
        updateProps: { value: `${amount}.value` },
        actions: {
          onChange: {
            name: 'onInputChangeV2',
            params: {
              inputType: 'number',
              stateIdentifier: amount,
              currencyFormatting: { currency: 'INR', precision: 2 },
              validations: { max: 100000, maxErrorMessage: 'You can buy for ₹1,00,000 at most' },
              shouldNotUseAvoidKeyboardInput: true,
            },
          },
        },
      },
    },
    {
      type: 'realtimeText',
      attributes: {
        stateKey: `localState.componentState.${amount}.error`,
        variant: 'label2',
        color: 'error',
      },
    },
    row(...['500', '1,000', '5,000'].map(choice)),
    row(note('You get about'), {
      type: 'text',
      hookType: 'DYNAMIC',
      hookIdentifier: 'customExpression_main',
      attributes: { text: '–', variant: 'title3', weight: 700 },
      dataFetchDetails: {
        isExpression: true,
        isDeepStateCalc: true,
        expressionParams: ['amount', 'price'],
        expressionCalcParams: [`${amount}.value`, 'allCoins.btc.buy_rate'],
        expressions: {
          text: 'amount && price ? floor(parseFloat(amount) / parseFloat(price) * 1e8) / 1e8 + " BTC" : ""',
        },
      },
    }),
  );
}

/**
 * Can be built once when the module loads, because it holds the paths of the rates and not the
 * rates themselves.
 */
const price = box(
  { gap: 4, mt: 'xs', mb: 'lg' },
  row(note('Price'), {
    type: 'icon',
    attributes: {
      name: 'info_grey',
      size: 'xs',
      isPadding: true,
      accessibilityLabel: 'How the price is made',
      actions: { onClick: { name: 'updateComponentState', identifiers: { [SHEET]: true } } },
    },
  }),
  {
    type: 'realtimeText',
    attributes: { stateKey: `${PRICE}.buy_rate`, prefix: '₹', variant: 'header2', weight: 700 },
  },
  box(
    { flexDirection: 'row', alignItems: 'center', gap: 8 },
    {
      type: 'realtimeText',
      attributes: { stateKey: `${PRICE}.change_day`, isMarketPrice: true, variant: 'body', weight: 700 },
    },
    note('in the last 24 hours'),
  ),
);

/**
 * Length of each period in days. The keys serve as labels of the pills, as names of the nested
 * tabs and as the tabName that coinPerformance looks up, so renaming one here changes all three
 * together.
 */
const PERIODS: Readonly<Record<string, number>> = { Day: 1, Week: 7, Month: 30, Year: 365 };

/**
 * Each pill writes name and index into slot 0 of nestedSelectedTabData, the slot that belongs to
 * the performance node with its index 0. The position in PERIODS is the index, so pills and
 * nestedTabs have to keep the same order.
 */
const periods = Object.keys(PERIODS).map(
  (name, i): Page => ({
    type: 'pills',
    uid: name,
    hookType: 'DYNAMIC',
    hookIdentifier: 'math_expression_main',
    attributes: {
      label: name,
      size: 'sm',
      variant: 'secondary',
      operation: 'equal',
      identifiers: { value: 'nestedSelectedTabData.0.selectedNestedName', compareToValue: name },
      success: { isActive: true },
      failure: { isActive: false },
      actions: {
        onClick: {
          name: 'updateComponentState',
          identifiers: { nestedSelectedTabData: { 0: { selectedNestedName: name, selectedNestedIndex: i } } },
        },
      },
    },
  }),
);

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
  // Read once, so that all samples are measured back from the same moment.
  const now = Date.now();
  // Without a tabName the period is one day. The factor turns days into milliseconds.
  const length = (PERIODS[params.tabName ?? ''] ?? 1) * 86_400_000;
  // 49 samples make 48 equal steps with both ends included. For a day that is one rate every 30
  // minutes. Lowest and highest are taken from these samples, so a short peak between two of them
  // does not show.
  const rates = Array.from({ length: 49 }, (_, i) => rateAt(bitcoin, now - length + (length * i) / 48));
  const [low, high, first, last] = [Math.min(...rates), Math.max(...rates), rates[0]!, rates.at(-1)!];
  // The bar shows where the latest rate lies between the two extremes: with 100 and 200 as the
  // limits, 150 gives 50 %. The change compares the latest with the first sample instead, so from
  // 100 to 105 it is 5 %.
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
  // A user who has never held Bitcoin has no entry in the wallet, and the defaults then show
  // zeros. The worth is the free coins times the present rate.
  const { free = 0, invested = 0 } = walletOf(signedIn(caller)).coins.btc ?? {};
  return [
    tile(
      line('Bitcoin', `${free} BTC`),
      line('Paid', rupees(invested)),
      line('Worth today', rupees(free * rateAt(bitcoin))),
    ),
  ];
}

/**
 * The contents in renderSceneData have no keys and belong to the routes by position, so a new tab
 * needs an element at the same place in both lists.
 */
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

/**
 * The sheet follows the entry and does not close by itself in the state. If onClose did not write
 * false, the entry would stay true and the next press on the icon would change nothing.
 */
const sheet: Page = {
  type: 'bottomSheet',
  uid: 'sheet',
  hookType: 'DYNAMIC',
  hookIdentifier: 'math_expression_main',
  attributes: {
    updateProps: { isVisible: SHEET },
    actions: { onClose: { name: 'updateComponentState', identifiers: { [SHEET]: false } } },
  },
  subComponents: [
    text('How the price is made', { variant: 'header3', weight: 700, mb: 'sm' }),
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
  ],
};

/**
 * Entry with 60 letters a and a final "!", read by the regex node among the hostile ones. The "!"
 * rules out a match, and a backtracking engine would first try the 2^59 ways of splitting the
 * letters into groups.
 */
const LONG = 'engine_long_main';
/**
 * The attributes and details are passed on without being typed as a Page, which lets the hostile
 * nodes take shapes that the layout types would refuse.
 */
const computed = (hookIdentifier: string, attributes: Attributes, dataFetchDetails?: object) => ({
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

/**
 * The look is spread between title and actions, so a caller can replace the title but not what the
 * press does. The amount is placed in the order as the text it came in, and pageName chooses the
 * page that opens with the answer.
 */
const orderButton = (amount: string, look?: Attributes): Page => ({
  type: 'button',
  attributes: {
    title: `Buy for ₹${amount}`,
    isButtonFluid: true,
    ...look,
    actions: {
      onClick: {
        name: 'push',
        page: 'DYNAMIC',
        queryMutationParams: {
          queryMutationName: 'createOrderV2',
          queryMutationVariables: {
            depositCoin: 'inr',
            destinationCoin: 'btc',
            depositCoinAmount: amount,
            offerReferenceId: 'inr_btc',
            pageName: 'ENGINE_ORDERED',
          },
        },
      },
    },
  },
});

/**
 * The initial values keep their full keys, while allStates lists them without a final "_main":
 * engine_amount_textInput_main becomes engine_amount_textInput. Keys without that ending, such as
 * nestedSelectedTabData, stay as they are.
 */
const state = (initialState: Record<string, unknown>): Page => ({
  type: 'reduxInitialState',
  attributes: { allStates: Object.keys(initialState).map((key) => key.replace(/_main$/, '')), initialState },
});

/**
 * Two of these in a row share its width equally, whatever the length of their titles.
 */
const half = (node: Page) => box({ flex: 1 }, node);

/** One coin, with everything that the engine can do by itself. */
export const enginePage = (): PageAnswer => ({
  pageAttributes: { stickyHeaderIndex: 1, stickyFooterIndex: 1 },
  components: [
    header('Bitcoin'),
    state({
      engine_amount_textInput_main: { value: '1,000', error: '' },
      [SHEET]: false,
      [LONG]: `${'a'.repeat(60)}!`,
      nestedSelectedTabData: { 0: { selectedNestedName: 'Day', selectedNestedIndex: 0 } },
    }),
    { type: 'loadPageEvent', eventDetails: { screen_name: 'Bitcoin', event_name: 'Loaded Successfully' } },
    price,
    ...hostile,
    section('Your coins', holding()),
    section('Price range', box({ flexDirection: 'row', gap: 8 }, ...periods), performance),
    section('What your money buys', calculator('engine_amount_textInput_main')),
    tabs,
    { type: 'footerComponent', attributes: { tenant: 'CRYPTO' } },
    sheet,
    box(
      { flexDirection: 'row', gap: 12 },
      half({
        type: 'button',
        attributes: {
          title: 'Other amount',
          variant: 'secondary',
          isButtonFluid: true,
          actions: {
            onClick: { name: 'push', page: 'DYNAMIC', params: { pageName: 'TRADE_FORM_V2', mode: 'BUY' } },
          },
        },
      }),
      half(orderButton('500')),
    ),
  ],
});

/** The order pad. Its last node stays at the lower edge. */
export const orderPad: PageAnswer = {
  pageAttributes: { stickyHeaderIndex: 1 },
  components: [
    header('Buy Bitcoin'),
    state({ pad_amount_textInput_main: { value: '', error: '' } }),
    section('How much?', calculator('pad_amount_textInput_main')),
    section(
      'Good to know',
      ...[
        'You can sell your coins at any time.',
        'They are kept in your name.',
        'The fee of 0.2 % is part of the price.',
      ].map((words) => tile(note(words))),
    ),
    {
      type: 'button',
      attributes: {
        title: 'Check your order',
        isButtonFluid: true,
        actions: {
          onClick: {
            name: 'pushPostConsolidatingStateIdentifiers',
            page: 'DYNAMIC',
            params: { page: 'ENGINE_PREVIEW', stateIdentifiers: { amount: 'pad_amount_textInput_main' } },
          },
        },
      },
    },
  ],
};

interface PageArgs {
  /**
   * The amount comes from the order pad, the apiData from the answer to the order. Both are
   * optional, so the pages below can also be built without them.
   */
  params?: { amount?: string; apiData?: { quantity?: number; rupees?: number } };
}

/**
 * Uses || and not ??, because the entry of the pad starts as an empty string, which has to count
 * as 0 too. The rate is read each time the page is built, so it can differ from the one seen on
 * the pad.
 */
export const orderPreview = ({ params: { amount } = {} }: PageArgs): PageAnswer => ({
  pageAttributes: { stickyHeaderIndex: 1, stickyFooterIndex: 1 },
  components: [
    header('Check your order'),
    tile(
      line('You pay', `₹${amount || 0}`),
      line('Price today', rupees(rateAt(bitcoin))),
      line('From', 'INR wallet'),
    ),
    orderButton(amount || '0'),
  ],
});

/**
 * Loads the ENGINE page again as soon as this one opens. That builds a new holding node with
 * another asOf, so going back shows the coins just bought and not the answer that the app has
 * kept.
 */
export const ordered = ({ params: { apiData = {} } = {} }: PageArgs): PageAnswer => ({
  pageAttributes: { stickyFooterIndex: 1 },
  onInit: { actions: [{ name: 'refetchPage', params: { pageName: 'ENGINE' } }] },
  components: [
    box(
      { alignItems: 'center', gap: 12, pt: 'xxxl' },
      { type: 'icon', attributes: { name: 'circled_check_green', size: 'xxl' } },
      text('Bitcoin bought', { variant: 'header3', weight: 700 }),
      note(`${apiData.quantity} BTC for ${rupees(Number(apiData.rupees))} are in your portfolio now.`, {
        textAlign: 'center',
      }),
    ),
    {
      type: 'button',
      attributes: {
        title: 'Done',
        isButtonFluid: true,
        actions: { onClick: { name: 'goToPage', page: 'DASHBOARD' } },
      },
    },
  ],
});

/** The end of a page about crypto. */
export const pageFooter = (): readonly Page[] => [
  box(
    { alignItems: 'center', gap: 8, pt: 'xl', pb: 'xl' },
    { type: 'icon', attributes: { name: 'safe_shield_blue', size: 'md' } },
    note('Crypto products are unregulated and can be highly risky. There may be no redress for losses.', {
      textAlign: 'center',
      variant: 'label2',
    }),
  ),
];
