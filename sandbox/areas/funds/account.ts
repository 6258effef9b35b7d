/*
 * Takes a user through the steps of opening a mutual fund account and marks each one as passed in
 * the funds part of their identity record. The app sends its forms to one operation, which tells
 * by detail_identifier whether they hold a bank account, nominees or personal details. The pages
 * read the same marks to show what is left to do. A refused step returns before its mark is set.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { type Answer, type Area, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { addBankAccount, isTheirs } from '../../world/bankAccounts';
import { identityOf } from '../../world/identity';
import { nomineesOf, type SentNominee } from '../../world/nominees';
import { type Person, personOf } from '../../world/person';
import { fundConsent } from '../auth/consents';
import { guarded } from '../auth/guarded';
import { goneOn } from '../kyc/identityFirst';
import { fundAccountOf } from '../shell/records';
import { bankPage, beginning, detailsPage, ending, failure, PATIENCE } from './accountPages';

/** Endings of account numbers that are refused, or answered late. */
const LIMIT = '00';
const SLOW = '77';
/** Milliseconds that a slow bank needs: more than the form waits before it says so. */
const SLOWNESS = PATIENCE + 2000;

/**
 * The fields of all the forms in one type. They are optional because each form sends only its own
 * share.
 */
interface Told extends Person {
  detail_identifier?: string;
  account_number?: string;
  ifsc_code?: string;
  account_type?: string;
  nominees?: readonly SentNominee[];
}

async function keepBankAccount(account: Account, { account_number = '', ...more }: Told) {
  // Waits 6,000 ms while the form speaks up after 4,000, so the user gets to see the message about
  // a slow bank. The number then goes through the remaining checks like any other and can still be
  // accepted.
  if (account_number.endsWith(SLOW)) await sleep(SLOWNESS);
  if (account_number.endsWith(LIMIT))
    return {
      message: 'You have tried too many accounts today. Please try again tomorrow.',
      code: 'PENNY_DROP_LIMIT_REACHED',
    };
  if (!isTheirs(account_number)) return { message: 'This account is not in your name.' };
  // The record of bank accounts uses another name for the number, so it is renamed here while the
  // other fields pass through unchanged.
  addBankAccount(account, { bank_account_number: account_number, ...more });
  identityOf(account).funds.bank = 'PASS';
  return { status: 'success' };
}

function keepNominees(account: Account, { nominees = [] }: Told) {
  const total = nominees.reduce((sum, { percentage }) => sum + percentage, 0);
  // Shares of 60 and 40 pass, while 60 and 30 are refused. An empty list adds up to 0 but is
  // allowed, and then clears the saved nominees.
  if (nominees.length && total !== 100) return { errorMessage: 'The shares must add up to 100%.' };
  // Swaps the contents inside the existing array, so whoever already holds that array sees the new
  // nominees too.
  nomineesOf(account).splice(0, Infinity, ...nominees);
  identityOf(account).funds.nominee = 'PASS';
  return { status: 'success', message: 'Your nominees are saved.' };
}

/** One step of the account. */
const keep: Answer = ({ data = {} }: { data?: Told }, caller) => {
  // Anything without one of the two identifiers below is taken for personal details and copied
  // onto the person.
  const account = signedIn(caller);
  if (data.detail_identifier === 'bank_data') return keepBankAccount(account, data);
  if (data.detail_identifier === 'nominee_data') return keepNominees(account, data);
  Object.assign(personOf(account), data);
  identityOf(account).funds.details = 'PASS';
  goneOn(account, 'fundAccount');
  return { status: 'success', message: 'Your details are saved.' };
};

/** Has the user confirm that they want no nominee, and leads them to the next step. */
const skipNominee: Answer = (_, caller) => {
  const account = signedIn(caller);
  return guarded(caller, {
    useCase: 'MUTUAL_FUND_TRADE',
    texts: fundConsent('NOMINEE_SKIP', {}, account),
    // PASS means that the question is settled, not that somebody is named. The list of nominees is
    // not touched here.
    carryOut: () => {
      identityOf(account).funds.nominee = 'PASS';
    },
    final: () => ({ verifySuccessAction: { action: 'replacePage', params: { page: 'MF_BANK_DETAIL' } } }),
  });
};

/** The way to an account for mutual funds. */
export const account: Area = {
  operations: {
    isKRADone: (_, caller) => (identityOf(signedIn(caller)).funds.isBlocked ? 'BLOCKED' : 'OK'),
    getMFKYCStatus: (_, caller) => fundAccountOf(signedIn(caller)).kycDetails,
    skipNominee,
    submitMFKycData: keep,
    updateMFKycData: keep,
  },
  pages: {
    getMFWaitingLayout: beginning,
    getMFSuccessLayout: ending,
    getMFErrorLayout: failure,
    getMFAdditionDataPage: detailsPage,
    getMFBankPage: bankPage,
  },
  endings: {
    [`A bank account for funds that ends in ${SLOW}`]: 'The bank needs some seconds.',
    [`A bank account for funds that ends in ${LIMIT}`]: 'You have tried too often.',
  },
};
