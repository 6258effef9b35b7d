import { createHash } from 'node:crypto';

export interface Account {
  /** Ten digits, without the country code. */
  phone: string;
  // the services know a user by three different ids
  id: number;
  uuid: string;
  documentId: string;
  firstName: string;
  fullName: string;
  email: string;
  pin?: string;
  biometric?: string;
  hasAcceptedTerms: boolean;
  /** May invest in funds, too: the home then leads to one page for each asset class. */
  hasFunds: boolean;
  otpTries: number;
  pinTries: number;
}

export const OTP = '123456';
export const TRIES = 3;

function signUp(phone: string): Account {
  const hash = createHash('sha256').update(phone).digest('hex');
  const id = Number.parseInt(hash.slice(0, 7), 16);
  return {
    phone,
    id,
    uuid: hash.replace(/^(.{8})(.{4})(.{3})(.{3})(.{12}).*$/, '$1-$2-4$3-8$4-$5'),
    documentId: `u${id}`,
    firstName: '',
    fullName: '',
    email: '',
    hasAcceptedTerms: false,
    hasFunds: false,
    otpTries: TRIES,
    pinTries: TRIES,
  };
}

/** The users whom the sandbox knows from the start: one trades coins, one has yet to prove who he is, one has all. */
export const RETURNING = {
  ...signUp('9876543210'),
  firstName: 'Asha',
  fullName: 'Asha Verma',
  email: 'asha@example.com',
  pin: '1234',
  hasAcceptedTerms: true,
} as const satisfies Account;
export const NOT_READY = {
  ...signUp('9876543211'),
  firstName: 'Ravi',
  fullName: 'Ravi Nair',
  email: 'ravi@example.com',
  pin: '1234',
  hasAcceptedTerms: true,
} as const satisfies Account;
export const INVESTOR = {
  ...signUp('9876543212'),
  firstName: 'Meera',
  fullName: 'Meera Iyer',
  email: 'meera@example.com',
  pin: '1234',
  hasAcceptedTerms: true,
  hasFunds: true,
} as const satisfies Account;

export class Accounts {
  readonly #all: Account[] = [{ ...RETURNING }, { ...NOT_READY }, { ...INVESTOR }];

  find(test: (account: Account) => boolean): Account | undefined {
    return this.#all.find(test);
  }

  /** The account of a mobile number, signed up at its first use; nothing for a text that is no such number. */
  ofPhone(text: string): Account | undefined {
    const phone = /^(?:\+?91)?(\d{10})$/.exec(text)?.[1];
    if (!phone) return undefined;
    let account = this.find((known) => known.phone === phone);
    if (!account) {
      account = signUp(phone);
      this.#all.push(account);
    }
    return account;
  }
}

/** State that an area keeps for each user. It begins anew with the account, when the sandbox is reset. */
export function perAccount<T>(begin: (account: Account) => T): (account: Account) => T {
  const kept = new WeakMap<Account, { state: T }>();
  return (account) => {
    let entry = kept.get(account);
    if (!entry) {
      entry = { state: begin(account) };
      kept.set(account, entry);
    }
    return entry.state;
  };
}
