import { Refusal } from '../server/area';
import { type Account, INVESTOR, perAccount } from './accounts';
import { fateOf } from './fates';
import { DAY, opened } from './market';
import type { Payment } from './paymentList';
import { begin, settlePayments } from './payments';
import { orderNumber } from './random';

/** The issuers of deposits, by the numbers that the app uses. */
export const issuers: Readonly<Record<number, string>> = {
  1: 'Sahyadri Small Finance Bank',
  2: 'Godavari Finance',
};

/** What an issuer offers. */
export interface DepositPlan {
  id: number;
  issuer: number;
  bank: string;
  /** In percent a year. */
  rate: number;
  months: number;
  /** "Cumulative" keeps the interest in the deposit until the end, where it earns interest, too. */
  payout: 'Cumulative' | 'Monthly' | 'Three-monthly';
}

// biome-ignore format: a table reads best in rows
const rates: readonly (readonly [issuer: number, months: number, rate: number])[] = [
  [1, 12, 8.1], [1, 24, 8.25], [2, 12, 7.75],
  [1, 18, 8.2], [1, 36, 8.05], [1, 60, 7.9],
  [2, 18, 7.85], [2, 24, 7.95], [2, 36, 8], [2, 48, 7.8],
];
/** Interest that is paid out sooner earns less. */
const plansWith = (payout: DepositPlan['payout'], firstId: number, less: number): readonly DepositPlan[] =>
  rates.map(([issuer, months, rate], i) => ({
    id: firstId + i,
    issuer,
    bank: issuers[issuer]!,
    months,
    payout,
    rate: Number((rate - less).toFixed(2)),
  }));

export const depositPlans: readonly DepositPlan[] = [
  ...plansWith('Cumulative', 1, 0),
  ...plansWith('Three-monthly', 101, 0.2),
  ...plansWith('Monthly', 201, 0.25),
];

/** In rupees. */
export const DEPOSIT = { least: 5000, most: 1_000_000 } as const;

const early = (when: string, how: string) => `You can withdraw ${when}, at 1% less interest. ${how}`;
const LATER = 'after three months';
/** How to withdraw before the end. It stands on pages that lead to the form. */
export const EARLIER = early(LATER, 'Write to us to do so.');
/** The same for a deposit that runs, where there is no room for a link. */
export const earlierFor = ({ at }: Deposit): string =>
  early(Date.now() < at + 91 * DAY ? LATER : 'now', 'To do so, write to us from your portfolio.');

export interface Deposit {
  id: string;
  plan: DepositPlan;
  amount: number;
  /** When it was paid in; until then, when it was ordered. */
  at: number;
  /** The payment for it. */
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
  if (!plan) throw new Refusal(400, 'The bank no longer offers this');
  if (!(amount >= DEPOSIT.least && amount <= DEPOSIT.most) || amount % 1)
    throw new Refusal(400, 'The bank does not accept this amount');
  if (fateOf(amount, 100) === 'isRefused') throw new Refusal(400, 'The bank did not accept this deposit');
  const wanted = { purpose: 'FIXED_DEPOSIT', way, currency: 'inr', amount, receiver: plan.bank } as const;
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
  if (plan.payout !== 'Cumulative') return amount;
  const end = endOf(deposit);
  const days = Math.max(0, Math.floor((moment - at) / DAY));
  const part = Math.min(1, (days * DAY) / (end - at));
  const grown = amount * (1 + plan.rate / 100) ** ((part * plan.months) / 12);
  return moment < end ? Number(grown.toFixed(2)) : Math.round(grown);
}

/** The state of a deposit. */
export function stateOf(deposit: Deposit, now = Date.now()) {
  const { state = 'PAID' } = deposit.payment ?? {};
  if (state === 'PAID') return now < endOf(deposit) ? 'ACTIVE' : 'MATURED';
  return state === 'REFUNDED' ? 'FAILED' : state;
}
