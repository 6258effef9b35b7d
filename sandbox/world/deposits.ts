import { Refusal } from '../server/area';
import { type Account, INVESTOR, perAccount } from './accounts';
import { fateOf } from './fates';
import { DAY, opened } from './market';
import type { Payment } from './paymentList';
import { begin, settlePayments } from './payments';
import { orderNumber } from './random';

/** What a bank offers. The interest stays in the deposit until its end, and earns as well. */
export interface DepositPlan {
  id: number;
  bank: string;
  /** In percent a year. */
  rate: number;
  months: number;
}

export const depositPlans: readonly DepositPlan[] = [
  { id: 1, bank: 'Sahyadri Small Finance Bank', rate: 8.1, months: 12 },
  { id: 2, bank: 'Sahyadri Small Finance Bank', rate: 8.25, months: 24 },
  { id: 3, bank: 'Godavari Finance', rate: 7.75, months: 12 },
];

/** In rupees. */
export const DEPOSIT = { least: 5000, most: 1_000_000, step: 100 } as const;

export interface Deposit {
  id: string;
  plan: DepositPlan;
  amount: number;
  /** When it was paid in; until then, when it was ordered. */
  at: number;
  /** By which it is paid in. */
  payment?: Payment;
}

const earlier = (planId: number, days: number, amount: number): Deposit => ({
  id: orderNumber(`deposit ${days}`),
  plan: depositPlans.find(({ id }) => id === planId)!,
  amount,
  at: opened - days * DAY,
});
const bookOf = perAccount<Deposit[]>(({ phone }) =>
  phone === INVESTOR.phone
    ? [earlier(3, 180, 50_000), earlier(2, 500, 100_000), earlier(1, 700, 75_000)]
    : [],
);

/** What the user has ordered, the newest first, whether it is paid in or not. */
export function depositsOf(account: Account): readonly Deposit[] {
  settlePayments(account);
  return bookOf(account);
}

/** Orders a deposit. It runs as soon as its payment has arrived. */
export function orderDeposit(
  account: Account,
  planId: unknown,
  amount: number,
  way: Payment['way'] = 'PAGE',
) {
  const plan = depositPlans.find(({ id }) => id === Number(planId));
  if (!plan) throw new Refusal(400, 'The bank does not offer this any more');
  if (!(amount >= DEPOSIT.least && amount <= DEPOSIT.most) || amount % DEPOSIT.step)
    throw new Refusal(400, 'The bank does not take this amount');
  if (fateOf(amount, DEPOSIT.step) === 'isRefused')
    throw new Refusal(400, 'The bank does not take this deposit');
  const wanted = { purpose: 'FIXED_DEPOSIT', way, currency: 'inr', amount } as const;
  const payment = begin(account, wanted, () => {
    deposit.at = Date.now();
  });
  const deposit: Deposit = { id: orderNumber(), plan, amount, at: payment.at, payment };
  bookOf(account).unshift(deposit);
  return { deposit, payment };
}

/** When it is paid out: the same day some months later, or the last one of a shorter month. */
export function endOf({ plan, at }: Deposit): number {
  const end = new Date(at);
  const day = end.getUTCDate();
  end.setUTCMonth(end.getUTCMonth() + plan.months);
  if (end.getUTCDate() < day) end.setUTCDate(0);
  return end.getTime();
}

/** What it has grown to: to the paisa while it runs, in whole rupees when it is paid out. */
export function worthOf(deposit: Deposit, moment = Date.now()): number {
  const { plan, amount, at } = deposit;
  const end = endOf(deposit);
  const days = Math.max(0, Math.floor((moment - at) / DAY));
  const part = Math.min(1, (days * DAY) / (end - at));
  const grown = amount * (1 + plan.rate / 100) ** ((part * plan.months) / 12);
  return moment < end ? Number(grown.toFixed(2)) : Math.round(grown);
}

/** How it is doing. */
export function stateOf(deposit: Deposit, now = Date.now()) {
  const { state = 'PAID' } = deposit.payment ?? {};
  if (state === 'PAID') return now < endOf(deposit) ? 'ACTIVE' : 'MATURED';
  return state === 'REFUNDED' ? 'FAILED' : state;
}
