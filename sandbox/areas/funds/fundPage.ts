/*
 * Builds the page of one fund, and separately the list of the user's unfinished orders for it.
 * fundPage finds the fund by its symbol and passes it to small builders, whose nodes it puts in
 * order from top to bottom. Parts that may have nothing to show are lists, so an empty one
 * vanishes when it is spread. The sheets are part of the page from the start, and the links and
 * buttons carry the actions that open and close them. Prices and gains are worked out when the
 * page is asked for.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { all, line, link, open, page, pill, section, set, tile, withFooter } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { dateOf } from '../../world/clock';
import { fundOrdersOf } from '../../world/fundOrders';
import { type Fund, fundBySymbol, navAt } from '../../world/funds';
import { roughly, rupees } from '../../world/market';
import { fundPortfolio } from '../../world/portfolios';
import { paymentStates } from '../../world/states';
import { hasBegun, NEEDED } from './accountPages';
import { exitLoadInWords, factsOf, gainOver, named, planFactor } from './fundFacts';
import { investments } from './fundHoldings';
import { fundLogo } from './fundRows';
import { called } from './mandateParts';

const gap = box({ height: 24 });

/**
 * Each period has its label and its length in days. A month is a flat 30 days here, unlike the
 * average month of planFactor.
 */
const PERIODS = {
  one_day: ['1D', 1],
  one_week: ['1W', 7],
  one_month: ['1M', 30],
  one_year: ['1Y', 365],
} as const;
/**
 * Makes an object with one entry for each period. Asked for the days, it gives one_day 1, one_week
 * 7, one_month 30 and one_year 365.
 */
const byPeriod = <T>(value: (label: string, days: number) => T) =>
  Object.fromEntries(Object.entries(PERIODS).map(([period, [label, days]]) => [period, value(label, days)]));

/**
 * returnsData and completeDataSet both come from byPeriod, so they have the same keys: one_week
 * holds the gain over 7 days in the first and the label "1W" in the second. The NAV is shown with
 * four decimals, as in the chart.
 */
const price = (fund: Fund, origin: string): TypedNode =>
  node('assetGraphMutualFundsHeader', {
    title: fund.name,
    logo: fundLogo(fund, origin),
    badges: [fund.category, fund.subCategory],
    value_label: `NAV, ${dateOf(Date.now())}`,
    price: rupees(navAt(fund), 4),
    returnsData: byPeriod((_, days) => gainOver(fund, days)),
    completeDataSet: byPeriod((returnsKeyParam) => ({ returnsKeyParam })),
  });

/**
 * The node carries the symbol but no prices.
 */
const chart = ({ symbol }: Fund): TypedNode =>
  node('assetGraph', {
    category: 'MUTUAL_FUNDS',
    symbol,
    shouldFetch: true,
    // funds are judged by years
    defaultGraphIndex: 3,
    precisionTypeDetails: { price: 4 },
    // on a small phone, the buttons below still have room above the footer
    isCustomHeight: true,
    customGraphHeight: 340,
  });

/** The user's holding of the fund. */
function holding(fund: Fund, account: Account): readonly TypedNode[] {
  // The portfolio is searched by symbol, and the entry found is used twice: for the lines shown
  // here, and whole as a parameter of the link to the user's units.
  const itemData = fundPortfolio(account).portfolio_balance.find(({ symbol }) => symbol === fund.symbol);
  // Without a holding the whole section is left out, heading included.
  if (!itemData) return [];
  return [
    section(
      'Your investment',
      tile(
        line('Current value', itemData.current_value_formatted),
        line('Returns', itemData.profit_loss_formatted),
        link(
          'portfolio',
          'See your units',
          open('MF_PORTFOLIO_ORDER_DETAILS', { symbol: fund.symbol, itemData }),
        ),
      ),
    ),
  ];
}

/** An explanation in the table. The app finds it by its name, and hides it while the card is closed. */
const meaning = (words: string) =>
  called('assetTableRowDefinition_mutual_funds_main', note(words, { variant: 'label2' }));

/**
 * Each line is followed directly by its explanation, and nothing but this order ties the two
 * together. A new figure needs both, side by side.
 */
function figures(fund: Fund): TypedNode {
  const { house, size, cost } = factsOf(fund);
  return fed(
    'fundStatsListContainer_main',
    node(
      'collapsibleCard',
      { headerIndex: 1, isChildrenFluid: true, cardProps: { radius: 'lg' } },
      box(
        { gap: 12 },
        line('Fund house', house),
        meaning('The company that runs the fund.'),
        line('Fund size (AUM)', roughly(size)),
        meaning('The total money invested in the fund.'),
        line('Expense ratio', `${cost}%`),
        meaning('The yearly fee of the fund house. It is already deducted from the NAV.'),
        line('Minimum investment', '₹100'),
        meaning('For a one-time investment, and for each SIP instalment.'),
      ),
      pill('Show less', {
        name: 'handleAssetCollapsibleCard',
        params: { eventName: 'Asset Stats Closed', ...named(fund) },
      }),
    ),
  );
}

