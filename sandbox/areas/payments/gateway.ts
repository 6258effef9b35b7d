/*
 * Lets the user invest in one fixed fund and pay for it on a bank's page. The typed amount sits in
 * the page's state, and the button sends it by the name of its entry to the operation. The
 * operation orders the fund and answers with a callback that takes the app to the payment page,
 * with the order's id and the addresses for that payment.
 */
import { parseAmount } from '@/core/money/parse';
import { backArrow, note, text } from '@/core/nodes';
import { checkedAmount, headerRow, initialState, page as pageOf, spending, strong, tile } from '../../parts';
import { type Answer, type Area, signedIn } from '../../server/area';
import { buyFund, fundNamed } from '../../world/fundOrders';
import { rupees } from '../../world/market';
import { payAddresses } from '../outsideServices/payment';

/**
 * The initial state, the input, the button and the mutation share this name; they must agree, or
 * the amount does not reach the operation.
 */
const AMOUNT = 'outside_amount_textInput_main';
/**
 * Used for both the name on the page and the order, so the user buys the fund they see.
 */
const SYMBOL = 'NIFTY50';

/** Orders a fund, which is paid on the page of a bank. */
const payOutside: Answer = ({ params = {} }: { params?: { amount?: { value?: string } } }, caller) => {
  const amount = parseAmount(params.amount?.value) ?? 0;
  const { payment } = buyFund(signedIn(caller), { symbol: SYMBOL, amount });
  // Success and failure get the same target and parameters, so the key does not choose the page.
  const shown = { pageName: 'SUCCESS', params: { asset: 'MUTUAL_FUNDS', flowType: 'payment', amount } };
  const callbackParams = {
    page: 'GENERIC_PAYMENT_GATEWAY',
    params: {
      orderId: payment.id,
      ...payAddresses(payment, caller.origin),
      onFeedbackData: ['SUCCESS', 'FAILURE'].map((key) => ({ key, ...shown })),
    },
  };
  return { callback: { functionName: 'goToPage', callbackParams } };
};

/**
 * The messages spell out the two numbers again, so a new limit needs its message changed as well.
 */
const limits = {
  min: 100,
  max: 1_000_000,
  minErrorMessage: `Invest ${rupees(100, 0)} or more`,
  maxErrorMessage: `Invest ${rupees(1_000_000, 0)} at most`,
};

/** Payments on a page outside of the app. */
export const gateway: Area = {
  operations: { payOutside },
  pages: {
    getWebViewPaymentLayout: [
      headerRow(backArrow, text('Your bank', { variant: 'title1', weight: 700, renderAs: 'h1' })),
    ],
    PAY_OUTSIDE: pageOf(
      'Invest',
      initialState({ [AMOUNT]: { value: '', error: '' } }),
      tile(
        strong(fundNamed(SYMBOL).name),
        note('You pay on your bank’s page, in multiples of ₹100.'),
        checkedAmount(AMOUNT, limits),
        ...spending(AMOUNT, 'Invest', {
          name: 'callAPI',
          params: {
            queries: [
              { name: 'payOutside', type: 'mutation', variables: { identifiers: { amount: AMOUNT } } },
            ],
          },
        }),
      ),
    ),
  },
};
