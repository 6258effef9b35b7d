import { own } from '@/core/records';
import type { Account } from './accounts';
import { learn } from './checkEnds';
import { type BankAccount, identityOf } from './identity';

const banks = { HDFC: 'HDFC Bank', ICIC: 'ICICI Bank', SBIN: 'State Bank of India', UTIB: 'Axis Bank' };

/** The bank that a code belongs to, if it is one of the large ones. */
export const knownBankOf = (ifscCode: string): string | undefined => own(banks, ifscCode.slice(0, 4));
export const bankOf = (ifscCode: string): string => knownBankOf(ifscCode) ?? 'Other bank';

/** Whether the account belongs to the user: for tests, numbers that end in 0 do not. */
export const isTheirs = (accountNumber: string): boolean => !accountNumber.endsWith('0');

/** An account as the app sends it. */
export interface SentAccount {
  bank_account_number?: string;
  ifsc_code?: string;
  account_type?: string;
}

/** Checks a bank account. A good one replaces the one before; a refused one does not. */
export function addBankAccount(account: Account, sent: SentAccount): void {
  const { bank_account_number: accountNumber = '', ifsc_code: ifscCode = '', account_type } = sent;
  const added: BankAccount = {
    accountNumber,
    ifscCode,
    accountType: account_type === 'CURRENT' ? 'CURRENT' : 'SAVINGS',
    bankName: bankOf(ifscCode),
    check: 'PASS',
  };
  if (isTheirs(accountNumber)) learn(account, { bank: added });
  else if (identityOf(account).bank?.check !== 'PASS')
    learn(account, { bank: { ...added, check: 'FAIL', flaw: 'The account is not in your name' } });
}
