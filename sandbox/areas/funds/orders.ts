/*
 * Takes a fund order from the form to its result. With the registrar, a purchase first passes a
 * guard that ends at the payment page. Placing the order then creates it together with a payment,
 * and answers with the payment page outside and with where to go for each outcome. Each outcome
 * carries the order id, by which the result page finds the order again.
 */
import { parseAmount } from '@/core/money/parse';
import { type Answer, type Area, Refusal, signedIn } from '../../server/area';
import { fateOf, never } from '../../world/fates';
import { buyFund, exitLoadOf, FUND, fundNamed, isUntold } from '../../world/fundOrders';
import { identityOf } from '../../world/identity';
import { toInvest } from '../auth/consents';
import { guarded } from '../auth/guarded';
import { payAddresses } from '../outsideServices/payment';
import { fundPad } from './orderPads';
import { loader, PAYMENT, paymentWays, RESULT, result, type Wanted } from './orderPages';

/** Places the order. It is paid on a page outside. */
const createOrder: Answer = ({ params = {} }: { params?: Wanted }, caller) => {
  const account = signedIn(caller);
  // Checked before `buyFund`, so a refused request leaves no order behind.
  if (identityOf(account).funds.signature !== 'PASS')
    throw new Refusal(400, 'Please open your account for funds first');
  const { scheme = '', amount = 0, trade_type, installment_day: day } = params;
  const isPlan = trade_type === 'SIP';
  const { order, payment } = buyFund(account, { symbol: scheme, amount, isFromPlan: isPlan, day });
  // The order is already placed here, so it exists even though the app gets no answer. Moving this
  // line up would lose that case.
  if (fateOf(amount, FUND.step) === 'isNeverAnswered') return never();
  const { paymentURL, callbackURL } = payAddresses(payment, caller.origin);
  // The keys are the outcomes of the payment, and the values are what the app is told about the
  // order. A successful payment still counts as 'PENDING' if the order is untold.
  const stateAfter = {
    SUCCESS: isUntold(order) ? 'PENDING' : 'SUCCESS',
    FAILURE: 'FAILED',
    PENDING: 'PENDING',
  };
  // The three outcomes lead to the same page and differ only in `orderStatus`.
  const onFeedbackData = Object.entries(stateAfter).map(([key, orderStatus]) => ({
    key,
    pageName: 'TRADEFEEDBACK',
    params: {
      pageName: RESULT,
      symbol: scheme,
      mode: 'BUY',
      apiData: { orderStatus, order_id: order.id },
    },
  }));
  const shown = { orderId: order.id, paymentUrl: paymentURL, callBackUrl: callbackURL, onFeedbackData };
  return { status: true, data: { pageName: 'generic_payment_gateway', params: shown } };
};

interface Begun {
  params?: {
    symbol?: string;
    /**
     * May come as text from the input field, hence the parsing in `beginPurchase`.
     */
    amount?: number | string;
    type?: string;
    day?: number;
    paymentFlow?: boolean;
  };
}

/** With the registrar, the page for the amount sends the purchase here, and the backend names the next page. */
const beginPurchase: Answer = ({ params = {} }: Begun, caller) => {
  const { symbol: scheme = '', type: trade_type = 'LUMPSUM', day, paymentFlow } = params;
  const { name: assetName, category, subCategory } = fundNamed(scheme);
  // An amount that gives no number becomes 0.
  const amount = parseAmount(params.amount) ?? 0;
  const fund = { assetName, category, subCategory };
  // Uses the field names of `Wanted`, because the payment page reads them from its params.
  const shown = { scheme, amount, trade_type, ...fund, installment_day: day, paymentFlow };
  return guarded(caller, {
    useCase: 'MUTUAL_FUND_TRADE',
    texts: toInvest(shown),
    final: () => ({ route: PAYMENT, params: shown }),
  });
};

/** Orders for funds: the form, the payment and the result. */
export const orders: Area = {
  operations: {
    beginFundPurchase: beginPurchase,
    createMutualFundsTradeOrder: createOrder,
    getExitLoadMF: ({ scheme = '', amount = 0 }: { scheme?: string; amount?: number }, caller) => {
      const exit_load = exitLoadOf(signedIn(caller), fundNamed(scheme), amount);
      // The exit load is worked out for this account and amount, while the tax is a fixed 0.
      return { data: { exit_load_resp: { exit_load }, tax_calculation: { tax_value: 0 } } };
    },
  },
  pages: {
    'getLayout mutualFundPaymentModeScreen': paymentWays,
    'getTradeLayout MutualFundTradeInputV2': fundPad,
    [`getTradeLayout ${RESULT}`]: result,
    getGenericLoaderLayout: loader,
  },
};
