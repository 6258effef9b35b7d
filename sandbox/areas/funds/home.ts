/*
 * Builds the tab on which users discover funds, the page of funds for a goal, and a few nodes for
 * the fund market. Two fixed tables, one of goals and one of kinds, name their funds as symbols in
 * a string, which are turned into funds only when a list is asked for. A goal card passes on just
 * its key, and the page it opens looks the goal up again. Whatever is the same for all users is
 * built once when the module loads, while parts that need the account or the origin are built per
 * request. The years chosen in the savings example live in the page's state.
 */
import { type ActionRequest, type AttributesOf, type TypedNode, withAttributes } from '@/core/layout';
import { multiply } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { box, button, fed, node, note, text } from '@/core/nodes';
import {
  choice,
  initialState,
  invitationCard,
  line,
  link,
  open,
  page,
  questions,
  row,
  section,
  strong,
  tile,
  when,
} from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { type Fund, fundBySymbol } from '../../world/funds';
import { rupees } from '../../world/market';
import { fundAccountOf } from '../shell/records';
import { planFactor } from './fundFacts';
import { fundRow, fundsNamed, rowLook } from './fundRows';

const toMarket = open('MARKET', { asset: 'MF' });

/** Invites to the next step: an account, then a fund. */
function invitation(caller: Caller): TypedNode {
  const { investorDetails, kycDetails } = fundAccountOf(signedIn(caller));
  // The order of the checks decides: an account that is ready for trade gets the invitation to a
  // SIP even if its journey is also marked as started. The strings in each tuple must keep the
  // same order, because a single destructuring names them. Both unfinished cases open the same
  // page and differ only in their words.
  const [title, description, CTALabel, onClick, picture]: [string, string, string, ActionRequest, string] =
    investorDetails.is_ready_for_trade
      ? [
          'A little every month',
          'Start a SIP from ₹100, and stop any time',
          'Choose a fund',
          toMarket,
          'chart',
        ]
      : kycDetails.mf_journey_started
        ? [
            'You are almost there',
            'A few more steps, and you can invest',
            'Continue',
            open('MF_PROCEED'),
            'returns',
          ]
        : [
            '50 companies, one fund',
            'Own a piece of each, from ₹100',
            'Open an account',
            open('MF_PROCEED'),
            'returns',
          ];
  return invitationCard(caller.origin, { title, description, CTALabel, picture, onClick });
}

/**
 * The card shows title, words and icon; the page behind it shows title, about and funds.
 */
interface Goal {
  title: string;
  words: string;
  icon: AttributesOf<'icon'>['name'];
  about: string;
  /**
   * Symbols separated by exactly one space. Each must exist in the table of funds, because the
   * lookup asserts that it finds one, and building a row for a missing fund would throw.
   */
  funds: string;
}

/**
 * The order of the entries is the order of the cards, and the keys travel as the goal parameter of
 * the page. The entry "long" must stay, as it is the fallback for unknown goals.
 */
const GOALS: Readonly<Record<string, Goal>> = {
  soon: {
    title: 'For a rainy day',
    words: 'Low risk, and there when you need it',
    icon: 'safe_shield_blue',
    about:
      'These funds lend money for short periods. Their value hardly moves, and you can withdraw on any day.',
    funds: 'LIQUID BONDS',
  },
  years: {
    title: 'In a few years',
    words: 'A trip, a wedding, a car',
    icon: 'smiley_blue',
    about: 'A mix of stocks for growth and bonds for stability. Stay invested for three years or more.',
    funds: 'BALANCED CAREFUL GILT',
  },
  long: {
    title: 'For the long run',
    words: 'Ten years or more, for higher growth',
    icon: 'money_tree_blue',
    about: 'These funds invest in stocks. Some years are rough, so give them ten.',
    funds: 'NIFTY50 FLEXI NEXT50 MIDCAP',
  },
  solid: {
    title: 'Gold and silver',
    words: 'No locker needed',
    icon: 'rewards_blue',
    about: 'The fund stores the metal for you. Many people hold a little, for times when stocks fall.',
    funds: 'GOLD SILVER',
  },
};

