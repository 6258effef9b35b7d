/*
 * Plays through a deposit by UPI. The user picks or adds an ID on the first page, and the pay
 * operation then begins a payment and returns the web address at which it is made. A waiting page,
 * a status query and a result page cover what comes after. The ID list kept per account ties these
 * steps together: the first page shows it, the check of an ID reorders it, and the pay operation
 * refuses an ID that is not in it. The amount also decides a payment's fate, which can refuse it
 * or leave a request without an answer.
 */
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { box, button, node, note, text } from '@/core/nodes';
import { event, open, page } from '../../parts';
import {
  type Answer,
  type Area,
  type Caller,
  done,
  type PageAnswer,
  Refusal,
  signedIn,
} from '../../server/area';
import { perAccount } from '../../world/accounts';
import { fateOf, never } from '../../world/fates';
import { mayTrade } from '../../world/identity';
import { hasPast } from '../../world/ledger';
import { paymentOf, paymentsOf } from '../../world/paymentList';
import { begin } from '../../world/payments';
import { payAddresses } from '../outsideServices/payment';
import { UPI } from './deposit';
import { paymentEnd } from './result';

/** The user's UPI IDs, the last used one first. */
const idsOf = perAccount<string[]>((account) =>
  hasPast(account) ? [`${account.firstName.toLowerCase()}@demo`] : [],
);

const iconAt = (origin: string, name: string) =>
  `${origin}/halcyra-static-assets/icons/general/png/${name}.png`;

/**
 * The first ID is preselected, which works because verify moves the last checked one to the front.
 * The row for adding an ID is appended in any case, so the card is not empty for a new user: no
 * IDs give one row, "Your UPI ID", and two IDs give three, ending with "Another UPI ID".
 */
const rowsOf = (ids: readonly string[], origin: string) => [
  ...ids.map((upi_id, place) => ({
    id: upi_id,
    upi_id,
    vendor: 'Verified',
    coinIcon: iconAt(origin, 'upi'),
    selected: place === 0,
    isHaveRadioButton: true,
  })),
  {
    id: 'add',
    upi_id: ids.length ? 'Another UPI ID' : 'Your UPI ID',
    vendor: 'From any UPI app',
    coinIcon: iconAt(origin, 'plus_blue'),
    isHavePill: true,
    pillLabel: 'Add',
  },
];

const consent = [
  text('May we send you payment requests?', { variant: 'header3', weight: 800 }),
  note(
    'To pay by UPI, your UPI app gets a request from us each time you press "Pay". No money moves until you approve it there.',
    { mt: 'xs', mb: 'lg' },
  ),
  box(
    { gap: 8 },
    button('Yes, I agree', {
      name: 'handleConsent',
      params: { logServiceEvent: event('UPI Consent Given') },
    }),
    // the action that has opened the sheet also closes it
    button('Not now', { name: 'handleAddUpiId' }, { variant: 'secondary' }),
  ),
];

/** An amount as users write it: ₹500, but ₹500.50. */
const inWords = (amount: unknown) => formatCurrency(amount, { stripTrailingZeros: true });

/** The page on which the user chooses a UPI ID. */
function choosing({ params = {} }: { params?: { amount?: string } }, caller: Caller): PageAnswer {
  // The amount is only shown here. Its limits are checked in linkToPay, when the user pays.
  const amount = inWords(params.amount);
  const ids = idsOf(signedIn(caller));
  const { components, pageAttributes } = page(
    'Pay by UPI',
    text(amount, { variant: 'header2', weight: 800, textAlign: 'center', mt: 'sm' }),
    note('To your wallet', { textAlign: 'center', mb: 'lg' }),
    node('upiSelectionCard', {
      verifiedUpiIds: rowsOf(ids, caller.origin),
      subTitleColor: 'grey01_black04',
      pillVariant: 'secondary',
      bgRadius: 'lg',
      hrColor: 'black02',
      logServiceEvent: {
        UpiSelectionCard: event('UPI ID Selected'),
        handleAddUpiId: event('Add UPI ID Clicked'),
      },
    }),
    node('upiBottomSheet'),
  );
  // The consent sheet and the form for a new ID travel beside the components as fields of their
  // own. Without an ID the pay button is disabled, in line with linkToPay, which would refuse the
  // request.
  return {
    pageAttributes,
    components: [
      ...components,
      note(
        ids.length
          ? 'Come back here when you have paid.'
          : 'First add the UPI ID from which you want to pay.',
        {
          variant: 'label1',
          textAlign: 'center',
          mb: 'xs',
        },
      ),
      button(
        `Pay ${amount}`,
        { name: 'openPaymentApp', params: { logServiceEvent: event('UPI Pay Clicked') } },
        { disabled: !ids.length },
      ),
    ],
    acknowledgeBottomsheetJson: { components: consent },
    upiVerificationFormJson: {
      components: [node('upiIdVerificationForm', { logServiceEvent: event('UPI ID Verify Clicked') })],
    },
    callBackData: { callBackPage: 'UPIDEPOSITLOADER', callbackParams: {} },
  };
}

/** Checks a UPI ID, and adds it to the user's own. */
const REFUSED = 'nobody@demo';
/**
 * Failures come back as an answer with a message instead of a thrown Refusal, and they leave the
 * list as it was.
 */
