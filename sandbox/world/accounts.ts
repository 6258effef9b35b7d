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
  /** When the user signed up, or came into the sandbox, in milliseconds. */
  joinedAt: number;
}

export const OTP = '123456';
export const TRIES = 3;

/** The services for funds know a user by this form of their id. */
export const investorId = (uuid: string) => Buffer.from(uuid).toString('base64');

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
    hasFunds: true,
    otpTries: TRIES,
    pinTries: TRIES,
    joinedAt: Date.now(),
  };
}

/** A user who signed up long ago. */
const known = (phone: string, firstName: string, lastName: string, hasFunds = false) => ({
  ...signUp(phone),
  firstName,
  fullName: `${firstName} ${lastName}`,
  email: `${firstName.toLowerCase()}@example.com`,
  pin: '1234',
  hasAcceptedTerms: true,
  hasFunds,
});

// The users whom the sandbox knows from the start. How far each has come stands in `identity.ts`.

/** Trades coins. */
export const RETURNING = known('9876543210', 'Asha', 'Verma');
/** Has yet to prove who they are. */
export const NOT_READY = known('9876543211', 'Ravi', 'Nair');
/** Holds something of each asset class. */
export const INVESTOR = known('9876543212', 'Meera', 'Iyer', true);
/** May trade, and has nothing yet. */
export const BEGINNER = known('9876543213', 'Kabir', 'Rao', true);
/** Has not traded for so long that they must prove again who they are. */
export const LAPSED = known('9876543214', 'Leela', 'Menon');
/** Was refused by several services. */
export const REFUSED = known('9876543215', 'Farah', 'Khan', true);

export class Accounts {
  readonly #all: Account[] = [RETURNING, NOT_READY, INVESTOR, BEGINNER, LAPSED, REFUSED].map((user) => ({
    ...user,
    joinedAt: Date.now(),
  }));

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
