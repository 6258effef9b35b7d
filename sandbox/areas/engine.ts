/*
 * Registers one sandbox area: pages to open, and operations that nodes and actions call by name.
 * Several operations here answer with `callback.callbackParams.stateUpdates`, whose keys name the
 * state entries to change, so a key such as `actions_fee` has to match the entry that a page
 * reads. Feeds and operations of `hookAnswers` are spread in first, so an operation of the same
 * name further down replaces the one from there.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { type Area, Refusal, webPage } from '../area';
import { linkedPage } from '../pages/engine/account';
import { actionsPage } from '../pages/engine/actions';
import { answersPage, articlePage } from '../pages/engine/articles';
import { coinHolding, coinPerformance, enginePage, pageFooter } from '../pages/engine/coin';
import { hookAnswers } from '../pages/engine/hookAnswers';
import { hooksPage } from '../pages/engine/hooks';
import { myOrders, ordersOfTab } from '../pages/engine/myOrders';
import { ordered, orderPad, orderPreview } from '../pages/engine/order';
import { line } from '../pages/nodes';

/** What layouts can do by themselves, to be tried on pages of their own. */
export const engine: Area = {
  feeds: hookAnswers.feeds,
  operations: {
    ...hookAnswers.operations,
    // The fee is one percent: an amount of "500" gives "₹5.00 of ₹500". A missing, zero or
    // non-numeric amount is falsy after `Number`, so the fee text becomes empty.
    getActionFee: ({ params = {} }: { params?: { amount?: { value?: string } } }) => {
      const amount = Number(params.amount?.value);
      const actions_fee = amount ? `₹${(amount / 100).toFixed(2)} of ₹${amount}` : '';
      return { callback: { callbackParams: { stateUpdates: { actions_fee } } } };
    },
    placeActionOrder: async (_, { world }) => {
      await sleep(400);
      // Counted after the wait, so orders logged during those 400 ms are in the number too.
      const actions_orders = world.requests.filter(({ name }) => name === 'placeActionOrder').length;
      return { callback: { callbackParams: { stateUpdates: { actions_orders } } } };
    },
    getActionFailure: () => {
      throw new Refusal(500, 'this always fails');
    },
    getActionDetails: async () => {
      await sleep(400);
      const subComponents = [line('Nifty 50 index fund', '60 %'), line('Gold fund', '40 %')];
      return { updateSubComponents: true, subComponents };
    },
    getActionDevice: ({ params = {} }: { params?: { actions_kept?: string } }) => {
      // A non-empty string counts as kept, even "0" or "false".
      const actions_kept = params.actions_kept ? 'is remembered' : 'is forgotten';
      return { callback: { callbackParams: { stateUpdates: { actions_kept } } } };
    },
    getOrdersOfTab: ordersOfTab,
    // An empty answer lets the action go on, while `callback.error` carries the text to show.
    checkAction: ({ params = {} }: { params?: { word?: string } }) =>
      params.word ? {} : { callback: { error: 'Choose a goal first' } },
    getCoinHolding: coinHolding,
    getCoinPerformance: coinPerformance,
    getFooterComponent: pageFooter,
  },
  rest: {
    'GET /pay': () => webPage('Payment', '<h1>₹500</h1><p>In the sandbox no money moves.</p>'),
  },
  pages: {
    ACTIONS: actionsPage,
    ACTIONS_ANSWERS: answersPage,
    ACTIONS_ARTICLE: articlePage,
    ACTIONS_ORDERS: myOrders,
    ENGINE: enginePage,
    ENGINE_ORDERED: ordered,
    ENGINE_PREVIEW: orderPreview,
    HOOKS: hooksPage,
    HOOKS_LINKED: linkedPage,
    TRADE_FORM_V2: orderPad,
  },
};