/**
 * The one source of the calculator's periods: the choices and the three sets of figures all take
 * their keys, "1Y", "3Y" and "5Y", from it.
 */
const YEARS = [1, 3, 5];

function whatIf(fund: Fund): TypedNode {
  const byYears = <T>(value: (years: number) => T) =>
    Object.fromEntries(YEARS.map((years) => [`${years}Y`, value(years)]));
  // Turns the gain over the whole time into a yearly rate. A gain of 33.1 percent over three years
  // is a factor of 1.331, whose cube root is 1.1, so the rate is 10 percent. For one year the root
  // changes nothing.
  const yearly = (years: number) =>
    Number((100 * ((1 + gainOver(fund, years * 365) / 100) ** (1 / years) - 1)).toFixed(2));
  // The figures for the two types differ in kind: returns holds yearly percentages, while
  // sipReturnsData holds multiples of the monthly instalment, 12 for a year in which the price
  // stood still.
  return section(
    'What if?',
    node('mutualFundReturnsCalculator', {
      pillTypeList: [
        { key: 'SIP', label: 'SIP' },
        { key: 'LUMPSUM', label: 'One-time' },
      ],
      sortKeyList: YEARS.map((value) => ({
        key: `${value}Y`,
        label: value === 1 ? '1 year' : `${value} years`,
        value,
      })),
      returns: byYears(yearly),
      duration_set: byYears((years) => ({ LUMPSUM: years })),
      sipReturnsData: byYears((years) => planFactor(fund, years)),
      currency: '₹',
      inputLabel: 'Had you invested',
      pillLabel: 'Over the past',
      returnsLabel: 'It would be worth',
      footer: { title: 'Total invested', subTitle: 'It would be worth' },
      logServiceEvent: {
        assetReturnsCalculatorInvestmentTypeClicked: {
          name: 'Asset Returns Calculator Investment Type Clicked',
          tenant: 'mutual_fund',
        },
      },
      ...named(fund),
    }),
  );
}

/**
 * The link to the risk sheet sets this to true and the sheet's own button sets it to false, so
 * both have to use the same name.
 */
const RISK_SHEET = 'openMutualFundsRiskProfileAssetPage';

/**
 * A user with a profile is led to the sheet that compares it with the fund's risk; one without is
 * led to the sheet that offers the questions.
 */
const goodToKnow = (fund: Fund, hasProfile: boolean): TypedNode =>
  section(
    'Good to know',
    tile(
      link(
        'info',
        `${fund.risk} risk`,
        hasProfile ? set({ [RISK_SHEET]: true }) : { name: 'handlePendingRiskProfileAssetPageBottomSheet' },
      ),
      link('wallet', `Exit load: ${exitLoadInWords(fund).toLowerCase()}`, {
        name: 'updateExitLoadBottomSheet',
      }),
    ),
  );

/**
 * RISK_PROFILE is the name under which the fund area answers the questionnaire.
 */
const toQuestions = { page: 'DYNAMIC', params: { pageName: 'RISK_PROFILE' } };

/** The sheets of the page. Each stays closed until an action opens it. */
const sheets = (fund: Fund, profile: string): readonly TypedNode[] => {
  // The shape that all the sheets share: title, words, then the buttons one below the other in the
  // order given.
  const sheet = (name: string, title: string, words: string, ...buttons: TypedNode[]) =>
    called(
      name,
      node(
        'bottomSheet',
        {},
        text(title, { variant: 'header3', weight: 700, mb: 'xs' }),
        note(words, { mb: 'lg' }),
        box({ gap: 8 }, ...buttons),
      ),
    );
  // The exit load sheet is opened and closed by the same action, here and in goodToKnow. The risk
  // sheet drops the ending " client" from the profile, so "Moderate client" is read as "moderate"
  // within the sentence.
  return [
    sheet(
      'bottomSheetMutualFundExitLoad_main',
      'Exit load',
      fund.exitLoad
        ? `A charge if you withdraw early: ${exitLoadInWords(fund).toLowerCase()}.`
        : 'There is no charge when you withdraw.',
      button('Got it', { name: 'updateExitLoadBottomSheet' }),
    ),
    sheet(
      'bottomSheetMutualFundRiskProfileStatus_main',
      `${fund.risk} risk`,
      `Your risk profile is ${profile.toLowerCase().replace(' client', '')}. Invest only if you are fine with the ups and downs of this fund.`,
      button('Got it', set({ [RISK_SHEET]: false })),
    ),
    sheet(
      'riskProfilePendingBottomSheet',
      `${fund.risk} risk`,
      'Is it right for you? Answer four questions to find your risk profile.',
      button('Find out', { name: 'closeBottomSheetAndNavigate', ...toQuestions }),
      button('Not now', { name: 'closeBottomSheet' }, { variant: 'secondary' }),
    ),
    sheet(
      'bottomSheetMutualFundKYCStatus_main',
      'Your mutual fund account',
      `You open it once, for all funds. ${NEEDED}`,
      button(
        'Continue',
        all(
          {
            name: 'handleMFToggleBottomSheet',
            params: { name: 'openMutualFundsKycBottomsheet', value: false },
          },
          open('MF_PROCEED'),
        ),
      ),
    ),
  ];
};

