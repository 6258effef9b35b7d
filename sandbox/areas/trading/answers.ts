import { type Answer, type Area, type Caller, Refusal, signedIn, webPage } from '../../server/area';
import { fateOf, magicAmounts, never } from '../../world/fates';
import { type CoinOrder, coinOrdersOf, MOMENT, place, settle } from '../../world/orders';
import { look } from '../outsideServices/look';
import { offers } from './offers';
import { receipt } from './orders';
import { limitPad, orderPad, tradeInput } from './pad';
import { preview } from './preview';
import { loader, result } from './result';

/** Answers an order. A refusal costs the user nothing. */
const ordering =
  (answer: (order: CoinOrder, caller: Caller) => object): Answer =>
  ({ offerReferenceId = '' }: { offerReferenceId?: string }, caller) => {
    try {
      const placed = place(signedIn(caller), offerReferenceId);
      if (fateOf(placed.terms.amount) === 'isNeverAnswered') return never();
      const data = { order_id: placed.id, ...answer(placed, caller) };
      return {
        success: true,
        code: 200,
        mType: 'TRADE',
        msg: `Your order for ${placed.title} is placed`,
        data,
      };
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return { success: false, code: error.status, mType: 'TRADE', msg: error.message };
    }
  };

const accepted = ordering(() => ({ status: 'SUCCESS' }));

/** The state of an instant order, in the terms of the exchange. */
function progress({ id, state }: CoinOrder) {
  const isDone = state === 'SUCCESS' || state === 'PARTIAL';
  const [status, order_status] = isDone
    ? ['SUCCESS', 'SUCCESS']
    : state === 'FAILED'
      ? ['FAILED', 'FAILED']
      : ['PENDING', 'PROGRESS'];
  return { order_id: id, position_id: id, status, order_status, tradeType: 'REALTIME' };
}

const REASONS = ['Prices', 'Speed', 'Choice of coins', 'Other'];

const toHome = `ReactNativeWebView.postMessage(JSON.stringify({action:'OPEN',screen:'HOME'}))`;
const vantor = `${look}<style>body{justify-content:center}main{text-align:center}button{margin-top:24px}</style>
<main><h1>Vantor</h1><p>A product of its own, which is not part of this sandbox.</p>
<button class="main" onclick="${toHome}">Back to Orvanta</button></main>`;

/** Orders and their pages, and the site for professional traders. */
export const trading: Area = {
  operations: {
    ...offers,
    createLimitOrder: accepted,
    createSIPOrder: accepted,
    createOrderV2: ordering(({ id }) => ({
      position_id: id,
      status: 'PENDING',
      polling_frequency: 1000,
      polling_timeout: 3000,
    })),
    createTrade: ordering((placed, caller) => {
      settle(signedIn(caller), placed.placedAt + MOMENT);
      return { status: progress(placed).status };
    }),
    getTradeInputData: tradeInput,
    tradePollingV2: ({ params = {} }: { params?: { order_id?: string } }, caller) => {
      const found = coinOrdersOf(signedIn(caller)).find(({ id }) => id === params.order_id);
      if (!found) throw new Refusal(404, 'We could not find this order');
      return fateOf(found.terms.amount) === 'isNeverTold' ? never() : progress(found);
    },
  },
  rest: {
    'GET /api/v1/rating_reasons': () => ({
      success: true,
      data: REASONS.map((reason, id) => ({ id, reason })),
    }),
    'POST /api/v1/in_app_rating/create': () => ({ success: true }),
    'GET /vantor': () => webPage('Vantor', vantor),
  },
  pages: {
    RECEIPT: receipt,
    TRADE_FORM_V2: orderPad,
    'getTradeLayout TradeFeedback': result,
    'getTradeLayout TradeLimit': limitPad,
    'getTradeLayout TradePreview': preview,
    getTradeLoaderLayout: loader,
  },
  endings: Object.fromEntries(Object.entries(magicAmounts).map(([amount, { words }]) => [amount, words])),
};
