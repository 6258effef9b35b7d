/*
 * Answers the app's requests about autopay and builds the pages that show its state. The
 * operations list, create and authorise mandates and tell whether the bank's link is ready; the
 * status of a mandate then picks the words on the pages from one table. Once the user is back from
 * the bank, the result page offers another try, ends the flow, or hands a waiting plan on to its
 * confirmation. The cards for the profile are built here too, and the area at the end connects all
 * of this to the names the app asks for.
 */
import type { AttributesOf, TypedNode } from '@/core/layout';
import { button, fed, node, note } from '@/core/nodes';
import { failed, lastPage, line, open, outcome, page, section, undecided, withFooter } from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { dateOf } from '../../world/clock';
import { identityOf } from '../../world/identity';
import {
  authorise,
  createMandate,
  isInForce,
  LIMIT,
  type MandateStatus,
  mandatesOf,
  preparedFor,
  statusOf,
} from '../../world/mandates';
import type { Payment } from '../../world/paymentList';
import { payAddresses } from '../outsideServices/payment';
import { confirm, payByMandate, started, type WantedPlan } from './mandateOrder';
import { bankName, called, ended, facts, setupOf, small, waiting } from './mandateParts';
import { byCountdown, direct } from './mandateSetup';
import { profileSheets, toRiskProfile } from './riskProfile';

/** The user's mandates. Without one, an empty mandate stands for their bank account. */
function listMandates(account: Account) {
  const common = { bank_number: account.id, bank_name: bankName(account), mandate_limit: LIMIT };
  const all = mandatesOf(account).map((each) => ({
    ...common,
    mandate_id: each.id,
    mandate_status: statusOf(each),
  }));
  // There are three outcomes: existing mandates are listed as they are, an account with a bank but
  // no mandate gets one entry with the id 0 and no status, and an account without a bank gets an
  // empty list.
  return all.length || !identityOf(account).bank ? all : [{ ...common, mandate_id: 0 }];
}

/**
 * Authorising a mandate and asking for its link both answer through this, so the app finds the
 * addresses under the same keys.
 */
const addressesOf = (payment: Payment, { origin }: Caller) => {
  const { paymentURL, callbackURL } = payAddresses(payment, origin);
  return { authorise_url: paymentURL, callback_url: callbackURL };
};

/**
 * The type demands an entry for each status, so a new status does not compile until it has a title
 * and words.
 */
export const AUTOPAY: Readonly<Record<MandateStatus, readonly [title: string, words: string]>> = {
  CREATED: ['Not approved yet', 'Your bank needs your approval before it can pay your SIPs.'],
  SUBMITTED: ['Your bank is checking it', 'This can take a day.'],
  APPROVED: ['Autopay is on', 'Your bank pays your SIPs on their due dates.'],
  REJECTED: ['Autopay is off', 'Your bank declined it. You can try again.'],
};

function current(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // The first mandate in the list counts as the current one, here and as the fallback on the
  // result page.
  const [mandate] = mandatesOf(account);
  if (!mandate) return page('Autopay', note('You have not set up autopay yet.'));
  const [title, words] = AUTOPAY[statusOf(mandate)];
  const about = (...more: TypedNode[]) => section(title, note(words), facts(account, ...more));
  // A mandate in force can still be replaced, hence the less prominent button; any other status
  // makes setting up autopay the main action.
  return isInForce(mandate)
    ? withFooter(
        page(
          'Autopay',
          about(line('Since', dateOf(mandate.payment.at))),
          note('A new autopay replaces this one as soon as your bank approves it.'),
        ),
        button('Set up a new one', setupOf(caller), { variant: 'secondary' }),
      )
    : withFooter(page('Autopay', about()), button('Set up autopay', setupOf(caller)));
}

