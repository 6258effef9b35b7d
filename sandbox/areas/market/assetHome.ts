import type { Page } from '@/core/layout';
import { backArrow, box, node, note, text } from '@/core/nodes';
import { line, page, row, section, strong, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { rupees } from '../../world/market';
import { ordersOf } from '../../world/orders';
import { portfolioOf } from '../../world/wallet';
import { movers, popular } from '../home/pages';
import { categories, filter, query } from './categories';

interface Asked {
  params?: { asset?: string };
}

const side = (...nodes: Page[]) => box({ px: 'sm', pt: 'sm', gap: 12 }, ...nodes);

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
    text(rupees(current_value), { variant: 'header2', weight: 800 }),
    note(`${rupees(invested_value)} invested`),
  );
}

const holdings = (caller: Caller) =>
  Object.values(portfolioOf(signedIn(caller), caller.origin).portfolio_balance).map(
    ({ name, current_value }) => tile(line(name, rupees(current_value))),
  );
const orders = (caller: Caller) =>
  ordersOf(signedIn(caller)).map(({ title, amount, words }) =>
    tile(row(strong(title), strong(amount)), note(words)),
  );

/** The home of one asset class. So far the coins have one. */
export function assetHome({ params = {} }: Asked, caller: Caller): PageAnswer {
  if (/fixed|^fd$/i.test(params.asset ?? ''))
    return page('Fixed deposits', note('No bank offers a deposit at the moment.'));
  const { type, isFilter, ...look } = filter('marketcap').bottomFilter;
  return [
    node(
      'collapsibleTabContainer',
      {
        hasHeader: true,
        tabNames: ['Explore', 'Market', 'Portfolio', 'Orders'],
        tabRoutes: ['ASSETHOME', 'MARKET', 'PORTFOLIO', 'ORDERS'],
        nestedTabs: { MARKET: categories.map(({ title }) => title) },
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
      side(...holdings(caller)),
      side(...orders(caller)),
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
