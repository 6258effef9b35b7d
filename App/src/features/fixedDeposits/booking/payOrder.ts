import type { Action } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { navigate } from '@/core/navigation/navigation';
import { isWebAddress } from '@/core/platform/addresses';
import { type AnyRecord, readPath } from '@/core/records';
import { refusalIn, Unconfirmed } from '@/data/graphql/outcomes';
import { orderSentTo, placesToLook } from '@/features/shared/outcome/placesToLook';
import { tellEnd, tellFailure, unconfirmed } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

/** The pages that follow the payment. */
function endings(amount: unknown, months: unknown) {
  const sum = formatCurrency(amount, { precision: 0 });
  const ending = (key: string, params: AnyRecord) => ({
    key,
    pageName: 'FD_FEEDBACK',
    params: { ...params, forFD: true },
  });
  return [
    ending('SUCCESS', {
      orderStatus: 'SUCCESS',
      title: 'Congratulations!',
      message: `Your order to create a Bajaj Fixed Deposit of ${sum} for ${months} months has been placed successfully. You can expect the Fixed Deposit Receipt from Bajaj in the next 48-72 hours.`,
    }),
    ending('FAILURE', {
      orderStatus: 'FAILED',
      title: 'Failed!',
      message: `Your order to start an FD worth ${sum} was unsuccessful`,
    }),
  ];
}

/** Splits an encoded payment link into the address of the issuer's page and the message to send there. */
export function readPaymentLink(link: unknown) {
  let text = String(link ?? '');
  try {
    text = decodeURIComponent(text);
  } catch {
    // the link was not encoded, so it is used as it is
  }
  const [paymentURL, msg] = text.replaceAll('+', ' ').split('?msg=');
  return { paymentURL, msg };
}

export const words = {
  refused: 'Your deposit was not ordered. Please try again',
  unconfirmed: unconfirmed('your orders', 'your deposit'),
  done: 'Your deposit is ordered, but not paid. You can see it in your orders',
  sent: orderSentTo(placesToLook.depositOrders),
};

interface Answered {
  result?: unknown;
  /** What the order was sent with. */
  variables?: AnyRecord;
}

/** Handles the answer to an order: opens the issuer's payment page, or tells the user what went wrong. */
export const handleFDOrderSuccess: Action<unknown, Answered> = ({ result, variables }) => {
  const answer = readPath(result, 'data.initFDOrder');
  if (readPath(answer, 'status') !== 'success')
    return tellFailure(refusalIn(answer) ?? new Unconfirmed('the answer does not tell'), words);
  const page = readPaymentLink(readPath(answer, 'data.payment_redirection_url'));
  if (!thisScreen().isInFront() || !isWebAddress(page.paymentURL)) return tellEnd('pending', words.done);
  const order = readPath(variables, 'data.orderData');
  return navigate('PG', {
    ...page,
    orderId: readPath(answer, 'data.order_id') as number | undefined,
    callbackURL: readPath(order, 'paymentRedirectUrl') as string | undefined,
    onFeedbackData: endings(
      readPath(order, 'order_details.fd_amount'),
      readPath(order, 'order_details.tenor_month'),
    ),
    forFD: true,
  });
};
