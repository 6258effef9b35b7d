/*
 * Builds the pages of a booking: choosing a plan, checking the figures, paying and the outcome.
 * The form gets its plans from buyPage, the preview gets the chosen figures back as text, and
 * paymentPage puts the order into the mutation behind its button. The outcome is read from the
 * deposits of the account, not from what the app reports. The texts on terms and safety are kept
 * here as well, so that several places can share them.
 */
import type { TypedNode } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { box, button, node, note, text } from '@/core/nodes';
import {
  keyed,
  line,
  open,
  page,
  payable,
  pill,
  row,
  section,
  strong,
  tile,
  withFooter,
  writeToUs,
} from '../../parts';
import { type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { dateOf } from '../../world/clock';
import type { SentDepositNominee } from '../../world/depositors';
import { fateOf } from '../../world/fates';
import {
  DEPOSIT,
  type DepositPlan,
  depositPlans,
  depositsOf,
  EARLIER,
  endOf,
  issuers,
  stateOf,
} from '../../world/fixedDeposits';
import { identityOf, isIdentified } from '../../world/identity';
import { rupees } from '../../world/market';
import { reasonOf } from '../funds/orderPages';
import { proveFirst } from '../kyc/identityFirst';
import { wayToIdentity } from '../kyc/missing';

/**
 * Translates the app's names for a payout into those of the plans. The form gets the keys as
 * option values and the whole map beside them, so that a choice of Quarterly finds the plans
 * marked "Three-monthly".
 */
const PAYOUTS = { 'At Maturity': 'Cumulative', Quarterly: 'Three-monthly', Monthly: 'Monthly' } as const;
/**
 * The words for the user, keyed by the plan's name for the payout. The option Quarterly gets its
 * label in two steps, by way of "Three-monthly" to "Every quarter".
 */
const PAID = {
  Cumulative: 'At maturity',
  'Three-monthly': 'Every quarter',
  Monthly: 'Every month',
} as const;
/**
 * The clientId is the number of the issuer, which buyPage uses to pick the plans.
 */
const toBooking = (clientId: number) =>
  ({ name: 'goToPagePostFDValidation', page: 'BUY_FD', params: { clientId } }) as const;

/** Who takes deposits, and what they pay at best. */
export const issuerList = (): readonly TypedNode[] => [
  box(
    { px: 'sm' },
    section(
      'Open a fixed deposit',
      ...Object.entries(issuers).map(([id, name]) => {
        // Keys of an object are text, so the id is made a number before comparing. Each issuer
        // needs at least one plan, as Math.max of nothing is -Infinity.
        const rates = depositPlans.filter(({ issuer }) => issuer === Number(id)).map(({ rate }) => rate);
        return tile(
          row(
            box({ flex: 1, gap: 4 }, strong(name), note(`Up to ${Math.max(...rates)}% p.a.`)),
            pill('Open', toBooking(Number(id)), { textAccessLabel: `Open a fixed deposit with ${name}` }),
          ),
        );
      }),
    ),
  ),
];

/**
 * Renames a plan's fields for the form. The least and the most come from DEPOSIT and are the same
 * for each plan.
 */
const written = ({ id, months, rate, payout }: DepositPlan) => ({
  id,
  tenure_months: months,
  interest_rate: rate,
  minimum_amount: DEPOSIT.least,
  maximum_amount: DEPOSIT.most,
  interest_payout_frequency: payout,
});

/** Why the user cannot order yet. */
const whyCheck = (account: Account) =>
  identityOf(account).isRecheckDue
    ? 'The bank needs your identity verified again. Then you continue here.'
    : 'Before your first deposit, the bank verifies your identity once. Then you continue here.';

/** The page with the plans of one issuer. */
export function buyPage(
  { params = {} }: { params?: { clientId?: number | string } },
  caller: Caller,
): PageAnswer {
  const account = signedIn(caller);
  // A missing clientId becomes NaN, which equals no issuer, so it ends in the same refusal as an
  // unknown bank.
  const issuer = Number(params.clientId);
  const plans = depositPlans.filter((plan) => plan.issuer === issuer);
  // This has to come before the search for the best plan: reduce has no start value there and
  // would throw on an empty list.
  if (!plans.length) throw new Refusal(404, 'We could not find this bank');
  // the app chooses the third length at first: that is the one with the highest rate
  const best = plans.reduce((best, plan) => (plan.rate > best.rate ? plan : best));
  // Each length once, in ascending order. The comparison is needed because a plain sort goes by
  // text and would put 12 before 6.
  const lengths = [...new Set(plans.map(({ months }) => months))].sort((a, b) => a - b);
  // Up to three lengths, the last being the best one. With 6, 12, 24, 36 and 60 months and the
  // best rate at 36, it offers 12, 24 and 36. If the best were 12, only 6 and 12 would remain.
  const offered = lengths.slice(0, lengths.indexOf(best.months) + 1).slice(-3);
  // A length can have several plans, one for each payout, so this may hold more than three. They
  // stay grouped by length in ascending order.
  const top = offered.flatMap((length) => plans.filter(({ months }) => months === length));
  // Decides three things together: whether the note appears, what the button says and where it
  // leads. An unverified user can still look at the plans, but the button starts the identity
  // check.
  const isKnown = isIdentified(account);
  return [
    ...page(issuers[issuer]!).components,
    ...(isKnown ? [] : [keyed('check', box({ px: 'sm', pb: 'sm' }, note(whyCheck(account))))]),
    // the user's choices stay when the words above them go
    keyed(
      'form',
      node('buyFDForm', {
        amountTitle: 'How much?',
        interestRateTitle: 'For how long?',
        interestSheetCTATitle: 'All rates',
        interestSheetURL: `${caller.origin}/deposit-rates/${issuer}`,
        customDateTitle: 'Other tenure',
        payoutFrequencyTitle: 'When should we pay the interest?',
        payoutOptions: Object.entries(PAYOUTS).map(([value, payout]) => ({ label: PAID[payout], value })),
        payoutModeMap: PAYOUTS,
        plans: plans.map(written),
        topPlans: top.map(written),
        tncTitle: 'Terms of this deposit',
        tncText: '– I have read and accept them.',
        tncURL: `${caller.origin}/deposit-terms`,
        ...(isKnown
          ? {
              buttonCTATitle: 'Continue',
              buttonCTAAction: { name: 'goToPage', page: 'FD_ADD_DETAILS', params: {} },
            }
          : {
              buttonCTATitle: wayToIdentity(account).invitation,
              buttonCTAAction: proveFirst({ goal: 'deposit', clientId: issuer }),
            }),
      }),
    ),
  ];
}

/**
 * All figures arrive as text in the form the app displays, such as a rate with "~" in front.
 */
interface Figures {
  amount?: string;
  nominee?: string;
  interestRate?: string;
  maturityValue?: string;
  maturityDate?: string;
}

/**
 * Earnings are not sent but worked out: an amount of 10,000 and a maturity value of 10,750 make
 * 750. A missing figure counts as 0. The date loses its comma and century, so "05 Jan, 2027"
 * becomes "05 Jan 27".
 */
export function preview({ params = {} }: { params?: Figures }): PageAnswer {
  // in whole rupees, as the issuer pays
  const [amount = 0, total = 0] = [params.amount, params.maturityValue].map((text) => parseAmount(text));
  return withFooter(
    page(
      'Check your deposit',
      ...payable(rupees(amount, 0), `At ${params.interestRate?.replace('~', '')} p.a.`),
      tile(
        line('You earn', rupees(total - amount, 0)),
        line('You get in all', rupees(total, 0)),
        // it comes as "05 Jan, 2027"
        line('Matures on', params.maturityDate?.replace(', 20', ' ') ?? '--'),
      ),
      box({ height: 24 }),
      section(
        'Your nominee',
        tile(
          row(
            box({ flex: 1 }, strong(params.nominee || 'Not added yet')),
            pill(params.nominee ? 'Change' : 'Add', open('FD_NOMINEE_SCREEN'), {
              textAccessLabel: 'Change your nominee',
            }),
          ),
        ),
      ),
    ),
    button('Continue', { name: 'goToPagePostFDValidation', page: 'FD_PAYMENT', params: {} }),
  );
}

/** Whether the nominee is one whom the user has named for funds, which do not ask for an address. */
export const lacksAddress = ({ nominee_details: { first_name, address } = {} }: OrderData) =>
  !!first_name && !address?.address_details;

/** The order, as the app sends it. */
export interface OrderData {
  /**
   * Both paymentPage and the order look the plan up by this id, so a missing one cannot be paid
   * for.
   */
  plan_id?: number;
  /** The id of the user, who has made the declarations that every depositor has to make. */
  applicant_uuid?: string;
  /**
   * The order is placed for fd_amount. The tenure is not read from here, as the plan determines
   * it.
   */
  order_details?: { fd_amount?: number; tenor_month?: number };
  /**
   * May be left out, as a deposit needs no nominee. Once there is a first name, though,
   * lacksAddress asks for address details too.
   */
  nominee_details?: SentDepositNominee;
  /**
   * Filled in by paymentPage, which replaces any value the app sent.
   */
  paymentRedirectUrl?: string;
}
/**
 * The amount here only serves the words on the page and on its button. What is ordered stands in
 * orderData.
 */
interface Wanted {
  amount?: number;
  bank?: string;
  account?: string;
  orderData?: OrderData;
}

export function paymentPage(
  { amount = 0, bank = '', account = '', orderData = {} }: Wanted,
  caller: Caller,
): PageAnswer {
  signedIn(caller);
  // Bank, tenure and rate on the page come from the plan found here, not from the request.
  const plan = depositPlans.find(({ id }) => id === orderData.plan_id);
  if (!plan) throw new Refusal(400, 'The bank no longer offers this');
  // The redirect address comes after the spread so that it wins over one already in the data.
  const order = { orderData: { ...orderData, paymentRedirectUrl: `${caller.origin}/paid/` } };
  // Without the nominee's address, the way to add it takes the place of the Pay button. The
  // mutation makes the same check again, so the two have to agree.
  return withFooter(
    page(
      'Pay for your deposit',
      ...payable(rupees(amount, 0), `To ${plan.bank}`),
      tile(line('Tenure', `${plan.months} months at ${plan.rate}%`), line('Interest', PAID[plan.payout])),
      box({ height: 24 }),
      section(
        'Where we pay the maturity amount',
        tile(
          row(
            box({ flex: 1 }, strong(account ? `${bank} ··${account.slice(-4)}` : 'The account you pay from')),
            pill('Change', open('FD_BANK_VERIFICATION'), { textAccessLabel: 'Change your bank account' }),
          ),
        ),
      ),
      pill('Terms and conditions', open('FD_TNC')),
    ),
    lacksAddress(orderData)
      ? box(
          { gap: 12 },
          note('The bank also needs the address of your nominee.', { textAlign: 'center' }),
          button('Add their address', open('FD_NOMINEE_SCREEN')),
        )
      : button(`Pay ${rupees(amount, 0)}`, {
          name: 'callMutation',
          Mutation: 'initFDOrder',
          context: { tenant: 'FIXED_DEPOSIT' },
          variables: { data: order },
        }),
  );
}

/**
 * Shared by the questions and the terms, so that both say the same.
 */
const SAFETY = 'Bank deposits are insured up to ₹5 lakh per bank. Deposits with a finance company are not.';

export const QUESTIONS = {
  'What is a fixed deposit?': 'You deposit money for a fixed time, and earn interest at a fixed rate.',
  'Is my money safe?': SAFETY,
  'Can I withdraw early?': EARLIER,
};

/**
 * Read by the page below and by the web page of the terms, both of which keep this order.
 */
export const TERMS = [
  ['Interest', 'Your rate stays the same until maturity, even if market rates change.'],
  ['Early withdrawal', EARLIER],
  ['Safety', SAFETY],
] as const;

/**
 * A constant rather than a function, because nothing in it depends on the caller.
 */
export const terms: PageAnswer = withFooter(
  page(
    'Terms and conditions',
    ...TERMS.map(([title, words]) => section(title, note(words))),
    tile(writeToUs),
  ),
  button('Done', { name: 'goBack' }),
);

/** How the payment for a deposit has ended, whatever the app has heard from the page of the bank. */
export function result({ params = {} }: { params?: { orderId?: number } }, caller: Caller): PageAnswer {
  // Numbers count from 1 for the oldest deposit, which needs a list with the newest first. Of
  // three deposits, number 1 is at(-1), the last entry, and stays so when later ones join at the
  // front. A number beyond the list gives undefined.
  const deposit = depositsOf(signedIn(caller)).at(-Number(params.orderId));
  const headed = (title: string) =>
    text(title, { variant: 'header3', weight: 800, textAlign: 'center', renderAs: 'h1', my: 'sm' });
  const home = (look = {}) => button('My deposits', open('PORTFOLIO', { asset: 'FD' }), look);
  // With no such deposit there is no outcome to tell, so the page only leads to the list.
  if (!deposit) return [headed('Your deposits'), home()];
  const { plan, amount } = deposit;
  const state = stateOf(deposit);
  // Failure is dealt with first, because the next condition covers every state but ACTIVE and
  // would show a failed deposit as still being booked.
  if (state === 'FAILED')
    return [
      headed('Your deposit was not booked'),
      note(reasonOf(deposit), { textAlign: 'center' }),
      box({ height: 24 }),
      button('Try again', toBooking(plan.issuer)),
      box({ height: 12 }),
      home({ variant: 'secondary' }),
    ];
  // The amount can also hold an active deposit here: if its fate is "isNeverTold", the page goes
  // on saying that it is being booked.
  if (state !== 'ACTIVE' || fateOf(amount, 100) === 'isNeverTold')
    return [
      headed('Your deposit is being booked'),
      note('You can see it in your orders.', { textAlign: 'center' }),
      box({ height: 24 }),
      button('My orders', open('ORDERS', { asset: 'FD', assetType: 'fixed_deposit', activeTab: 'open' })),
    ];
  return [
    headed('Your deposit is booked'),
    tile(
      line('With', plan.bank),
      line('Amount', formatCurrency(amount)),
      line('Interest', `${plan.rate}% p.a.`),
      line('Matures on', dateOf(endOf(deposit))),
    ),
    box({ height: 24 }),
    home(),
  ];
}
