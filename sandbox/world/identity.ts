import { own } from '@/core/records';
import { type Account, INVESTOR, perAccount, RETURNING } from './accounts';

/** What is known of who a user is, step by step. */
export interface Identity {
  check: 'NOT_STARTED' | 'PROCESSING' | 'PASS' | 'FAIL';
  /** The check was passed, but too long ago. */
  isRecheckDue: boolean;
  /** Has told whether they hold a public office. */
  hasDeclared: boolean;
  hasConfirmedEmail: boolean;
  /** Where their money comes from and goes to. */
  bank?: { accountNumber: string; ifscCode: string };
}

const nothing: Identity = {
  check: 'NOT_STARTED',
  isRecheckDue: false,
  hasDeclared: false,
  hasConfirmedEmail: false,
};
const everything: Identity = {
  check: 'PASS',
  isRecheckDue: false,
  hasDeclared: true,
  hasConfirmedEmail: true,
  bank: { accountNumber: '50100012345678', ifscCode: 'DEMO0000123' },
};
const known = { [RETURNING.phone]: everything, [INVESTOR.phone]: everything };

export const identityOf = perAccount<Identity>(({ phone }) => ({ ...(own(known, phone) ?? nothing) }));

/** Only who lacks none of the steps may trade. */
export function mayTrade(account: Account): boolean {
  const { check, isRecheckDue, hasDeclared, hasConfirmedEmail, bank } = identityOf(account);
  return check === 'PASS' && !isRecheckDue && hasDeclared && hasConfirmedEmail && bank !== undefined;
}