/**
 * Takes an entry of the goals table as a pair. The label joins both texts, for example "Gold and
 * silver: No locker needed", so that the card is announced as a whole.
 */
const goalCard = ([goal, { title, words, icon }]: [string, Goal]) =>
  box(
    {
      flex: 1,
      color: 'black01',
      radius: 'lg',
      p: 'sm',
      gap: 4,
      alignItems: 'flex-start',
      accessibilityLabel: `${title}: ${words}`,
      actions: { onClick: open('DYNAMIC', { pageName: 'MF_CURATIONS_FOR_YOU', goal }) },
    },
    node('icon', { name: icon, size: 'md' }),
    strong(title, { mt: 'xs' }),
    note(words),
  );

/**
 * The cast promises exactly four goals, which the compiler cannot check here. A fifth entry in the
 * table would be left out without any error, and a removed one would put undefined into the
 * layout.
 */
const [soon, years, long, solid] = Object.entries(GOALS).map(goalCard) as [
  TypedNode,
  TypedNode,
  TypedNode,
  TypedNode,
];
/**
 * Built once and shared by all requests, so it must not be changed while a page is put together.
 */
const goals = section(
  'What is the money for?',
  box({ flexDirection: 'row', gap: 12 }, soon, years),
  box({ flexDirection: 'row', gap: 12 }, long, solid),
);

/** The funds that suit a goal. */
export function curation({ params = {} }: { params?: { goal?: string } }, { origin }: Caller): PageAnswer {
  // A missing or unknown goal shows the funds for the long run. The goal "solid", for example,
  // gives GOLD and SILVER.
  const { title, about, funds } = GOALS[params.goal ?? ''] ?? GOALS.long!;
  // The heading "3Y returns" and the period given to each row belong together. That period stands
  // for 3 * 365 = 1095 days, so a change to one needs a change to the other.
  return page(
    title,
    note(about, { mb: 'lg' }),
    row(strong('Funds'), note('3Y returns')),
    box(
      { gap: 8, pt: 'xs', pb: 'lg' },
      ...fundsNamed(funds).map((fund) => fundRow(fund, origin, 'ThreeYearsReturn')),
    ),
    button('See all funds', toMarket, { variant: 'secondary' }),
  );
}

/**
 * The first entry is the pill selected at the start, and "best" is also the fallback when a kind
 * is not found. Keep it first, or the two defaults drift apart.
 */
const KINDS: Readonly<Record<string, { short: string; label: string; funds: string }>> = {
  best: { short: 'Top rated', label: 'Five stars', funds: 'NIFTY50 FLEXI BALANCED BONDS' },
  index: { short: 'Index', label: 'The whole market, at low cost', funds: 'NIFTY50 NEXT50' },
  growth: { short: 'Growth', label: 'Large ups and downs', funds: 'MIDCAP SMALLCAP FLEXI' },
  steady: { short: 'Steady', label: 'Small ups and downs', funds: 'CAREFUL BONDS GILT LIQUID' },
};
/**
 * The default parameter covers a missing kind, and the fallback to "best" covers a kind that is
 * not in the table, so the caller gets a list of funds either way.
 */
export const fundsOf = (kind = 'best') => fundsNamed((KINDS[kind] ?? KINDS.best!).funds);

/**
 * The same record serves as the row's default item and as the parameters of a press, so the
 * initial choice has the same form as a later one. For "index" it holds that id, the label "The
 * whole market, at low cost" and the title "Index".
 */
const pillsOfKinds = Object.entries(KINDS).map(([id, { short, label }]) => ({
  short,
  record: { id, label, title: short, returnTimePeriod: 'ThreeYearsReturn' },
}));

/**
 * The heading and the card's item are left empty here; only their place and shape are laid out.
 * The template takes its look from the same function as the rows of a goal's page, so that funds
 * look alike in both.
 */
