/*
 * Joins the pages and the operations they call into one area, and exports it in a list with the
 * money area. Pages name an operation in a query or action, and the operation answers with state
 * updates, an error or new nodes. Page and answer therefore agree by names alone, such as
 * `actions_fee`, which the compiler doesn't compare.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { line } from '../../parts';
import { type Area, Refusal } from '../../server/area';
import { ordersOfKind } from '../trading/orders';
import { actionsPage } from './actions';
import { articlePage } from './articles';
import { coinHolding, coinPerformance, enginePage } from './coin';
import { hooksPage } from './hooks';
import { money } from './money';
import { myOrders } from './myOrders';

/** Pages on which everything that layouts can do by themselves can be tried, by people and by tests. */
const common: Area = {
  operations: {
    getActionFee: ({ params = {} }: { params?: { amount?: { value?: string } } }) => {
      const amount = Number(params.amount?.value);
      // Both NaN and 0 are falsy, so they give an empty text. An amount of "250" gives "₹2.50 of
      // ₹250".
      const actions_fee = amount ? `₹${(amount / 100).toFixed(2)} of ₹${amount}` : '';
      return { callback: { callbackParams: { stateUpdates: { actions_fee } } } };
    },
    placeActionOrder: async (_, { world }) => {
      await sleep(400);
      // The number comes from the request log of the world, so no counter has to be kept or reset
      // here.
      const actions_orders = world.requests.filter(({ name }) => name === 'placeActionOrder').length;
      return { callback: { callbackParams: { stateUpdates: { actions_orders } } } };
    },
    getActionFailure: () => {
      // Thrown, not returned, so that the caller meets a real failure with status 500.
      throw new Refusal(500, 'this always fails');
    },
    getActionDetails: async () => {
      await sleep(400);
      const subComponents = [line('Nifty 50 index fund', '60 %'), line('Gold fund', '40 %')];
      // The flag goes with the nodes: this answer brings new children instead of state updates.
      return { updateSubComponents: true, subComponents };
    },
    getActionDevice: ({ params = {} }: { params?: { actions_kept?: string } }) => {
      // Missing and empty values both count as forgotten.
      const actions_kept = params.actions_kept ? 'is remembered' : 'is forgotten';
      return { callback: { callbackParams: { stateUpdates: { actions_kept } } } };
    },
    getCoinOrders: ordersOfKind('COINS'),
    getFundOrders: ordersOfKind('FUNDS'),
    checkAction: ({ params = {} }: { params?: { word?: string } }) =>
      params.word ? {} : { callback: { error: 'Choose a goal first' } },
    getCoinHolding: coinHolding,
    getCoinPerformance: coinPerformance,
  },
  pages: {
    ACTIONS: actionsPage,
    ACTIONS_ARTICLE: articlePage,
    ACTIONS_ORDERS: myOrders,
    ENGINE: enginePage,
    HOOKS: hooksPage,
  },
};

/**
 * Each area stays whole here, and merging them is left to the reader of the list.
 */
export const engine: readonly Area[] = [common, money];
