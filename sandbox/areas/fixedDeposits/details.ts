/*
 * Answers the app while a user opens a fixed deposit: how far they have come, whether their bank
 * account is accepted and whom they name as nominee. The operations write to the depositor's and
 * the person's records of the account, and both the status and the prefilled forms are read back
 * from there. The checks of the bank account and of the nominee refuse before they write, so a
 * refusal leaves the records as they were.
 */
import { type Answer, type Area, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { addBankAccount, isTheirs, knownBankOf } from '../../world/bankAccounts';
import { depositorOf, type SentDepositNominee } from '../../world/depositors';
import { identityOf, isIdentified } from '../../world/identity';
import { personOf } from '../../world/person';
import { goneOn } from '../kyc/identityFirst';
import { goTo, wayToIdentity } from '../kyc/missing';
import {
  applicantPage,
  bankPage,
  nomineeOf,
  nomineePage,
  readApplicant,
  type SentApplicant,
} from './detailPages';

const word = (isDone: boolean) => (isDone ? 'COMPLETED' : 'NOT_STARTED');

/**
 * Works out the steps afresh from the records on each call, so there is no stored status to keep
 * in step. The PAN entry is turned round: a mismatch gives NOT_STARTED, and no mismatch gives
 * COMPLETED.
 */
function statusOf(account: Account) {
  const { hasDeclared, bank } = depositorOf(account);
  return {
    express_kyc_status: word(isIdentified(account)),
    lm_pan_mismatch_status: word(!identityOf(account).hasPanMismatch),
    applicant_details_status: word(!!hasDeclared),
    bank_details_status: word(!!bank),
  };
}

interface SentBank {
  account_number?: string;
  ifsc_code?: string;
  account_type?: string;
  bank_name?: string;
}

/** Endings of account numbers that are refused, each for its own reason. */
const LIMIT = '00';
const SLOW = '77';
/**
 * A refusal is an ordinary return value, not an exception. The code goes in err and the sentence
 * for the user in msg.
 */
const refusal = (err: string, msg: string) => ({ status: 'fail', err, msg });

const checkBank: Answer = (sent: SentBank, caller) => {
  const { account_number: account_no = '', ifsc_code = '', account_type = '', bank_name = '' } = sent;
  // The endings are tested before ownership, so a number such as 1200 gets this answer whatever
  // isTheirs would say. A missing number becomes an empty string, which matches neither ending and
  // goes on to isTheirs.
  if (account_no.endsWith(LIMIT))
    return refusal(
      'MAXIMUM_ACCOUNT_ADDITION_REACHED',
      'You have tried too many accounts today. Please try again tomorrow.',
    );
  if (account_no.endsWith(SLOW))
    return refusal('BANK_VERIFICATION_PENDING', 'Please try again tomorrow, or use another account.');
  if (!isTheirs(account_no)) return refusal('NAME_MISMATCH', 'This account is not in your name.');
  const account = signedIn(caller);
  // Replaces any earlier account. From here on bank_details_status is COMPLETED, and nomineeOf no
  // longer proposes the nominee of the funds.
  depositorOf(account).bank = { account_no, ifsc_code, account_type, bank_name };
  // nobody is asked twice for the same account
  if (identityOf(account).bank?.check !== 'PASS')
    addBankAccount(account, { bank_account_number: account_no, ifsc_code, account_type });
  return { status: 'success', data: 'Bank verification success' };
};

const keepNominee: Answer = ({ data: nominee = {} }: { data?: SentDepositNominee }, caller) => {
  const account = signedIn(caller);
  const name = `${nominee.first_name} ${nominee.last_name}`.trim();
  // Compares the joined first and last name with the user's full name, ignoring case. This comes
  // before the write, so an earlier nominee survives a refusal.
  if (name.toLowerCase() === account.fullName.toLowerCase())
    return { errorMsg: 'You cannot be your own nominee.' };
  depositorOf(account).nominee = nominee;
  return { nominee };
};

/** What the issuer of a deposit has to know of the user. */
export const details: Area = {
  tenant: 'FIXED_DEPOSIT',
  operations: {
    getFDAggregatedKYCStatus: (_, caller) => statusOf(signedIn(caller)),
    handleFixedDepositKYCNavigation: (_, caller) => goTo(wayToIdentity(signedIn(caller))),
    getFDNomineeAndBankData: (_, caller) => {
      const account = signedIn(caller);
      return { nomineeData: nomineeOf(account), bankDetails: depositorOf(account).bank };
    },
    submitApplicantData: ({ applicantData = {} }: { applicantData?: SentApplicant }, caller) => {
      const account = signedIn(caller);
      // Answers left out of the form arrive here as undefined and are copied as such, replacing
      // what was known. The relative's name is written only for a known relationship: FATHER fills
      // father_name and leaves mother_name alone.
      Object.assign(personOf(account), readApplicant(applicantData));
      // The person may hold the names of several relatives. The relationship is kept here so that
      // writeApplicant can show the one chosen last.
      Object.assign(depositorOf(account), {
        hasDeclared: true,
        relation: applicantData.applicant_relationship,
      });
      goneOn(account, 'deposit');
      return { status: 'success', data: { applicant_uuid: account.uuid } };
    },
    getBankDataFromIFSC: ({ ifscCode = '' }: { ifscCode?: string }) => ({ bank_name: knownBankOf(ifscCode) }),
    fdPennyDrop: checkBank,
    saveFDNomineeDetails: keepNominee,
  },
  pages: {
    getAdditionalDetailsFDLayout: applicantPage,
    getFDBankDetailsLayout: bankPage,
    getFDNomineeDetailsLayout: nomineePage,
  },
  endings: {
    [`A bank account for deposits that ends in ${LIMIT}`]: 'You have tried too often.',
    [`A bank account for deposits that ends in ${SLOW}`]: 'The bank needs a day.',
  },
};
