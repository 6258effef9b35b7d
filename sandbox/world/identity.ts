import { own } from '@/core/records';
import { type Account, BEGINNER, INVESTOR, LAPSED, perAccount, REFUSED, RETURNING } from './accounts';

/** The state of a step that has to be checked. */
export type Progress = 'NOT_STARTED' | 'PROCESSING' | 'PASS' | 'FAIL';

/** The user's own bank account. */
export interface BankAccount {
  accountNumber: string;
  ifscCode: string;
  accountType: 'SAVINGS' | 'CURRENT';
  bankName: string;
  check: Progress;
  /** Why it was refused. */
  flaw?: string;
}

/** What an account for mutual funds asks for, in this order. The last step signs the agreement. */
interface FundAccount {
  details: Progress;
  nominee: Progress;
  bank: Progress;
  signature: Progress;
  /** The agency that registers investors refuses this user. */
  isBlocked: boolean;
}

/** What is known of who a user is, step by step. Services write their results by `learn`, which keeps the time. */
export class Identity {
  /** By Aadhaar, or by pictures of documents. Empty until the user has chosen. */
  flow: '' | 'Express' | 'Manual' = '';
  /** Name, birthday and PAN, as the tax office knows them. */
  basic: Progress = 'NOT_STARTED';
  /** Such as 31-12-1990. */
  birthday = '';
  panNumber = '';
  /** The Aadhaar, shared on a page outside. */
  express: Progress = 'NOT_STARTED';
  /** The pictures of the PAN card and of another document. */
  pan: Progress = 'NOT_STARTED';
  document: Progress = 'NOT_STARTED';
  /** Aadhaar and PAN name two different people. */
  hasPanMismatch = false;
  /** The check was passed, but too long ago. */
  isRecheckDue = false;
  /** Has told whether they hold a public office. */
  hasDeclared = false;
  hasConfirmedEmail = false;
  /** The state of India in which they live. */
  state = '';
  bank?: BankAccount;
  /** The account at the broker of US stocks. */
  usStocks: Progress = 'NOT_STARTED';
  /** The account that holds Indian shares. */
  shares: Progress = 'NOT_STARTED';
  funds: FundAccount = {
    details: 'NOT_STARTED',
    nominee: 'NOT_STARTED',
    bank: 'NOT_STARTED',
    signature: 'NOT_STARTED',
    isBlocked: false,
  };

  constructor(known: Partial<Identity> = {}) {
    Object.assign(this, structuredClone(known));
  }

  /** The result of all steps of the chosen way. */
  get check(): Progress {
    const steps = this.flow === 'Manual' ? [this.basic, this.pan, this.document] : [this.basic, this.express];
    return (['FAIL', 'NOT_STARTED', 'PROCESSING'] as const).find((each) => steps.includes(each)) ?? 'PASS';
  }
}

const bank: BankAccount = {
  accountNumber: '50100012345678',
  ifscCode: 'HDFC0001234',
  accountType: 'SAVINGS',
  bankName: 'HDFC Bank',
  check: 'PASS',
};
const everything: Partial<Identity> = {
  flow: 'Express',
  basic: 'PASS',
  birthday: '31-12-1990',
  panNumber: 'ABCPV1234F',
  express: 'PASS',
  hasDeclared: true,
  hasConfirmedEmail: true,
  state: 'Karnataka',
  bank,
};
const { funds: noFunds } = new Identity();

const known: Readonly<Record<string, Partial<Identity>>> = {
  [RETURNING.phone]: everything,
  [INVESTOR.phone]: {
    ...everything,
    flow: 'Manual',
    pan: 'PASS',
    document: 'PASS',
    usStocks: 'PASS',
    shares: 'PASS',
    funds: { ...noFunds, details: 'PASS', nominee: 'PASS', bank: 'PASS', signature: 'PASS' },
  },
  [BEGINNER.phone]: everything,
  [LAPSED.phone]: { ...everything, isRecheckDue: true, hasConfirmedEmail: false },
  [REFUSED.phone]: {
    ...everything,
    bank: {
      ...bank,
      accountNumber: '50100098765430',
      check: 'FAIL',
      flaw: 'The account is not in your name',
    },
    usStocks: 'PROCESSING',
    funds: { ...noFunds, isBlocked: true },
  },
};

export const identityOf = perAccount(({ phone }) => new Identity(own(known, phone)));

/** Whether it is known who the user is. Deposits and the account for funds ask for no more. */
export function isIdentified(account: Account): boolean {
  const { check, isRecheckDue } = identityOf(account);
  return check === 'PASS' && !isRecheckDue;
}

/** The steps that a trade needs, in the order in which the user makes them. */
export type Step = 'identity' | 'recheck' | 'declaration' | 'email' | 'bank';

export function missingSteps(account: Account): readonly Step[] {
  const { check, isRecheckDue, hasDeclared, hasConfirmedEmail, bank } = identityOf(account);
  const isDone: Readonly<Record<Step, boolean>> = {
    identity: check === 'PASS',
    recheck: !isRecheckDue,
    declaration: hasDeclared,
    email: hasConfirmedEmail,
    bank: bank?.check === 'PASS',
  };
  return (Object.keys(isDone) as Step[]).filter((step) => !isDone[step]);
}

/** Only a user who has made all steps may trade. */
export const mayTrade = (account: Account): boolean => missingSteps(account).length === 0;
