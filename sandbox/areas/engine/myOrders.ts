/*
 * Lays out a page of orders with the tabs Coins and Funds, each split into Open and Done. Which
 * tab shows depends on two state entries, assetHomeSelectedTab and nestedSelectedTabData, and the
 * button for sold funds passes new values for both. Each tab body names the query that loads its
 * orders.
 */
import type { ActionRequest } from '@/core/layout';
import { button, fed, node, note } from '@/core/nodes';
import { choice, initialState, page, pills, placeholder, section } from '../../parts';

const NESTED = ['Open', 'Done'];

/** The body of a tab, which loads its own orders. */
const body = (query: string) =>
  node('dynamicNestedTabBody', {
    nestedTabs: NESTED,
    dataFetchDetails: { query, componentLoadingStateJSON: placeholder(320) },
  });

/**
 * The same entry gets its start value 0 in the page's initial state and marks the chosen step
 * pill.
 */
const STEP = 'dynamicTabCurrentIndex';
const steps = ['Placed', 'Matched', 'Settled'];
const toStep = (currentIndex: number): ActionRequest => ({
  name: 'handleTabChange',
  params: { currentIndex },
});

/**
 * Indices count from 0, so this is the second tab, Funds, and its second nested tab. The name has
 * to be the one at that index in NESTED. toSoldFunds files this under the key 1, where updateProps
 * of the container looks for it.
 */
const soldFunds = { selectedParentIndex: 1, selectedNestedIndex: 1, selectedNestedName: 'Done' };
const toSoldFunds: ActionRequest = {
  name: 'replacePage',
  params: { tabParams: { assetHomeSelectedTab: 'FUNDS', nestedSelectedTabData: { 1: soldFunds } } },
};

/**
 * The comparison turns a route into an index: FUNDS gives 1, and any other value gives 0. The
 * order of tabNames, tabRoutes and the two bodies therefore has to stay the same.
 */
const tabs = page(
  'My orders',
  initialState({ [STEP]: 0, assetHomeSelectedTab: 'COINS', nestedSelectedTabData: {} }),
  fed(
    'math_expression_main',
    node(
      'collapsibleTabContainer',
      {
        hasHeader: true,
        tabNames: ['Coins', 'Funds'],
        tabRoutes: ['COINS', 'FUNDS'],
        nestedTabs: { COINS: NESTED, FUNDS: NESTED },
        operation: 'equal',
        identifiers: { value: 'assetHomeSelectedTab', compareToValue: 'FUNDS' },
        updateProps: { selectedNestedTabIndex: 'nestedSelectedTabData.1.selectedNestedIndex' },
        success: { selectedTabIndex: 1 },
        failure: { selectedTabIndex: 0 },
        actions: {
          onTabSwitch: { name: 'handleAssetHomeTabularSwitch' },
          onNestedTabClick: { name: 'handleTabularNestedTabClick' },
          onRefresh: { name: 'handleTabularOnRefresh' },
        },
      },
      section(
        'An order takes three steps',
        pills(...steps.map((name, i) => choice(STEP, i, name, toStep(i)))),
        note('We will tell you when yours moves to the next one.'),
        button('Funds I have sold', toSoldFunds, { variant: 'secondary', size: 'medium' }),
      ),
      body('getCoinOrders'),
      body('getFundOrders'),
    ),
  ),
);

/** A screen of tabs inside tabs, which actions may choose, too. They bring their own pull to refresh. */
export const myOrders = { ...tabs, pageAttributes: { ...tabs.pageAttributes, removePtr: true } };
