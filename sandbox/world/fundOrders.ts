import { add, cutAmount, divide, multiply, roundAmount, subtract } from '@/core/money/decimal';
import { Refusal } from '../server/area';
import { type Account, perAccount } from './accounts';
import { fateOf } from './fates';
import { type Fund, fundBySymbol, navAt } from './funds';
import { book, heldIn, ledgerOf, type Trade } from './ledger';
import { DAY, opened } from './market';
import type { Payment } from './paymentList';
import { begin, settlePayments } from './payments';
import { type Plan, plansOf } from './plans';
import { orderNumber } from './random';

/** In rupees. */
export const FUND = { least: 100, most: 1_000_000, step: 100 } as const;

export interface FundOrder extends Omit<Trade, 'assetClass'> {
  state: 'INITIATED' | 'PENDING' | 'DONE' | 'FAILED';
  /** The payment for a purchase, until it is paid. */
  payment?: Payment;
}

/** Whether the result of the order never becomes known. */
export const isUntold = ({ amount }: FundOrder) => fateOf(amount, FUND.step) === 'isNeverTold';

/** What an order takes from the user's bank account, or brings there, in rupees. */
export const movedBy = ({ amount, exitLoad = 0 }: Pick<Trade, 'amount' | 'exitLoad'>) =>
  Number(subtract(amount, exitLoad));

/** An order that is paid, and whose units come tomorrow. */
const today: FundOrder = {
  id: orderNumber('a fund today'),
  symbol: 'FLEXI',
  isSale: false,
  isFromPlan: false,
  quantity: 0,
  amount: 2500,
  at: opened - 0.1 * DAY,
  state: 'PENDING',
};

const tradesOf = (account: Account) =>
  ledgerOf(account).filter(({ assetClass }) => assetClass === 'MUTUAL_FUNDS');

/** The open and the failed orders. Finished ones are in the ledger. */
const waitingOf = perAccount<FundOrder[]>((account) => (tradesOf(account).length ? [{ ...today }] : []));

const stateOf = ({ payment, state }: FundOrder): FundOrder['state'] => {
  if (!payment) return state;
  return payment.state === 'INITIATED' || payment.state === 'PENDING' ? payment.state : 'FAILED';
};

/** What the user has ordered, the newest first. */
export function fundOrdersOf(account: Account): readonly FundOrder[] {
  settlePayments(account);
  const waiting = waitingOf(account).map((order) => ({ ...order, state: stateOf(order) }));
  const done = tradesOf(account).map((trade) => ({ ...trade, state: 'DONE' as const }));
  return [...waiting, ...done].sort((a, b) => b.at - a.at);
}

export function fundNamed(symbol: unknown): Fund {
  const fund = fundBySymbol.get(String(symbol));
  if (!fund) throw new Refusal(404, 'We could not find this fund');
  return fund;
}

interface Purchase {
  symbol: string;
  amount: number;
  way?: Payment['way'];
  /** The first instalment of a new plan. */
  isFromPlan?: boolean;
  /** The day of the month on which the next instalments are paid. */
  day?: number | string;
}

/** Finds the fund, and refuses an amount that it does not take. */
function takerOf({ symbol, amount }: Purchase): Fund {
  const fund = fundNamed(symbol);
  if (!(amount >= FUND.least && amount <= FUND.most) || amount % FUND.step)
    throw new Refusal(400, 'The fund does not accept this amount');
  if (fateOf(amount, FUND.step) === 'isRefused') throw new Refusal(400, 'The fund did not accept this order');
  return fund;
}

/** Begins a plan whose first instalment is paid on its day. */
export function beginPlan(account: Account, purchase: Purchase): Plan {
  takerOf(purchase);
  const { symbol, amount, day = 5 } = purchase;
  const plan = { id: orderNumber(), symbol, amount, day: Number(day) };
  plansOf(account).push(plan);
  return plan;
}

