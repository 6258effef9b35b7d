import { randomUUID } from 'node:crypto';
import { Refusal } from '../server/area';
import { type Account, OTP, perAccount, TRIES } from './accounts';

export type Channel = 'PIN' | 'EMAIL' | 'MOBILE';

/** The codes that each kind of check asks for, in their order. */
const STEPS: Readonly<Record<string, readonly Channel[]>> = {
  BANK_ACCOUNT_ADD: ['MOBILE'],
  MUTUAL_FUND_TRADE: ['MOBILE'],
  RESET_PIN: ['MOBILE', 'EMAIL'],
  US_STOCKS_WITHDRAWAL: ['PIN'],
  WITHDRAWAL: ['PIN', 'MOBILE'],
};

export interface Consent {
  title: string;
  showDisclaimerText: boolean;
  disclaimerText?: string;
}

/** A check by PIN and OTP before something that costs money or opens the account. */
export interface Check {
  id: string;
  useCase: string;
  steps: readonly Channel[];
  done: number;
  otpTries: number;
  /** What the check protects has been carried out. */
  isUsed?: true;
  /** The number of the account that is to be added. */
  bankAccount?: string;
  /** Done by the service itself as it takes the last code. */
  carryOut?: (() => void) | undefined;
  /** Tells the user, on the page for the OTP, what they agree to. */
  texts?: Consent | undefined;
}

const checksOf = perAccount(() => new Map<string, Check>());

export function beginCheck(account: Account, useCase: string, bankAccount?: string): Check {
  const steps = STEPS[useCase];
  if (!steps) throw new Refusal(400, `no check is known for ${useCase}`);
  const check: Check = {
    id: randomUUID(),
    useCase,
    steps: steps.filter((step) => step !== 'EMAIL' || account.email),
    done: 0,
    otpTries: TRIES,
    bankAccount,
  };
  checksOf(account).set(check.id, check);
  return check;
}

export function findCheck(account: Account, id = ''): Check {
  const check = checksOf(account).get(id);
  if (!check) throw new Refusal(400, 'This check has expired. Please start again');
  return check;
}

/** Carries out what the check protects, if all its codes were right, and only once. */
export function spendCheck(account: Account, id: string | undefined, useCase: string): void {
  const check = findCheck(account, id);
  if (check.useCase !== useCase || check.done < check.steps.length || check.isUsed)
    throw new Refusal(400, 'This cannot be confirmed. Please start again');
  check.isUsed = true;
}

/** The error message for a wrong code. The pages for a PIN show the remaining tries themselves. */
export function wrongCode(name: 'OTP' | 'PIN', left: number): string {
  if (left && name === 'PIN') return 'Incorrect PIN';
  if (left) return `Incorrect OTP. ${left} ${left === 1 ? 'try' : 'tries'} left`;
  return `Too many tries. Please ${name === 'PIN' ? 'choose a new PIN' : 'ask for a new OTP'}`;
}

/** Takes a code for the next step, or again for one that is done; answers with the tries left after a wrong one. */
export function tryCode(
  account: Account,
  check: Check,
  channel?: Channel,
  code?: string,
): number | undefined {
  const step = channel ? check.steps.indexOf(channel) : -1;
  if (step < 0 || step > check.done) throw new Refusal(400, 'Please enter the other OTP first');

  const isPin = channel === 'PIN';
  const left = isPin ? account.pinTries : check.otpTries;
  const isRight = left > 0 && code !== undefined && code === (isPin ? account.pin : OTP);
  const tries = isRight ? TRIES : Math.max(0, left - 1);
  if (isPin) account.pinTries = tries;
  else check.otpTries = tries;
  if (!isRight) return tries;
  check.done = Math.max(check.done, step + 1);
  if (check.done === check.steps.length && check.carryOut && !check.isUsed) {
    // it may refuse, and must not count as done then
    check.carryOut();
    check.isUsed = true;
  }
  return undefined;
}
