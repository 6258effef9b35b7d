/*
 * Starts a SIP that an existing mandate pays. The confirmation page creates a reference and sends
 * it along with the plan; the mutation then begins the plan or buys the first instalment, and the
 * last page tells how that went. A map per account remembers which order or plan each reference
 * has led to, so a repeated request gets the first result again. The last page receives only an
 * id, which it looks up among both orders and plans.
 */
import { randomUUID } from 'node:crypto';
import type { ActionParams } from '@/core/layout';
import { button, note } from '@/core/nodes';
import { failed, lastPage, line, orderSent, outcome, section, tile, undecided } from '../../parts';
import { type Answer, type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { fateOf, never } from '../../world/fates';
import { beginPlan, buyFund, FUND, fundNamed, fundOrdersOf, isUntold } from '../../world/fundOrders';
import { isInForce, mandatesOf } from '../../world/mandates';
import { rupees } from '../../world/market';
import { carryOut } from '../../world/payments';
import { plansOf } from '../../world/plans';
import { asking, bankName, ended, RESULT, small } from './mandateParts';
import { dueDate, reasonOf, sipDate } from './orderPages';

export interface WantedPlan extends ActionParams {
  /** The fund's symbol. */
  scheme?: string;
  /**
   * In rupees, for each month. A missing amount counts as 0.
   */
  amount?: number;
  /** Day of the month. */
  installment_day?: number;
  /**
   * Only an explicit false means that nothing is paid now. When it is true or missing, the first
   * instalment is bought at once.
   */
  paymentFlow?: boolean;
  /** Identifies the page that sends the request: however often its button is pressed, only one plan begins. */
  reference?: string;
}

/** The page that confirms a new SIP, which the user's existing mandate pays. */
export function confirm(
  { params = {} }: { params?: { routeParams?: WantedPlan } },
  caller: Caller,
): PageAnswer {
  const { scheme, amount = 0, installment_day: day, paymentFlow } = params.routeParams ?? {};
  // The button has to stay the last argument, because the helper puts the sheet about leaving just
  // before the last node. The reference is made when the page is built, so every press on this
  // page sends the same one, and a newly loaded page gets its own.
  return asking(
    'Confirm your SIP',
    'confirmAutopayBottomsheet_main',
    {
      entry: 'confirmAutopayBottomSheet',
      title: 'Leave without starting your SIP?',
      words: 'Your SIP has not started yet.',
      stay: 'Stay',
    },
    section(
      fundNamed(scheme).name,
      tile(
        line('Every month', rupees(amount, 0)),
        ...(day ? [sipDate(Number(day))] : []),
        line('From', bankName(signedIn(caller))),
      ),
      note('Your bank pays it through autopay.'),
    ),
    button(paymentFlow === false ? 'Start the SIP' : `Start with ${rupees(amount, 0)}`, {
      name: 'callAPI',
      params: {
        queries: [
          {
            name: 'payByMandate',
            type: 'mutation',
            context: { tenant: 'MUTUAL_FUNDS' },
            variables: { scheme, amount, installment_day: day, paymentFlow, reference: randomUUID() },
          },
        ],
        // a plan that begins later has no order yet
        sent: orderSent('MF_MANAGE_SIP', {}, 'Go to your SIPs'),
      },
    }),
  );
}

/** The plans that have begun, by the reference of the page that has asked for each. */
const begunBy = perAccount(() => new Map<string, string>());

/** Begins a plan. If its first instalment is due soon, it is paid at once. */
export const payByMandate: Answer = ({ params = {} }: { params?: WantedPlan }, caller) => {
  const account = signedIn(caller);
  // Without a reference the request gets a random one, so it can never match an earlier request
  // and always begins a new plan.
  const {
    scheme: symbol = '',
    amount = 0,
    installment_day: day,
    paymentFlow,
    reference = randomUUID(),
  } = params;
  const show = (order: string) => {
    const shown = { order, autoPayParams: { paymentFlow } };
    return { callback: { functionName: 'goToPage', callbackParams: { page: RESULT, params: shown } } };
  };
  // This lookup has to come before the check of the mandate and before any purchase. A repeated
  // press then gets its first result, even if the mandate is no longer in force, and nothing is
  // bought twice.
  const begun = begunBy(account).get(reference);
  if (begun) return show(begun);
  // Refusing here leaves no order and no stored reference, so the same page can try again once
  // autopay is set up.
  if (!mandatesOf(account).some(isInForce)) throw new Refusal(400, 'Please set up autopay first');
  const plan = { symbol, amount, way: 'BANK', isFromPlan: true, day } as const;
  const begin = () => {
    const { order, payment } = buyFund(account, plan);
    carryOut(payment);
    return order;
  };
  // The id is that of a plan if nothing is paid now, and otherwise that of the order for the first
  // instalment.
  const { id: order } = paymentFlow === false ? beginPlan(account, plan) : begin();
  // Stored before the answer may be held back. For an amount whose fate is to get no answer, the
  // plan exists all the same, and a second try with the same reference shows it.
  begunBy(account).set(reference, order);
  return fateOf(amount, FUND.step) === 'isNeverAnswered' ? never() : show(order);
};

/**
 * An order takes precedence over a plan for the figures. If a plan with that id exists too, its
 * due date is added, called the next instalment when there is an order and the first when there is
 * none.
 */
export function started({ params = {} }: { params?: { order?: string } }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const order = fundOrdersOf(account).find(({ id }) => id === params.order);
  const begun = plansOf(account).find(({ id }) => id === params.order);
  const plan = order ?? begun;
  const orders = small('You can see it in your orders.');
  if (!plan) return ended(lastPage(undecided('Nothing to see here')), orders);
  const figures = tile(
    line('Fund', fundNamed(plan.symbol).name),
    line('Every month', rupees(plan.amount, 0)),
    line('From', bankName(account)),
    ...(begun ? [dueDate(order ? 'Next instalment' : 'First instalment', begun)] : []),
  );
  if (!order)
    return ended(
      lastPage(outcome('Your SIP has started'), figures),
      small('Your bank pays the first instalment on its due date.'),
    );
  // An order that is done but still untold falls through to "being processed", so success is not
  // shown too early.
  if (order.state === 'DONE' && !isUntold(order))
    return ended(
      lastPage(outcome('Your SIP has started'), figures),
      small('Your bank pays the next instalments automatically.'),
    );
  return order.state === 'FAILED'
    ? ended(lastPage(failed('Your SIP has not started', small(reasonOf(order))), figures), orders)
    : ended(lastPage(undecided('Your SIP is being processed'), figures), orders);
}
