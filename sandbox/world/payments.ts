import { randomUUID } from 'node:crypto';
import { own } from '@/core/records';
import { Refusal } from '../server/area';
import { type Account, perAccount } from './accounts';
import { fateOf } from './fates';
import { type Payment, paymentsOf } from './paymentList';
import { times } from './times';
import { balanceOf, type Currency, give, move, receive } from './wallet';

type Wanted = Pick<Payment, 'purpose' | 'way' | 'currency' | 'amount' | 'receiver'> & { id?: string };

/** How long a payment waits for the user. */
const PAYABLE = 180_000;

interface Running {
  account: Account;
  payment: Payment;
  onPaid?: ((payment: Payment) => void) | undefined;
}
/** By id, for a page outside of the app knows nothing else. */
const running = new Map<string, Running>();

export const findPayment = (id: unknown): Payment | undefined => running.get(String(id))?.payment;

export const isOpen = ({ state }: Payment): boolean => state === 'INITIATED' || state === 'PENDING';

/** Begins a payment. The money of a withdrawal is reserved until its end. `onPaid` books what was paid for. */
export function begin(account: Account, wanted: Wanted, onPaid?: Running['onPaid']): Payment {
  const { purpose, currency, amount } = wanted;
  if (!(amount > 0)) throw new Refusal(400, 'Please enter an amount');
  if (purpose === 'WITHDRAWAL') {
    checkBalance(account, wanted);
    move(account, currency, amount, 'free', 'inOrders');
  }
  const payment: Payment = { id: randomUUID(), ...wanted, at: Date.now(), state: 'INITIATED' };
  paymentsOf(account).unshift(payment);
  running.set(payment.id, { account, payment, onPaid });
  return payment;
}

interface Sum {
  currency: Currency;
  amount: number;
}

function checkBalance(account: Account, { currency, amount }: Sum) {
  if (amount > balanceOf(account, currency)) throw new Refusal(400, 'Your balance is too low');
}

/** Ends a payment, once: what is told of it later changes nothing. */
export function end(id: string, state: 'PAID' | 'FAILED' | 'REFUNDED'): void {
  const { account, payment, onPaid } = running.get(id) ?? {};
  if (!account || !payment || !isOpen(payment)) return;
  Object.assign(payment, { state, dueAt: undefined, endedAt: Date.now() });
  const { purpose, currency, amount } = payment;
  const isPaid = state === 'PAID';
  if (purpose === 'WITHDRAWAL' && isPaid) give(account, currency, amount, 'inOrders');
  else if (purpose === 'WITHDRAWAL') move(account, currency, amount, 'inOrders', 'free');
  else if (purpose === 'DEPOSIT' && isPaid) receive(account, currency, amount);
  if (isPaid) onPaid?.(payment);
}

/** The user has paid, and the bank needs some time. */
export function leaveToBank(payment: Payment): void {
  if (isOpen(payment)) Object.assign(payment, { state: 'PENDING', dueAt: Date.now() + times.bank });
}

const FATES = { fails: 'FAILED', fillsInPart: 'REFUNDED', staysPending: 'PENDING' } as const;

/** The bank carries the payment out, unless its amount is one of the test amounts. */
export function carryOut(payment: Payment): void {
  // funds and deposits are bought in whole hundreds
  const step = payment.purpose === 'FUND' || payment.purpose === 'FIXED_DEPOSIT' ? 100 : 1;
  const state = own(FATES, fateOf(payment.amount, step)) ?? 'PAID';
  if (state !== 'PENDING') end(payment.id, state);
  else if (isOpen(payment)) Object.assign(payment, { state, dueAt: undefined });
}

const requestsOf = perAccount(() => new Map<string, Sum>());

/** Takes note of what the user wants to withdraw. Nothing moves before they have proved who they are. */
export function requestWithdrawal(account: Account, sum: Sum): string {
  if (!(sum.amount > 0)) throw new Refusal(400, 'Please enter an amount');
  checkBalance(account, sum);
  if (fateOf(sum.amount) === 'isRefused') throw new Refusal(400, 'Your bank is not accepting payments today');
  const id = randomUUID();
  requestsOf(account).set(id, sum);
  return id;
}

/** A requested withdrawal, to be carried out once the user has proved who they are. */
export function withdrawalOf(account: Account, id = ''): (Sum & { carryOut: () => void }) | undefined {
  const wanted = requestsOf(account).get(id);
  return (
    wanted && {
      ...wanted,
      carryOut: () => {
        if (!findPayment(id))
          leaveToBank(begin(account, { ...wanted, id, purpose: 'WITHDRAWAL', way: 'BANK' }));
      },
    }
  );
}

interface Announced {
  /** The user wants to send money in this currency, but has not read where to yet. */
  wanted?: Currency | undefined;
  transfer?: (Sum & { dueAt: number }) | undefined;
}
const announcedBy = perAccount((): Announced => ({}));

export function wantTransfer(account: Account, currency: Currency): void {
  announcedBy(account).wanted = currency;
}

/**
 * Begins a transfer once the user has read where to send the money. Opening the page again, or an address that leads
 * there, begins no other one. The transfer shows up only when it has arrived.
 */
export function announceTransfer(account: Account, sum: Sum): void {
  const announced = announcedBy(account);
  if (![announced.wanted, announced.transfer?.currency].includes(sum.currency)) return;
  Object.assign(announced, { wanted: undefined, transfer: { ...sum, dueAt: Date.now() + times.bank } });
}

/** The transfer that is on its way, if any. */
export const transferOf = (account: Account): Sum | undefined => announcedBy(account).transfer;

/** A transfer from the user's bank is there. */
export function receiveTransfer(account: Account, { currency, amount }: Sum): Payment {
  announcedBy(account).transfer = undefined;
  const payment = begin(account, { purpose: 'DEPOSIT', way: 'BANK', currency, amount });
  carryOut(payment);
  return payment;
}

/** Lets banks finish what they have begun for the user: all of it, or what is due at a given time. */
export function hurryBanks(account: Account, now = Number.POSITIVE_INFINITY): void {
  const { transfer } = announcedBy(account);
  if (transfer && now >= transfer.dueAt) receiveTransfer(account, transfer);
  for (const payment of paymentsOf(account)) if (payment.dueAt && now >= payment.dueAt) carryOut(payment);
}

/** Lets banks do what they had time for. The server does so before it answers the user. */
export function settlePayments(account: Account, now = Date.now()): void {
  hurryBanks(account, now);
  for (const payment of paymentsOf(account)) {
    // what the user has given up must not look as if it could still arrive
    const isGivenUp = payment.state === 'INITIATED' && payment.purpose !== 'MANDATE';
    if (isGivenUp && now >= payment.at + PAYABLE) end(payment.id, 'FAILED');
  }
}