interface Ended {
  mandate_id?: number;
  /** The plan that the mandate is to pay. */
  plan?: WantedPlan;
}
function result({ params = {} }: { params?: Ended }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const { mandate_id, plan } = params;
  const all = mandatesOf(account);
  // An id that is missing or matches none of the account's mandates falls back to the first one.
  // Only this account's mandates are searched, so an id from another account is not shown.
  const mandate = all.find(({ id }) => id === mandate_id) ?? all[0];
  // Without any mandate the page reads "Not approved yet" instead of failing.
  const status = mandate ? statusOf(mandate) : 'CREATED';
  const [title, words] = AUTOPAY[status];
  const sign = status === 'REJECTED' ? failed : undecided;
  // The plan goes back into the setup, so that another try does not lose it. With a plan, the
  // words for a rejected mandate become "Your bank declined it. You can try again. Your SIP has
  // not started."
  if (!mandate || !isInForce(mandate))
    return ended(
      lastPage(sign(title, small(plan ? `${words} Your SIP has not started.` : words)), facts(account)),
      button('Try again', setupOf(caller, plan)),
      button('Done', { name: 'goBack' }, { variant: 'secondary' }),
    );
  // A mandate can be in force while it is still SUBMITTED. The table's words for that status speak
  // of a check, so this page has its own sentence for it.
  if (!plan)
    return ended(
      lastPage(
        outcome(
          'You approved autopay',
          small(status === 'SUBMITTED' ? 'Your bank starts it within a day.' : words),
        ),
        facts(account),
      ),
      small('You can cancel it with your bank at any time.'),
    );
  // Approval alone does not begin the plan. It is passed to the confirmation page, where the user
  // still has to start it.
  return ended(
    lastPage(outcome('You approved autopay'), facts(account)),
    small('One step left: your SIP has not started yet.'),
    button('Continue with your SIP', {
      // the result of the plan is shown on this screen, too
      name: 'replacePage',
      page: 'MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN',
      params: plan,
    }),
  );
}

/**
 * The hook is used twice, as the node's identifier and as the name under which it is fed, and both
 * must agree. The attributes come last, so a card can replace the shared icon or colour.
 */
const card = (
  hook: 'autopayMandates_main' | 'riskProfile_main',
  attributes: AttributesOf<'verificationCard'>,
) =>
  called(
    hook,
    fed(
      hook,
      node('verificationCard', {
        iconRight: 'right_triangle_arrow_white',
        subTitleColor: 'grey01_black04',
        ...attributes,
      }),
    ),
  );

/**
 * A function rather than a constant, so that the waiting time is read whenever the card is built.
 */
const autopay = () =>
  card('autopayMandates_main', {
    title: 'Autopay',
    subTitle: 'Your bank pays your SIPs',
    icon: 'history_white',
    actions: { onClick: open('MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', waiting()) },
  });

/**
 * Rows of the profile. The app shows them only to users who may invest in funds, and adds how far they are with each.
 * Without an account for funds there is nothing that autopay could pay.
 */
export const fundCards = (account: Account): readonly TypedNode[] => [
  ...(identityOf(account).funds.signature === 'PASS' ? [autopay()] : []),
  card('riskProfile_main', {
    title: 'Risk profile',
    subTitle: 'How much risk suits you',
    icon: 'mutual_funds_white',
    actions: { onClick: toRiskProfile },
  }),
  ...profileSheets,
];

/** Permissions for the user's bank to pay their SIPs. */
export const mandates: Area = {
  operations: {
    listMandates: (_, caller) => listMandates(signedIn(caller)),
    createMandate: (_, caller) => ({ data: { id: createMandate(signedIn(caller)).id } }),
    authorizeMandate: ({ mandate_id }: { mandate_id?: number }, caller) => ({
      data: addressesOf(authorise(signedIn(caller), mandate_id), caller),
    }),
    // The app can ask this repeatedly. With nothing prepared it learns of a failure, during the
    // wait it gets the seconds left, and after that the addresses.
    getMandateLinkReadyStatus: (_, caller) => {
      const { payment, wait } = preparedFor(signedIn(caller)) ?? {};
      if (!payment) return { failed: true };
      // Rounded up, so that a wait of 2300 milliseconds is told as 3 seconds and a short rest is
      // not told as 0 while the link is not ready.
      return wait
        ? { data: { link_ready: false, time_remaining: Math.ceil(wait / 1000) } }
        : { data: { link_ready: true, ...addressesOf(payment, caller) } };
    },
    // the bank has told already
    updateMandateCallback: () => ({ success: true }),
    payByMandate,
  },
  pages: {
    'getMandateLayout MFProfileMandateScreen': current,
    'getMandateLayout MFAutopaySetupScreen': direct,
    'getMandateLayout MFAutopayFeedbackScreen': result,
    'getMandateLayout mfConfirmAutopayScreen': confirm,
    'getMandateLayout MFConfirmAutopayFeedbackScreen': started,
    'getLayout MFAutopaySetupScreen': byCountdown,
  },
};