const verify: Answer = ({ upiId = '' }: { upiId?: string }, caller) => {
  const ids = idsOf(signedIn(caller));
  // Normalised before any comparison, so that " Name@Bank " and "name@bank" count as one ID and
  // not as two.
  const id = upiId.trim().toLowerCase();
  // Needs two or more letters, digits, dots, hyphens or underscores before the @, and at least
  // three letters after it: "ab@upi" passes, while "a@upi" and "ab@ok1" do not.
  if (!/^[\w.-]{2,}@[a-z]{3,}$/.test(id)) return { success: false, msg: 'A UPI ID looks like name@bank' };
  if (id === REFUSED) return { success: false, msg: 'This UPI ID does not exist' };
  // Edits the account's array in place, since assigning a new one to ids would change nothing
  // beyond this function. The filter runs before splice empties the array, because arguments are
  // evaluated first. Checking b in [a, b] gives [b, a], without a duplicate.
  ids.splice(0, ids.length, id, ...ids.filter((each) => each !== id));
  return { success: true };
};

/**
 * Begins the payment, and returns the address at which the user makes it. Here that is a web page, because real payment
 * apps do not know the sandbox.
 */
const linkToPay: Answer = ({ Amount, UpiId = '' }: { Amount?: string; UpiId?: string }, caller) => {
  // Text that cannot be parsed counts as 0, so that the fate and the range check have a number to
  // work with.
  const amount = parseAmount(Amount) ?? 0;
  const fate = fateOf(amount);
  // The fate isNeverAnswered is looked at only after this call, so it withholds the reply and does
  // not skip the work in here.
  const answer = done(() => {
    const account = signedIn(caller);
    if (!mayTrade(account)) throw new Refusal(400, 'Please verify your identity first');
    // Compares exactly. The IDs in the list are in lower case, so the app has to send one back as
    // it was listed.
    if (!idsOf(account).includes(UpiId)) throw new Refusal(400, 'Please add your UPI ID first');
    // Both limits are allowed amounts. Written as a negated range, the test also refuses NaN, for
    // which each comparison is false.
    if (!(amount >= UPI.min && amount <= UPI.max) || fate === 'isRefused')
      throw new Refusal(400, 'This amount is not possible by UPI');
    // Comes after all the checks, so a refused request begins no payment. The id returned as
    // DepositId is what statusOf looks up later.
    const payment = begin(account, { purpose: 'DEPOSIT', way: 'UPI', currency: 'inr', amount });
    return {
      data: { TransactionLink: payAddresses(payment, caller.origin).paymentURL, DepositId: payment.id },
      intentErrorMsg: 'There is no UPI app on this phone',
    };
  });
  return fate === 'isNeverAnswered' ? never() : answer;
};

/**
 * Maps our payment states to the words in the status answer. A state without an entry would leave
 * Status undefined, so a new state needs a line here.
 */
const WORDS = {
  INITIATED: 'INITIATED',
  PENDING: 'PENDING',
  PAID: 'SUCCESS',
  FAILED: 'FAILED',
  REFUNDED: 'REJECTED',
};

const statusOf: Answer = ({ DepositId }: { DepositId?: string }, caller) => {
  const payment = paymentOf(signedIn(caller), DepositId);
  if (!payment) return { success: false, msg: 'We could not find this payment' };
  // Unlike isNeverAnswered, this fate lets the payment begin and the link arrive. Only the
  // question about its status stays open.
  return fateOf(payment.amount) === 'isNeverTold'
    ? never()
    : { success: true, data: { Status: WORDS[payment.state] } };
};

/** The result at the bank, whatever the app assumes. The app names the payment by its amount. */
const result = ({ amount }: { amount?: string }, caller: Caller): PageAnswer => {
  const paid = parseAmount(amount);
  // Takes the first match in the order of paymentsOf. A payment of the same amount made in another
  // way is passed over, and without a match paymentEnd gets undefined.
  const payment = paymentsOf(signedIn(caller)).find((each) => each.way === 'UPI' && each.amount === paid);
  return paymentEnd(payment, open('UPI'));
};

const waiting = ({ depositAmount }: { depositAmount?: string }): PageAnswer => [
  box(
    { alignItems: 'center', gap: 12, px: 'sm' },
    text(`Waiting for ${inWords(depositAmount)}`, {
      variant: 'header3',
      weight: 800,
      textAlign: 'center',
      renderAs: 'h1',
    }),
    note('Your bank tells us as soon as you have paid.', { textAlign: 'center' }),
    node('upiDepositLoader', {
      upiLoaderTime: 60,
      screenRoute: 'UPIDEPOSITSTATUS',
      variant: 'header1',
      weight: 800,
      color: 'white',
    }),
    note('You can leave this page. We will tell you when it is done.', {
      variant: 'label1',
      textAlign: 'center',
    }),
  ),
];

/** Deposits by UPI. */
export const upi: Area = {
  operations: {
    verifyUpiId: verify,
    getRedirectionLink: linkToPay,
    'mutation getUpiDepositStatus': statusOf,
  },
  pages: {
    getUpiPaymentLayoutV2: choosing,
    getLoadingTime: waiting,
    getUpiDepositStatus: result,
  },
  endings: { [REFUSED]: 'As a UPI ID: it does not exist.' },
};
