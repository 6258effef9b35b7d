import { type Account, INVESTOR, perAccount } from './accounts';
import { PLAN_DAY } from './ledger';
import { orderNumber } from './random';

/** A monthly purchase of a fund, for a fixed amount in rupees. */
export interface Plan {
  id: string;
  symbol: string;
  amount: number;
  /** The day of the month. */
  day: number;
}

/** The plans that are active. Their instalments are in the ledger. */
export const plansOf: (account: Account) => Plan[] = perAccount(({ phone }) =>
  phone === INVESTOR.phone
    ? [{ id: orderNumber('a plan for a fund'), symbol: 'NIFTY50', amount: 5000, day: PLAN_DAY }]
    : [],
);
