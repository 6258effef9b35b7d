import { Refusal } from '../server/area';
import { type Account, INVESTOR, perAccount } from './accounts';
import { identityOf } from './identity';
import { DAY, opened } from './market';
import type { Payment } from './paymentList';
import { begin } from './payments';
import { times } from './times';

/** The most that a bank pays at a time, in rupees. */
export const LIMIT = 50_000;

export type MandateStatus = 'CREATED' | 'SUBMITTED' | 'APPROVED' | 'REJECTED';

/** The permission for the user's bank to pay for their plans. */
export interface Mandate {
  readonly id: number;
  /** The page on which the user agrees is that of a payment, but no money moves. */
  readonly payment: Payment;
}

/** The user's mandates, the newest first. The investor has had one since their plan began. */
const madeBy = perAccount<Mandate[]>(({ phone }) => {
  if (phone !== INVESTOR.phone) return [];
  const at = opened - 720 * DAY;
  const payment = {
    id: 'a mandate',
    purpose: 'MANDATE',
    way: 'PAGE',
    currency: 'inr',
    amount: LIMIT,
    at,
  } as const;
  return [{ id: 4101, payment: { ...payment, state: 'PAID', endedAt: at } }];
});

export function statusOf({ payment }: Mandate): MandateStatus {
  if (payment.state === 'INITIATED') return 'CREATED';
  if (payment.state === 'PENDING') return 'SUBMITTED';
  if (payment.state !== 'PAID') return 'REJECTED';
  return Date.now() < (payment.endedAt ?? 0) + times.bank ? 'SUBMITTED' : 'APPROVED';
}

/** Whether the bank pays for plans, or will soon. */
export const isInForce = (mandate: Mandate) => ['SUBMITTED', 'APPROVED'].includes(statusOf(mandate));

/** The user's mandates, the current one first. Those older than the newest approved one are over, and left out. */
export function mandatesOf(account: Account): readonly Mandate[] {
  const all = madeBy(account);
  const approved = all.findIndex((mandate) => statusOf(mandate) === 'APPROVED');
  const left = approved < 0 ? all : all.slice(0, approved + 1);
  return [...left.filter(isInForce), ...left.filter((mandate) => !isInForce(mandate))];
}

/**
 * The user's mandates that a bank has approved or refused. A refusal is left out while an older mandate is in force,
 * because nothing changes then.
 */
export const decidedMandates = (account: Account): readonly Mandate[] =>
  madeBy(account).filter((mandate, i, all) => {
    const isOn = all.slice(i).some((each) => statusOf(each) === 'APPROVED');
    return statusOf(mandate) === (isOn ? 'APPROVED' : 'REJECTED');
  });

/** When the bank has decided. */
export const decidedAt = (mandate: Mandate): number =>
  (mandate.payment.endedAt ?? mandate.payment.at) + (statusOf(mandate) === 'APPROVED' ? times.bank : 0);

export function createMandate(account: Account): Mandate {
  if (identityOf(account).bank?.check !== 'PASS')
    throw new Refusal(400, 'Please add your bank account first');
  const payment = begin(account, { purpose: 'MANDATE', way: 'PAGE', currency: 'inr', amount: LIMIT });
  const mandate = { id: 4102 + madeBy(account).length, payment };
  madeBy(account).unshift(mandate);
  return mandate;
}

/** Returns the payment whose page asks the user to agree. */
export function authorise(account: Account, id: unknown): Payment {
  const mandate = madeBy(account).find((each) => each.id === id);
  if (!mandate) throw new Refusal(404, 'We could not find this mandate');
  if (statusOf(mandate) !== 'CREATED') throw new Refusal(400, 'Your bank has already decided on this');
  return mandate.payment;
}

/** The payment of a mandate that the user has asked for and not decided on, and how long the exchange still prepares it. */
export function preparedFor(account: Account): { payment: Payment; wait: number } | undefined {
  const [newest] = madeBy(account);
  if (!newest || statusOf(newest) !== 'CREATED') return undefined;
  return { payment: newest.payment, wait: Math.max(0, newest.payment.at + times.exchange - Date.now()) };
}