/**
 * Here hasBegun is the answer, not the imported function of that name. The link sets the flag of
 * the account sheet to true, and that sheet's button sets it back to false.
 */
const account = (hasBegun: boolean) =>
  tile(
    link('mutual_funds', hasBegun ? 'Finish opening your account' : 'Open a mutual fund account', {
      name: 'handleMFToggleBottomSheet',
      params: { name: 'openMutualFundsKycBottomsheet', value: true },
    }),
  );

/** A button that leads to the order pad. A user who cannot order yet reads why. */
const invest = (title: string, fund: Fund, orderType: string, variant: 'primary' | 'quaternary') => {
  // The two buttons of the page differ in title, look and orderType; the rest of the order comes
  // from the fund.
  const pad = {
    pageQuery: 'MutualFundTradeInputV2',
    assetCoinSymbol: fund.symbol,
    mode: 'buy',
    orderType,
    schemeRiskStatus: fund.risk,
    callback: { action: 'handleMFToggleBottomSheet' },
  };
  const click: ActionRequest = { name: 'onComponentClick', page: 'TRADE', params: pad };
  return box({ flex: 1 }, fed('assetLumpsumSIP_main', button(title, click, { variant })));
};

/**
 * Depends on nothing in the request, so it is built once and serves each symbol that matches no
 * fund.
 */
const unknown = withFooter(
  page('Mutual fund', note('We could not find this fund.')),
  button('See your funds', open('PORTFOLIO', { asset: 'MF' })),
);

/**
 * The status and the profile come from the request and are not looked up here.
 */
interface Asked {
  params?: { symbol?: string; riskProfileMutualFunds?: string; mf_kyc_status?: string };
}

export function fundPage({ params = {} }: Asked, caller: Caller): PageAnswer {
  const fund = fundBySymbol.get(String(params.symbol));
  if (!fund) return unknown;
  // A missing profile becomes an empty text, which goodToKnow receives as "no profile" and the
  // sheets can still put in lower case.
  const profile = params.riskProfileMutualFunds ?? '';
  return withFooter(
    page(
      'Mutual fund',
      node('backgroundGrid'),
      price(fund, caller.origin),
      chart(fund),
      gap,
      // the app leaves it out while it does not know the account yet
      ...((params.mf_kyc_status ?? 'SUCCESS') === 'SUCCESS' ? [] : [account(hasBegun(caller)), gap]),
      fed('mf_pending_orders_card_main', box({ symbol: fund.symbol })),
      ...holding(fund, signedIn(caller)),
      investments(fund),
      whatIf(fund),
      section('The fund', figures(fund)),
      goodToKnow(fund, !!profile),
      ...sheets(fund, profile),
    ),
    box(
      { flexDirection: 'row', gap: 12 },
      invest('Start a SIP', fund, 'SIP', 'quaternary'),
      invest('Invest once', fund, 'LUMPSUM', 'primary'),
    ),
  );
}

/** The user's orders for a fund that are not finished yet. */
export function pendingOrders({ params = {} }: { params?: { symbol?: string } }, caller: Caller) {
  // Filters and maps in one pass: an order for another fund, or one in another state, gives an
  // empty list and disappears. What remains becomes a line such as "Purchase of" and the amount
  // without decimals.
  const orders = fundOrdersOf(signedIn(caller)).flatMap(({ symbol, state, amount, isSale }) =>
    symbol === params.symbol && (state === 'INITIATED' || state === 'PENDING')
      ? [line(`${isSale ? 'Withdrawal' : 'Purchase'} of ${rupees(amount, 0)}`, paymentStates[state])]
      : [],
  );
  // No open orders means no section at all, not an empty tile.
  if (!orders.length) return [];
  // Within this function the name stands for the link's action and hides the imported helper all.
  const all = open('ORDERS', { asset: 'MF', assetType: 'MUTUAL_FUNDS', activeTab: 'open' });
  return [section('Your orders', tile(...orders, link('history', 'See all orders', all)))];
}