/** Orders units for so many rupees. They come as soon as the payment has arrived, at the price of that day. */
export function buyFund(account: Account, purchase: Purchase) {
  const fund = takerOf(purchase);
  const { symbol, amount, way = 'PAGE', isFromPlan = false, day = 5 } = purchase;
  const placed = { id: orderNumber(), symbol, isSale: false, isFromPlan, amount };
  const order: FundOrder = { ...placed, quantity: 0, at: Date.now(), state: 'INITIATED' };
  order.payment = begin(
    account,
    { purpose: 'FUND', way, currency: 'inr', amount, receiver: fund.name },
    () => {
      waitingOf(account).splice(waitingOf(account).indexOf(order), 1);
      const quantity = Number(cutAmount(divide(amount, navAt(fund)), 3));
      book(account, { ...placed, assetClass: 'MUTUAL_FUNDS', quantity });
      if (isFromPlan) plansOf(account).push({ id: order.id, symbol, amount, day: Number(day) });
    },
  );
  waitingOf(account).push(order);
  return { order, payment: order.payment };
}

/** The units that withdrawals under way take. */
const leavingUnits = (account: Account, symbol: string): string =>
  add(
    0,
    ...waitingOf(account)
      .filter((order) => order.symbol === symbol && order.isSale && order.state === 'PENDING')
      .map(({ quantity }) => quantity),
  );

/** What the user holds of a fund and has not begun to withdraw. */
export const unsoldUnits = (account: Account, symbol: string): number =>
  Number(subtract(heldIn(account, 'MUTUAL_FUNDS')[symbol]?.quantity ?? 0, leavingUnits(account, symbol)));

/**
 * What the fund keeps of an amount that is withdrawn now, in rupees. The oldest units are sold first; those that are old
 * enough cost nothing.
 */
export function exitLoadOf(account: Account, fund: Fund, amount: number): number {
  const { percent = 0, days = 0 } = fund.exitLoad ?? {};
  const old = ledgerOf(account)
    .filter((trade) => trade.symbol === fund.symbol && (trade.isSale || trade.at < Date.now() - days * DAY))
    .reduce((units, { isSale, quantity }) => units + (isSale ? -quantity : quantity), 0);
  const free = Math.max(0, Number(subtract(old, leavingUnits(account, fund.symbol)))) * navAt(fund);
  return Number(roundAmount(divide(Math.max(0, amount - free) * percent, 100), 2));
}

/**
 * Sells units for an amount in rupees, or all of them without one. The money goes to the user's bank. Test amounts end
 * as `fates.ts` says, in steps of a hundred.
 */
export function redeemFund(account: Account, symbol: string, wanted?: number): FundOrder {
  const fund = fundNamed(symbol);
  const nav = navAt(fund);
  const held = unsoldUnits(account, symbol);
  const fate = fateOf(wanted, FUND.step);
  if (fate === 'isRefused') throw new Refusal(400, 'The fund did not accept this order');
  const whole = wanted === undefined ? held : Number(cutAmount(divide(wanted, nav), 3));
  const quantity = fate === 'fillsInPart' ? Number(cutAmount(whole / 2, 3)) : whole;
  if (!(quantity > 0 && whole <= held)) throw new Refusal(400, 'You do not have that much in this fund');
  // units have three decimals, so they rarely match the rupees exactly: the fund makes up the difference
  const amount = quantity === whole && wanted ? wanted : Number(roundAmount(multiply(quantity, nav), 2));
  const exitLoad = fate === 'fails' ? 0 : exitLoadOf(account, fund, amount);
  const order = { id: orderNumber(), symbol, isSale: true, isFromPlan: false, quantity, amount, exitLoad };
  if (fate === 'fails' || fate === 'staysPending') {
    const state = fate === 'fails' ? 'FAILED' : 'PENDING';
    const waiting: FundOrder = { ...order, at: Date.now(), state };
    waitingOf(account).push(waiting);
    return waiting;
  }
  book(account, { ...order, assetClass: 'MUTUAL_FUNDS' });
  return { ...order, at: Date.now(), state: 'DONE' };
}
