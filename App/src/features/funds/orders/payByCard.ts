import type { Action } from '@/core/layout';
import { goBack, navigate } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { CREATE_MUTUAL_FUNDS_ORDER } from '@/data/catalogue/funds';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { store } from '@/data/store/store';
import { orderSentTo, placesToLook } from '@/features/shared/outcome/placesToLook';
import { followSent } from '@/sdui/kit/followSent';
import { tellEnd, tellFailure } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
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

/** Orders units, and answers with the page on which they are paid. */
async function createOrder(order: AnyRecord): Promise<PaymentPage> {
  const { mfPaymentRTARoute, mfEncryptedUUID } = store.getState().user;
  const params = { ...order, mfVersion: 'v2', mfPaymentRTARoute, mfEncryptedUUID };
  const answer = await send(CREATE_MUTUAL_FUNDS_ORDER, { params }, { tellsSuccess: true });
  const name = readPath(answer, 'data.pageName');
  const payment = readPath(answer, 'data.params');
  if (!name || !isRecord(payment)) throw new Unconfirmed('the order has no page to pay on');
  const { paymentUrl, callBackUrl, ...others } = payment;
  const page = { paymentURL: paymentUrl, callbackURL: callBackUrl, gatewayTheme: 'light', popStackCount: 2 };
  return { name: String(name).toUpperCase(), params: { ...others, ...page } };
}

const unpaid = 'Your order was placed, but is not paid. You can see it in your orders';
const words = {
  refused: 'Something went wrong! Please try again.',
  unconfirmed: 'We could not confirm this. Please check your orders before you try again',
  done: unpaid,
};

/** Places the order, to be paid in the way that the user has chosen, and leads to the page for that. */
export const mutualFundPaymentCardClick: Action<CardParams> = async ({ params }) => {
  const { transition_page = 'GENERIC_LOADING_SCREEN', category, subCategory, assetName } = params;
  logFundEvent(
    'Trade Payment Option Clicked',
    { category, subCategory, schemeName: assetName },
    { trade_type: tradeType(params.orderType), payment_mode: params.payment_info?.payment_type },
  );
  const order = createOrder(params);
  followSent(order, thisScreen(), orderSentTo(placesToLook.fundOrders));
  navigate<string>(transition_page, ticket('underWay', order));
  const loading = thisScreen();
  try {
    const page = await order;
    if (loading.isInFront()) navigate<string>(page.name, page.params);
    else tellEnd('pending', unpaid);
  } catch (error) {
    tellFailure(error, words);
    if (loading.isInFront()) goBack();
    throw error;
  }
};
