/*
 * Builds the home of an asset class: a heading with the user's figures above a set of tabs. The
 * class is found from the request, `tabsOf` decides which tabs it has, and `assetHome` spreads
 * that one list into names, routes, nested tabs and bodies. `explore` gives the content of the
 * first tab separately, chosen from `DISCOVER` by the same class. To give a class a first tab of
 * this kind, an entry in `DISCOVER` is enough, as `tabsOf` looks there too.
 */
import type { TypedNode } from '@/core/layout';
import { backArrow, box, node, note, text } from '@/core/nodes';
import { innerHeaderRow, section, stored, strong, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { fundFilterPill, fundMarket, fundSearch, fundsToDiscover } from '../funds/home';
import { movers, popular } from '../home/pages';
import { CLASSES, type Class, classNamed, liveHeld, liveShares, whileHolding } from '../portfolio/classes';
import { usStocksToDiscover } from '../stocks/usHome';
import { categories, query } from './categories';

/**
 * The class can come under either name. `assetHome` accepts both and prefers `asset`, while
 * `explore` reads `asset` alone.
 */
interface Asked {
  params?: { asset?: string; assetType?: string };
}

/**
 * The parts from the home page are wrapped to get the same side padding as the section below them.
 */
const coinsToDiscover = ({ origin }: Caller): PageAnswer => [
  box({ px: 'sm' }, popular(origin)),
  box({ px: 'sm' }, movers(origin)),
  box(
    { px: 'sm', pt: 'lg' },
    section(
      'Good to know',
      tile(strong('Prices move at night, too'), note('Crypto trades 24x7, all year round.')),
      tile(strong('Start small'), note('₹100 is enough to see how it works.')),
    ),
  ),
];

/** The first tab of each home, from the area of the class. A home without one begins with the user's holdings. */
const DISCOVER: Partial<Record<Class, (caller: Caller) => PageAnswer>> = {
  CRYPTO: coinsToDiscover,
  MUTUAL_FUNDS: fundsToDiscover,
  USST: usStocksToDiscover,
};

/** The first tab of the home of an asset class. */
export const explore = ({ params = {} }: Asked, caller: Caller): PageAnswer =>
  DISCOVER[classNamed(params.asset)]?.(caller) ?? [];

function heading(account: Account, assetClass: Class): TypedNode {
  // `summary` is the path under which the figures of this class are stored. The heading shows "--"
  // as the value until they are there, and the figures are placed inside `whileHolding`, which is
  // given the account and the class.
  const { title, summary } = CLASSES[assetClass];
  return box(
    { px: 'sm', pb: 'sm', gap: 4 },
    innerHeaderRow(
      backArrow,
      box({ flex: 1 }, text(title, { variant: 'title1', weight: 700, renderAs: 'h1' })),
      ...(assetClass === 'MUTUAL_FUNDS' ? [fundSearch] : []),
    ),
    whileHolding(
      account,
      assetClass,
      stored(`${summary}.current_value_formatted`, { value: '--', variant: 'header2', weight: 800 }),
      box(
        { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
        stored(`${summary}.profit_loss_percentage_formatted`, { value: '--', isMarketPrice: true }),
        stored(`${summary}.invested_value_with_fee_formatted_and_rounded`, {
          value: '--',
          suffix: ' invested',
          variant: 'body',
          weight: 400,
          color: 'grey01_black04',
        }),
      ),
    ),
  );
}

/**
 * One tab with all that the container needs for it. Keeping the four together means that a tab
 * cannot get the name of one and the body of another.
 */
interface Tab {
  name: string;
  /**
   * It also serves as the key of the nested tabs, so two tabs with nested ones must not share a
   * route.
   */
  route: 'ASSETHOME' | 'MARKET' | 'PORTFOLIO' | 'ORDERS';
  nested?: readonly string[];
  body: TypedNode;
}

/**
 * The order of the pushes is the order of the tabs. Crypto gets Explore, Market, Portfolio and
 * Orders; US stocks get Explore and Portfolio; Indian shares get Portfolio alone.
 */
function tabsOf(assetClass: Class): readonly Tab[] {
  const { asset } = CLASSES[assetClass];
  const tabs: Tab[] = [];
  if (DISCOVER[assetClass])
    tabs.push({
      name: 'Explore',
      route: 'ASSETHOME',
      body: node('explore', { route: { params: { asset } } }),
    });
  // Deposits have no entry in `DISCOVER`, so this does not add a second Explore tab. Their body is
  // a node of its own instead.
  if (assetClass === 'FIXED_DEPOSIT')
    tabs.push({ name: 'Explore', route: 'ASSETHOME', body: node('fdHome') });
  if (assetClass === 'CRYPTO')
    tabs.push({
      name: 'Market',
      route: 'MARKET',
      nested: categories.map(({ title }) => title),
      body: node('exchangePillTabLayout', { queryParams: query }),
    });
  if (assetClass === 'MUTUAL_FUNDS') tabs.push({ name: 'Market', route: 'MARKET', body: fundMarket });
  // This one has no condition, so each class has at least one tab and the container is never
  // empty.
  tabs.push({
    name: 'Portfolio',
    route: 'PORTFOLIO',
    body: node('newPortfolio', { pageName: 'PORTFOLIO_SCREEN', assetClass }),
  });
  // the orders for stocks have pages of their own
  if (assetClass !== 'USST' && assetClass !== 'INDIAN_STOCKS') {
    // The same names go to the orders node and to the tab, so the container and the page inside
    // agree on them.
    const nested = ['Open', 'History'];
    const body = node('orders', { assetClass, tab: 'Orders', nestedTabs: nested });
    tabs.push({ name: 'Orders', route: 'ORDERS', nested, body });
  }
  return tabs;
}

/** The home of one asset class: what there is, what the user has of it, and what they have ordered. */
export function assetHome({ params = {} }: Asked, caller: Caller): PageAnswer {
  const assetClass = classNamed(params.asset ?? params.assetType);
  // The names, the routes and the bodies below are all mapped from this list, so a position means
  // the same tab in each. With a single tab, `noTabView` is set.
  const tabs = tabsOf(assetClass);
  // The live nodes stand outside the container, before it. Inside, the heading comes before the
  // bodies, and funds have their filter pill ahead of both. In `nestedTabs` a tab without nested
  // ones is left out: for crypto the keys are MARKET and ORDERS.
  return [
    liveHeld,
    ...(assetClass === 'INDIAN_STOCKS' ? [liveShares] : []),
    node(
      'collapsibleTabContainer',
      {
        hasHeader: true,
        isFluidTab: true,
        individualWidthDiff: 8,
        noTabView: tabs.length === 1,
        tabNames: tabs.map(({ name }) => name),
        tabRoutes: tabs.map(({ route }) => route),
        nestedTabs: Object.fromEntries(
          tabs.flatMap(({ route, nested }) => (nested ? [[route, nested]] : [])),
        ),
        actions: {
          onTabSwitch: { name: 'handleAssetHomeTabularSwitch' },
          onNestedTabClick: { name: 'handleTabularNestedTabClick' },
          onRefresh: { name: 'handleTabularOnRefresh' },
        },
      },
      ...(assetClass === 'MUTUAL_FUNDS' ? [fundFilterPill] : []),
      heading(signedIn(caller), assetClass),
      ...tabs.map(({ body }) => body),
    ),
  ];
}