const finder = (origin: string) =>
  section(
    'Find your fund',
    fed(
      'explore_mf_funds_pill_funds',
      box(
        {
          flexDirection: 'row',
          flexWrap: 'wrap',
          gap: 8,
          subComponentDetails: { type: 'pills' },
          defaultItem: pillsOfKinds[0]!.record,
        },
        ...pillsOfKinds.map(({ short, record }) =>
          node('pills', {
            id: record.id,
            label: short,
            // the row handles the press itself, and only reads these parameters
            actions: { onClick: { name: 'goToPage', params: record } },
          }),
        ),
      ),
    ),
    fed(
      'listContainer_mf_filter_main',
      box(
        {},
        box({}),
        box(
          { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
          strong('', { flexShrink: 1 }),
          note('3Y returns'),
        ),
      ),
    ),
    fed(
      'listContainer_mf_assetCard_main',
      node('listContainer', {
        space: '1b',
        cardTemplate: withAttributes(
          node('AssetCardLiteMF', { item: {}, actions: { onClick: open('ASSET_MUTUAL_FUND') } }),
          rowLook(origin),
        ),
      }),
    ),
    fed(
      'explore_mf_funds_pill_funds',
      button('See all funds', toMarket, { variant: 'secondary', component: 'explore_button' }),
    ),
  );

/**
 * Setting the first value, choosing and showing a result all go through this key. The tab starts
 * it at 5, which must be one of the years on offer.
 */
const YEARS = 'funds_years';
const MONTHLY = 2000;

/** What a plan would have become, for users who have never had one. */
function plan(fund: Fund): TypedNode {
  // The factor is the value per rupee paid monthly. If it were 70 for five years, the result would
  // be 2000 * 70 = 140000 rupees, next to 2000 * 12 * 5 = 120000 rupees invested.
  const after = (years: number) =>
    when(
      YEARS,
      years,
      // cut to whole rupees, as on the page of the fund
      text(formatCurrency(multiply(MONTHLY, planFactor(fund, years)), { precision: 0 }), {
        variant: 'header2',
        weight: 800,
      }),
      line('You would have invested', rupees(MONTHLY * 12 * years, 0)),
    );
  // The results for 1, 3 and 5 years are all part of the page, so changing the choice needs no new
  // request. The list of years appears twice and must match, or a choice would have no result to
  // show.
  return section(
    `${rupees(MONTHLY, 0)} a month`,
    tile(
      note(`In the ${fund.name}, that would be worth today:`),
      box(
        { flexDirection: 'row', gap: 8 },
        ...[1, 3, 5].map((years) => choice(YEARS, years, years === 1 ? '1 year' : `${years} years`)),
      ),
      ...[1, 3, 5].map(after),
      note('Past returns do not guarantee future returns.', { variant: 'label2' }),
      link('mutual_funds', 'See the fund', open('ASSET_MUTUAL_FUND', { symbol: fund.symbol })),
    ),
  );
}

const QUESTIONS = {
  'What is a mutual fund?':
    'Many people pool their money, and a fund manager invests it. You own units, a small part of everything the fund holds.',
  'Can I lose money?':
    'Yes, if you withdraw when the NAV is low. Equity funds move a lot, debt funds only a little. Each fund shows its risk on its page.',
  'When can I withdraw?': 'At any time. The money reaches your bank account within a few days.',
  'What does it cost?':
    'Investing is free. The fund charges a small yearly fee, its expense ratio, which you find on its page.',
};

/** The first tab in the home of the funds. */
export const fundsToDiscover = (caller: Caller): PageAnswer => [
  initialState({ [YEARS]: 5 }),
  box(
    { px: 'sm' },
    invitation(caller),
    box({ height: 24 }),
    goals,
    finder(caller.origin),
    plan(fundBySymbol.get('NIFTY50')!),
    questions('New to mutual funds?', QUESTIONS),
  ),
];

/**
 * Carries only the query and its tenant, no funds, which is why one node can serve all users.
 */
export const fundMarket = node('exchangePillTabLayout', {
  queryParams: { query: 'getFundMarket', params: { context: { tenant: 'MUTUAL_FUNDS' } } },
});
/** Floats over the market. */
export const fundFilterPill = node('filterDynamic', { title: 'Filters', isAbsoluteFilter: true });
export const fundSearch = node('icon', {
  name: 'search_white',
  isPadding: true,
  accessibilityLabel: 'Search funds',
  actions: { onClick: open('ASSETSEARCH', { assetType: 'MUTUAL_FUNDS' }) },
});
