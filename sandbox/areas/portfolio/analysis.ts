/*
 * Builds the page on the performance of a portfolio and answers the queries for its parts. Most of
 * the page consists of constant nodes, made once on loading and marked with identifiers instead of
 * holding figures; only the allocation is worked out for the caller. The ring and its legend both
 * take their percentages from the same calculation and their colours from the same list, so a coin
 * matches in both as long as the order stays the same. The coins by size are answered separately,
 * for one category at a time.
 */
import type { TypedNode } from '@/core/layout';
import { backArrow, box, button, fed, node, note, text } from '@/core/nodes';
import { headerRow, open, placeholder, section, strong, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { type Coin, coinLogo, coins, priceOf } from '../../world/market';
import { portfolioOf, walletOf } from '../../world/wallet';
import { LINES } from './comparison';

/**
 * Shared by the icon in the header and the sheet it toggles. The two names have to be equal for
 * the icon to reach the sheet.
 */
const HELP = 'portfolioAnalysisHelp';
/**
 * Returns a copy with the identifier on the node itself and leaves the node passed in as it was.
 */
const named = (componentIdentifier: string, node: TypedNode): TypedNode => ({ ...node, componentIdentifier });

/** The categories of coins, by their place among all. */
const CATEGORIES = {
  large_cap: { label: 'Large cap', first: 0, end: 10 },
  mid_cap: { label: 'Mid cap', first: 10, end: 50 },
  small_cap: { label: 'Small cap', first: 50, end: coins.length },
} as const;
type Category = keyof typeof CATEGORIES;
/**
 * Follows the order of the keys in CATEGORIES, so a new category gets its pill without a change
 * here.
 */
const pills = Object.entries(CATEGORIES).map(([id, { label }]) => ({ id, label, category: 'Crypto' }));

type Asked = { params?: { id?: Category } };
function ownIn({ params: { id = 'large_cap' } = {} }: Asked, caller: Caller): readonly Coin[] {
  // The end is exclusive, as slice expects: places 0 to 9 are large, 10 to 49 mid, and the rest
  // small, with no coin in two categories. An id that is not a key falls back to large caps.
  const { first, end } = CATEGORIES[id] ?? CATEGORIES.large_cap;
  const held = walletOf(signedIn(caller)).coins;
  // Keeps the order of the market list. A coin whose entry in the wallet is missing or zero drops
  // out.
  return coins.slice(first, end).filter(({ symbol }) => held[symbol]);
}

export const ownCoins = (asked: Asked, caller: Caller) =>
  ownIn(asked, caller).map((coin) => ({
    coinSymbol: coin.symbol,
    coinFullName: coin.name,
    percentageChange: priceOf(coin).change_day,
    logo: coinLogo(coin, caller.origin),
  }));
/**
 * Uses the same selection as ownCoins, so for the same request both name the same coins in the
 * same order.
 */
export const ownSymbols = (asked: Asked, caller: Caller) => ({
  coinSymbols: ownIn(asked, caller).map(({ symbol }) => symbol),
});

const COLOURS = ['#C1EA3E', '#EFC4FF', '#7471E0', '#F99410', '#6B91FC', '#54A336'];

/** The share of each coin in the portfolio, in percent. The last one makes up for the rounding. */
function shares(caller: Caller) {
  const { portfolio_balance, portfolio_summary } = portfolioOf(signedIn(caller), caller.origin);
  // Object.values makes a new array, so sorting it in place does not touch the portfolio. The
  // largest holding comes first, which leaves the correction for rounding to the smallest.
  const parts = Object.values(portfolio_balance)
    .sort((a, b) => b.current_value - a.current_value)
    .map(({ name, current_value }) => ({
      x: name,
      y: Math.round((1000 * current_value) / portfolio_summary.current_value) / 10,
    }));
  // Three equal holdings are rounded to 33.3 each. The first two add up to 66.6, so the last one
  // becomes 33.4 and the total is 100. A single coin has no others and gets the full 100.
  const others = parts.slice(0, -1).reduce((sum, { y }) => sum + y, 0);
  // Rounds the remainder once more, because a difference of decimal fractions can carry a tiny
  // error.
  return parts.map((part, i) =>
    i < parts.length - 1 ? part : { ...part, y: Math.round(10 * (100 - others)) / 10 },
  );
}

/** The ring, as wide as the screen lets it be. */
export function pie({ params = {} }: { params?: { screenWidth?: number } }, caller: Caller) {
  // A screen 320 wide gives 224. At 360, also the default, 264 would fit but the cap makes it 240,
  // with a radius of 120 and an inner radius of 75.
  const side = Math.min(240, (params.screenWidth ?? 360) - 96);
  return {
    pieChartPoints: shares(caller),
    styleConfig: {
      width: side,
      height: side,
      radius: side / 2,
      innerRadius: side / 3.2,
      colorScale: COLOURS,
    },
  };
}

const dot = (backgroundColor: string) =>
  box({ width: 12, height: 12, radius: 'xl', style: { backgroundColor } });

/**
 * Colours go by position, as in the ring. After the sixth coin they start again, so the seventh
 * has the colour of the first.
 */
const legend = (caller: Caller) =>
  shares(caller).map(({ x, y }, i) =>
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 12 },
      dot(COLOURS[i % COLOURS.length]!),
      box({ flex: 1 }, note(x)),
      strong(`${y.toFixed(1)}%`),
    ),
  );

