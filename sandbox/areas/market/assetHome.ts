import { backArrow, box, node, note, text } from '@/core/nodes';
import { live, section, strong, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { rupees } from '../../world/market';
import { portfolioOf } from '../../world/wallet';
import { movers, popular } from '../home/pages';
import { categories, filter, query } from './categories';

interface Asked {
  params?: { asset?: string };
}

const SUMMARY = 'portfolioData.portfolio_summary';

function worth(caller: Caller) {
  const { current_value, invested_value } = portfolioOf(signedIn(caller), caller.origin).portfolio_summary;
  return box(
    { px: 'sm', pb: 'sm', gap: 4 },
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56 },
      backArrow,
      text('Crypto', { variant: 'title1', weight: 700, renderAs: 'h1' }),
    ),
    note('Your coins'),
    live(`${SUMMARY}.current_value_formatted`, {
      value: rupees(current_value),
      variant: 'header2',
      weight: 800,
    }),
    live(`${SUMMARY}.invested_value_with_fee_formatted_and_rounded`, {
      value: rupees(invested_value),
      suffix: ' invested',
      variant: 'body',
      weight: 400,
      color: 'grey01_black04',
    }),
  );
}

const ORDERS = ['Open', 'Closed'];
const orders = (assetClass: string) => node('orders', { assetClass, tab: 'Orders', nestedTabs: ORDERS });

/** For classes of which there is no more to see yet. */
const onlyOrders = (title: string, assetClass: string): PageAnswer => [
  node(
    'collapsibleTabContainer',
    {
      hasHeader: true,
      noTabView: true,
      tabRoutes: ['ORDERS'],
      nestedTabs: { ORDERS },
      actions: {
        onNestedTabClick: { name: 'handleTabularNestedTabClick' },
        onRefresh: { name: 'handleTabularOnRefresh' },
      },
    },
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, px: 'sm' },
      backArrow,
      text(title, { variant: 'title1', weight: 700, renderAs: 'h1' }),
    ),
    orders(assetClass),
  ),
];

/** The home of one asset class. So far the coins have one. */
export function assetHome({ params = {} }: Asked, caller: Caller): PageAnswer {
  const { asset = '' } = params;
  if (/fixed|^fd$/i.test(asset)) return onlyOrders('Fixed deposits', 'FIXED_DEPOSIT');
  if (/mutual|^mf$/i.test(asset)) return onlyOrders('Mutual funds', 'MUTUAL_FUNDS');
  const { type, isFilter, ...look } = filter('marketcap').bottomFilter;
  return [
    node(
      'collapsibleTabContainer',
      {
        hasHeader: true,
        tabNames: ['Explore', 'Market', 'Portfolio', 'Orders'],
        tabRoutes: ['ASSETHOME', 'MARKET', 'PORTFOLIO', 'ORDERS'],
        nestedTabs: { MARKET: categories.map(({ title }) => title), ORDERS },
        actions: {
          onTabSwitch: { name: 'handleAssetHomeTabularSwitch' },
          onNestedTabClick: { name: 'handleTabularNestedTabClick' },
          onRefresh: { name: 'handleTabularOnRefresh' },
        },
      },
      node('dropDownFilterV2', { ...look, isAbsoluteFilter: true }),
      worth(caller),
      node('explore', { route: { params: { asset: 'CRYPTO' } } }),
      node('exchangePillTabLayout', { queryParams: query }),
      node('newPortfolio', { pageName: 'PORTFOLIO_SCREEN', assetClass: 'CRYPTO' }),
      orders('CRYPTO'),
    ),
  ];
}

/** What there is to discover among the coins. */
export const explore = (_: unknown, { origin }: Caller): PageAnswer => [
  box({ px: 'sm' }, popular(origin)),
  box({ px: 'sm' }, movers(origin)),
  box(
    { px: 'sm', pt: 'lg' },
    section(
      'Good to know',
      tile(
        strong('Prices move at night, too'),
        note('Coins are traded around the clock, all days of the year.'),
      ),
      tile(strong('Begin small'), note('₹100 is enough to see how it works.')),
    ),
  ),
];
