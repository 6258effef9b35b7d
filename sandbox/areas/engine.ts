import { setTimeout as sleep } from 'node:timers/promises';
import { type Area, Refusal } from '../area';
import { linkedPage } from '../pages/account';
import { actionsPage, actionsTarget } from '../pages/actions';
import {
  coinHolding,
  coinPerformance,
  enginePage,
  ordered,
  orderPad,
  orderPreview,
  pageFooter,
} from '../pages/engine';
import { hookAnswers } from '../pages/hookAnswers';
import { hooksPage } from '../pages/hooks';

/** What layouts can do by themselves, to be tried on pages of their own. */
export const engine: Area = {
  feeds: hookAnswers.feeds,
  operations: {
    ...hookAnswers.operations,
    getActionFee: ({ params = {} }: { params?: { amount?: { value?: string } } }) => {
      const amount = Number(params.amount?.value);
      const actions_fee = amount ? `₹${(amount / 100).toFixed(2)} of ₹${amount}` : '';
      return { callback: { callbackParams: { stateUpdates: { actions_fee } } } };
    },
    placeActionOrder: async (_, { world }) => {
      await sleep(400);
      const actions_orders = world.requests.filter(({ name }) => name === 'placeActionOrder').length;
      return { callback: { callbackParams: { stateUpdates: { actions_orders } } } };
    },
    getActionFailure: () => {
      throw new Refusal(500, 'this always fails');
    },
    getActionDetails: async () => {
      await sleep(400);
      return { updateSubComponents: true, subComponents: [{ type: 'text', title: 'Bitcoin' }] };
    },
    checkAction: ({ params = {} }: { params?: { word?: string } }) =>
      params.word ? {} : { callback: { error: 'There is no word yet' } },
    getCoinHolding: coinHolding,
    getCoinPerformance: coinPerformance,
    getFooterComponent: pageFooter,
  },
  pages: {
    ACTIONS: actionsPage,
    ACTIONS_TARGET: actionsTarget,
    ENGINE: enginePage,
    ENGINE_ORDERED: ordered,
    ENGINE_PREVIEW: orderPreview,
    HOOKS: hooksPage,
    HOOKS_LINKED: linkedPage,
    TRADE_FORM_V2: orderPad,
  },
};
