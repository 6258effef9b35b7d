/*
 * Takes a deposit for Indian shares from the amount to its result. The first page proposes an
 * amount, and `payForShares` begins a payment and answers with a callback, either for a web page
 * or for a payment app. The app then asks `progress` with the deposit's id until the payment is no
 * longer open, and is sent to the result page. The payment record ties the steps together, so the
 * id has to be handed on at each of them.
 */
import type { ActionRequest } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { box, fed, node, note, text } from '@/core/nodes';
import {
  CURRENT_BALANCE,
  checkedAmount,
  DEPOSIT,
  initialState,
  line,
  page,
  spending,
  tile,
} from '../../parts';
import { type Answer, type Area, type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { mayTrade } from '../../world/identity';
import { grouped, rupees } from '../../world/market';
import { paymentOf, paymentsOf } from '../../world/paymentList';
import { begin, isOpen, leaveToBank } from '../../world/payments';
import { balanceOf } from '../../world/wallet';
import { payAddresses } from '../outsideServices/payment';
import { depositFor, type OrderParams, termsOf } from '../stocks/shareTerms';
import { UPI } from './deposit';
import { notYet } from './parts';
import { paymentEnd } from './result';

/**
 * Names the entry that holds the amount. The state, the input and both buttons refer to it.
 */
const SHARES = 'shares_amount_textInput_main';

/** Pays for Indian shares, on a page that the app watches or in a payment app. */
const payForShares: Answer = (
  { params = {} }: { params?: { way?: string; amount?: { value?: string } } },
  caller,
) => {
  const account = signedIn(caller);
  const amount = parseAmount(params.amount?.value) ?? 0;
  // The page makes the same check, but the operation is a request of its own. It has to stand
  // before `begin`, or a payment would be recorded for a user who may not trade.
  if (!mayTrade(account)) throw new Refusal(400, 'Please verify your identity first');
  // Anything other than 'APP' means the web page.
  const isByApp = params.way === 'APP';
  const way = isByApp ? 'UPI' : 'PAGE';
  const payment = begin(account, { purpose: 'DEPOSIT', way, currency: 'inr', amount });
  const { paymentURL: webURL } = payAddresses(payment, caller.origin);
  // Both callbacks carry these two values. The app needs `deposit_id` to ask for the progress of
  // this payment.
  const deposit = { deposit_id: payment.id, upi_app: isByApp ? 'demo' : '' };
  const nextPage = 'IE_PAYMENT_LOADING_SCREEN';
  // The payment app gets the page to show next and a wait of 30 seconds; the web way gets the
  // address to open.
  return {
    callback: isByApp
      ? {
          functionName: 'initRazorPayment',
          callbackParams: { params: { nextPage, nextPageParams: { ...deposit, waitTimeSeconds: 30 } } },
        }
      : {
          functionName: 'handleIEUPIPaymentIntent',
          callbackParams: { params: { webURL, title: 'Payment', ...deposit } },
        },
  };
};

/**
 * Sends the name of the entry rather than the amount. The value arrives at the operation as
 * `params.amount.value`, next to `way`.
 */
const pay = (way: string): ActionRequest => ({
  name: 'callAPI',
  params: {
    queries: [
      { name: 'payForShares', type: 'mutation', variables: { way, identifiers: { amount: SHARES } } },
    ],
    sent: {
      title: 'Your last payment was sent',
      words: 'Please check your transactions before you pay again.',
      look: { title: 'See your transactions', page: 'TRANSACTION_HISTORY', params: {} },
    },
  },
});
/**
 * The limits of UPI hold for both ways, the web page included. The messages are built from the
 * same constants, so they follow a change.
 */
const limits = {
  min: UPI.min,
  max: UPI.max,
  minErrorMessage: `Add ${rupees(UPI.min, 0)} or more`,
  maxErrorMessage: `You can add ${rupees(UPI.max, 0)} at most`,
};

/**
 * Names the page in its own answer, in the area's table and in the list of pages to load again, so
 * the three stay in step.
 */
const PAGE = 'IE_ADD_MONEY';
const TITLE = `${DEPOSIT} for Indian stocks`;

/** The page for the amount. It proposes what the user needs for the order from which they come. */
function moneyForShares({ params = {} }: { params?: OrderParams }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  if (!mayTrade(account)) return notYet(account, TITLE);
  const balance = balanceOf(account, 'inr');
  // Without a size the user does not come from an order, so nothing is proposed and the line about
  // the need is left out.
  const wanted = params.size ? depositFor(termsOf(params), caller) : 0;
  // Caps the proposal at what one payment allows. A need of 2,500 is proposed in full; for 150,000
  // the field gets 100,000, while the line on the page still names the whole need.
  const value = wanted ? grouped(Math.min(UPI.max, wanted), 0) : '';
  const shown = page(
    TITLE,
    initialState({ [SHARES]: { value, error: '' } }),
    tile(
      line(CURRENT_BALANCE, rupees(balance)),
      ...(wanted ? [line('You still need', `up to ${rupees(wanted, 0)}`)] : []),
    ),
    box({ height: 24 }),
    tile(
      note(`How much? From ${rupees(UPI.min, 0)} to ${rupees(UPI.max, 0)}`),
      checkedAmount(SHARES, limits),
      ...spending(SHARES, 'Pay on a web page', pay('PAGE')),
      ...spending(SHARES, 'Pay in an app', pay('APP'), { variant: 'secondary' }),
    ),
  );
  return { pageName: PAGE, ...shown };
}

/** Opens the result as soon as the payment has ended. */
const progress: Answer = ({ params = {} }: { params?: { deposit_id?: string } }, caller) => {
  const payment = paymentOf(signedIn(caller), params.deposit_id);
  // by the time the app asks, the user has paid in the payment app
  if (payment?.way === 'UPI' && payment.state === 'INITIATED') leaveToBank(payment);
  // Looks at the payment after the step above, so one that has ended there redirects in this same
  // answer. An unknown deposit and an open one both tell the app to go on waiting.
  return payment && !isOpen(payment)
    ? { shouldRedirect: true, redirectionPage: 'DYNAMIC', page: 'IE_DEPOSIT_FEEDBACK', params }
    : { shouldRedirect: false };
};
/** The result of the payment. If the app has waited in vain it names none: then the open payment counts. */
function shareDepositEnd(
  { params = {} }: { params?: { params?: { deposit_id?: string } } },
  caller: Caller,
): PageAnswer {
  const account = signedIn(caller);
  // A payment named by its id wins over the search. If neither finds one, `paymentEnd` shows its
  // page for an unknown payment.
  const payment = paymentOf(account, params.params?.deposit_id) ?? paymentsOf(account).find(isOpen);
  // these pages show the balance, so they are loaded again
  const refetch_pages = [PAGE, 'IE_TRADE', 'IE_ORDER_CHECK'];
  // Calls `paymentEnd` without another try, so the page offers the way to the wallet. The action
  // added to it runs on opening and names the pages to load again.
  return {
    ...paymentEnd(payment),
    onInit: { actions: [{ name: 'updateComponentState', params: { identifiers: { refetch_pages } } }] },
  };
}

/**
 * The same for each user, so it is built once. The bar starts at 0 inside a fed part, which the
 * app fills in as it waits.
 */
const shareWait = page(
  'Your payment',
  box(
    { gap: 24, pt: 'xxxl' },
    text('Waiting for your bank', { variant: 'header3', weight: 800, textAlign: 'center', renderAs: 'h1' }),
    fed(
      'genericProgressBarContainer_main',
      box({}, node('progressBar', { progressPercentage: 0, height: 4 })),
    ),
    note('You can leave this page. We will tell you when it is done.', { textAlign: 'center' }),
  ),
);

/** Deposits for Indian shares, which the app follows by itself. */
export const shareDeposit: Area = {
  operations: { payForShares, fetchIEDepositStatus: progress },
  pages: {
    [PAGE]: moneyForShares,
    IE_DEPOSIT_FEEDBACK: shareDepositEnd,
    getIEPaymentLoadingScreen: shareWait,
  },
};
