import type { Action } from '@/core/layout';
import { goBack, navigate } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { CREATE_MUTUAL_FUNDS_ORDER } from '@/data/catalogue/funds';
import { send } from '@/data/graphql/send';
import { store } from '@/data/store/store';
import { orderSentTo, placesToLook } from '@/features/shared/outcome/placesToLook';
import { carryOut } from '@/sdui/kit/carryOut';
import { ordering } from '@/sdui/kit/gated';
import { tellEnd, tellFailure, unconfirmed } from '@/sdui/kit/tellFailure';
import { type ThisScreen, thisScreen } from '@/sdui/kit/thisScreen';
import { logFundEvent, tradeType } from './fundEvent';

/** The parameters of the action. All of them are sent as the order. */
interface CardParams extends AnyRecord {
  transition_page?: string;
  orderType?: string;
  payment_info?: { payment_type?: string };
  category?: string;
  subCategory?: string;
  assetName?: string;
}

interface PaymentPage {
  name: string;
  params: AnyRecord;
}

/** The page on which the order is paid. */
function paymentIn(answer: unknown): PaymentPage | undefined {
  const name = readPath(answer, 'data.pageName');
  const payment = readPath(answer, 'data.params');
  if (!name || !isRecord(payment)) return undefined;
  const { paymentUrl, callBackUrl, ...others } = payment;
  const page = { paymentURL: paymentUrl, callbackURL: callBackUrl, gatewayTheme: 'light', popStackCount: 2 };
  return { name: String(name).toUpperCase(), params: { ...others, ...page } };
}

const unpaid = 'Your order was placed, but is not paid. You can see it in your orders';
const words = {
  refused: 'Something went wrong! Please try again.',
  unconfirmed: unconfirmed('your orders'),
  done: unpaid,
};

/** Places the order, to be paid in the way that the user has chosen, and leads to the page for that. */
export const mutualFundPaymentCardClick: Action<CardParams> = ordering((screen, { params }) => {
  const { transition_page = 'GENERIC_LOADING_SCREEN', category, subCategory, assetName } = params;
  logFundEvent(
    'Trade Payment Option Clicked',
    { category, subCategory, schemeName: assetName },
    { trade_type: tradeType(params.orderType), payment_mode: params.payment_info?.payment_type },
  );
  const { mfPaymentRTARoute, mfEncryptedUUID } = store.getState().user;
  const order = { ...params, mfVersion: 'v2', mfPaymentRTARoute, mfEncryptedUUID };
  let loading: ThisScreen = screen;
  return carryOut(screen, {
    operation: 'createMutualFundsOrder',
    send: () => send(CREATE_MUTUAL_FUNDS_ORDER, { params: order }, { tellsSuccess: true }),
    sent: orderSentTo(placesToLook.fundOrders),
    wait(outcome) {
      navigate<string>(transition_page, ticket('underWay', outcome));
      loading = thisScreen();
    },
    done: () => undefined,
    next(answer) {
      const page = paymentIn(answer);
      if (page && loading.isInFront()) return navigate<string>(page.name, page.params);
      tellEnd('pending', unpaid);
      if (page) return undefined;
      handleError(new Error('the order has no page to pay on'));
      return loading.isInFront() && goBack();
    },
    failed(error) {
      tellFailure(error, words);
      if (loading.isInFront()) goBack();
    },
  });
});
