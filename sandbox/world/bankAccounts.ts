import { own } from '@/core/records';
import type { Account } from './accounts';
import { type BankAccount, identityOf } from './identity';

const banks = { HDFC: 'HDFC Bank', ICIC: 'ICICI Bank', SBIN: 'State Bank of India', UTIB: 'Axis Bank' };

/** Whose code that is, if it is one of the large banks. */
export const knownBankOf = (ifscCode: string): string | undefined => own(banks, ifscCode.slice(0, 4));
export const bankOf = (ifscCode: string): string => knownBankOf(ifscCode) ?? 'Another bank';

/** The bank knows the user under all other numbers. */
export const isTheirs = (accountNumber: string): boolean => !accountNumber.endsWith('0');

/** An account as the app sends it. */
export interface SentAccount {
  bank_account_number?: string;
  ifsc_code?: string;
  account_type?: string;
}

/** Verifies an account, which then takes the place of the one before. One that is refused leaves a good one alone. */
export function addBankAccount(account: Account, sent: SentAccount): void {
  const identity = identityOf(account);
  const { bank_account_number: accountNumber = '', ifsc_code: ifscCode = '', account_type } = sent;
  const added: BankAccount = {
    accountNumber,
    ifscCode,
    accountType: account_type === 'CURRENT' ? 'CURRENT' : 'SAVINGS',
    bankName: bankOf(ifscCode),
    check: 'PASS',
  };
  if (isTheirs(accountNumber)) identity.bank = added;
  else if (identity.bank?.check !== 'PASS')
    identity.bank = { ...added, check: 'FAIL', flaw: 'The account is not in your name' };
}