const header = box(
  // the ground of the whole page
  { color: 'black12' },
  headerRow(
    backArrow,
    box({ flex: 1 }, text('Performance', { variant: 'title1', weight: 700, renderAs: 'h1' })),
    node('icon', {
      name: 'circled_info_white',
      accessibilityLabel: 'What this page shows',
      isPadding: true,
      actions: { onClick: { name: 'toggleBottomSheet', params: { name: HELP } } },
    }),
  ),
);

/**
 * The dash stands in for the value, and the identifiers mark the price and the gain or loss inside
 * this block. Renaming one here alone would cut it off from whatever fills it.
 */
const worth = named(
  'pa_parent_portfolio_price_info',
  box(
    { px: 'sm', pb: 'sm', gap: 4 },
    note('Current value'),
    named('pa_child_portfolio_price', text('-', { variant: 'header2', weight: 800 })),
    named(
      'pa_child_portfolio_gain_loss',
      box(
        { flexDirection: 'row', alignItems: 'center', gap: 8 },
        named(
          'pa_grandchild_portfolio_gain_loss',
          node('iconWithText', {
            icon: 'arrow_up_green',
            iconSize: 'xxs',
            iconPosition: 'left',
            spacingBetween: '1b',
            alignItems: 'center',
            textVariant: 'value4',
          }),
        ),
        note('since you bought'),
      ),
    ),
  ),
);

/**
 * Explains the lines of the chart, so its colours come from LINES and not from the colours of the
 * ring.
 */
const lines = box(
  { flexDirection: 'row', alignItems: 'center', gap: 8, px: 'sm' },
  dot(LINES.own),
  note('Your coins', { mr: 'sm' }),
  dot(LINES.market),
  note('Overall market'),
);

/** A placeholder: the chart comes from another query. */
const chart = named('pa_parent_portfolio_graph_info', box({ px: 'sm' }, placeholder(441)));
/**
 * Answers with the chart alone, apart from the page, which holds only a placeholder in its place.
 */
export const chartOfPortfolio = (): PageAnswer => ({
  components: [node('assetGraph', { category: 'PORTFOLIO_ANALYSIS_GRAPH', showXAxisScale: true })],
});

const growth = fed(
  'updateMarketCapGrowthData_pa',
  box(
    { flexDirection: 'row', alignItems: 'center', gap: 12, color: 'black01', radius: 'lg', p: 'sm' },
    node('image', { src: '', width: 40 }),
    box(
      { flexDirection: 'row', flexShrink: 1 },
      named('growth_percentage', strong('')),
      strong('', { flexShrink: 1 }),
    ),
  ),
);

/**
 * The first pill is the preselected one, so the order in CATEGORIES decides it. It should stay the
 * category that ownIn falls back to, or the marked pill and the listed coins would differ.
 */
const [large] = pills;
/**
 * The pills and the button to the market share one name in fed, so a change of that name has to be
 * made in both places.
 */
const byCategory = section(
  'Your coins by size',
  fed(
    'explore_portfolio_pill_funds',
    box(
      { flexDirection: 'row', gap: 8, subComponentDetails: { type: 'pills' }, defaultItem: large },
      ...pills.map((pill) => node('pills', { variant: 'secondary', ...pill })),
    ),
  ),
  growth,
  fed(
    'listContainer_portfolio_filter_main',
    box({ flexDirection: 'row', gap: 8 }, note('Today'), box({}, strong(''))),
  ),
  fed(
    'listContainer_portfolioAsset_assetCard_main',
    node(
      'listContainer',
      {
        space: '1b',
        cardTemplate: node('AssetCardLiteMF', { item: {}, actions: { onClick: open('ASSET') } }),
      },
      note('You do not hold any of these yet.'),
    ),
  ),
  fed(
    'explore_portfolio_pill_funds',
    button('See the market', open('MARKET'), { component: 'explore_button' }),
  ),
);

const help = {
  ...node(
    'bottomSheet',
    { actions: { onClose: { name: 'closeBottomSheet' } } },
    text('What this page shows', { variant: 'header3', weight: 700, mb: 'sm' }),
    note('This compares your coins with the same money invested in the overall market.'),
    box({ pt: 'lg' }, button('Got it', { name: 'closeBottomSheet' })),
  ),
  name: HELP,
};

/**
 * Without coins this is an empty array, so neither the heading nor an empty tile appears. The
 * chart node gets no points here; pie supplies them.
 */
function spread(caller: Caller): readonly TypedNode[] {
  const coins = legend(caller);
  return coins.length ? [section('Your allocation', tile(node('simplePieChart'), ...coins))] : [];
}

/**
 * The caller matters only for the allocation. All the other components are the same objects for
 * every user, so they must not be changed per request.
 */
export function analysis(_: unknown, caller: Caller): PageAnswer {
  return {
    pageAttributes: { stickyHeaderIndex: 1 },
    components: [
      header,
      worth,
      lines,
      chart,
      box({ px: 'sm', pt: 'lg' }, ...spread(caller)),
      box({ px: 'sm', pb: 'xl' }, byCategory),
      help,
    ],
  };
}
