import type { Page } from '@/core/layout';
import { box, button, fed, note } from '@/core/nodes';
import {
  chosenBy,
  header,
  initialState,
  line,
  pill,
  pills,
  placeholder,
  section,
  strong,
  tile,
} from '../../parts';
import { coins, priceOf } from '../../world/market';

const TABS = ['COINS', 'FUNDS'];
const NESTED = ['Open', 'Done'];

/** The orders of one tab inside a tab. */
export const ordersOfTab = ({ params = {} }: { params?: { tabName?: string } }): Page =>
  box(
    { py: 'sm', gap: 12 },
    strong(params.tabName === 'Done' ? 'These are done' : 'These are open'),
    ...coins.slice(0, 8).map((coin) => tile(line(coin.name, `₹${priceOf(coin).ltp_rate}`))),
  );

const body = (index: number): Page => ({
  type: 'dynamicNestedTabBody',
  attributes: {
    nestedTabs: NESTED,
    dataFetchDetails: { query: 'getOrdersOfTab', componentLoadingStateJSON: placeholder(320) },
  },
  uid: TABS[index],
});

const closedFunds = {
  selectedParentIndex: 1,
  selectedNestedIndex: 1,
  selectedNestedName: 'Done',
};
const STEP = 'dynamicTabCurrentIndex';
const steps = ['Placed', 'Matched', 'Settled'];

/** A screen of tabs inside tabs, which actions may choose, too. */
export const myOrders = () => ({
  pageAttributes: { stickyHeaderIndex: 1, removePtr: true },
  components: [
    header('My orders'),
    initialState({ [STEP]: 0, assetHomeSelectedTab: 'COINS', nestedSelectedTabData: {} }),
    fed('math_expression_main', {
      type: 'collapsibleTabContainer',
      attributes: {
        hasHeader: true,
        tabNames: ['Coins', 'Funds'],
        tabRoutes: TABS,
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
      subComponents: [
        section(
          'An order takes three steps',
          pills(
            ...steps.map((name, currentIndex) =>
              chosenBy(STEP, currentIndex, pill(name, { name: 'handleTabChange', params: { currentIndex } })),
            ),
          ),
          note('We tell you when yours has made the next one.'),
          button(
            'Funds that I have sold',
            {
              name: 'replacePage',
              params: {
                tabParams: { assetHomeSelectedTab: 'FUNDS', nestedSelectedTabData: { 1: closedFunds } },
              },
            },
            { variant: 'secondary', size: 'medium' },
          ),
        ),
        body(0),
        body(1),
      ],
    }),
  ] satisfies readonly Page[],
});
