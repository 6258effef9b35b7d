import { type Account, INVESTOR, perAccount } from './accounts';
import { PLAN_DAY } from './ledger';
import { DAY } from './market';
import { orderNumber } from './random';

/** A monthly purchase of a fund, for a fixed amount in rupees. */
export interface Plan {
  id: string;
  symbol: string;
  amount: number;
  /** The day of the month. */
  day: number;
}

/** A new plan whose day comes within so many days is paid at once, and then again a month after that day. */
export const SOON = 5;

/** When the next instalment is due after one that is paid now. */
export function nextInstalment({ day }: Pick<Plan, 'day'>, now = Date.now()): number {
  const last = new Date(now + SOON * DAY);
  const months = day > last.getUTCDate() ? 0 : 1;
  return Date.UTC(last.getUTCFullYear(), last.getUTCMonth() + months, day, 6);
}

/** The plans that are active. Their instalments are in the ledger. */
export const plansOf: (account: Account) => Plan[] = perAccount(({ phone }) =>
  phone === INVESTOR.phone
    ? [{ id: orderNumber('a plan for a fund'), symbol: 'NIFTY50', amount: 5000, day: PLAN_DAY }]
    : [],
);
