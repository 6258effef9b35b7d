/*
 * Builds the pages that a user sees on the way to a mutual fund account, from the list of steps to
 * success or failure. They read the identity, the person and the fund account but change nothing;
 * the forms are saved elsewhere. Most of the work is translation: stored states become words, and
 * known answers take the field names and shape that the app's forms expect. The progress of the
 * identity check also decides which button the first page offers.
 */
import { box, button, node, note } from '@/core/nodes';
import {
  answers,
  failed,
  keyed,
  lastPage,
  line,
  open,
  outcome,
  page,
  section,
  tile,
  withFooter,
} from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { identityOf, type Progress } from '../../world/identity';
import { GENDERS, INCOMES, MARITAL_STATUSES, OCCUPATIONS, personOf } from '../../world/person';
import { proveFirst } from '../kyc/identityFirst';
import { WAYS } from '../kyc/missing';
import { fundAccountOf } from '../shell/records';

/** After so many milliseconds the user is told that the bank is slow. */
export const PATIENCE = 4000;

/**
 * Exported so that other pages can give the same advice in the same words.
 */
export const NEEDED = 'Keep your bank details and your Aadhaar-linked phone ready.';
/** Whether the user has begun to open an account. */
export const hasBegun = (caller: Caller) => identityOf(signedIn(caller)).funds.details !== 'NOT_STARTED';

/**
 * Needs an entry for every value of Progress, because the list of steps looks its words up by
 * state. A state without one would show no word.
 */
const WORDS = { PASS: 'Done', PROCESSING: 'Under review', FAIL: 'Rejected', NOT_STARTED: 'To do' };

/**
 * The footer depends on the identity check. PASS and PROCESSING both let the user continue, so a
 * check under review does not hold up the other steps. FAIL and NOT_STARTED lead to the proof of
 * identity first, with the fund account as the goal to return to.
 */
export function beginning(_: unknown, caller: Caller): PageAnswer {
  const { check, funds } = identityOf(signedIn(caller));
  // The order here is the order on the page. Identity comes from the general check of the user,
  // while the other four are kept for funds alone.
  const steps: readonly [string, Progress][] = [
    ['Identity', check],
    ['About you', funds.details],
    ['Nominee', funds.nominee],
    ['Bank account', funds.bank],
    ['Signature', funds.signature],
  ];
  // The heading looks only at the details step: a user who has proved their identity but not yet
  // sent their details still reads "Open it in a few minutes". The texts of both bottom sheets go
  // along each time, and nothing here chooses between them.
  return {
    ...withFooter(
      page(
        'Your mutual fund account',
        section(
          hasBegun(caller) ? 'Continue where you left off' : 'Open it in a few minutes',
          note(NEEDED),
          tile(...steps.map(([title, state]) => keyed(title, line(title, WORDS[state])))),
        ),
      ),
      check === 'PASS' || check === 'PROCESSING'
        ? {
            ...node('button', { title: 'Continue', isButtonFluid: true }),
            // the app knows which page comes next
            componentIdentifier: 'mutual_fund_next_button_main',
          }
        : button(WAYS.identity.invitation, proveFirst({ goal: 'fundAccount' })),
    ),
    bottomSheetData: {
      bottomSheet1: {
        text1: 'Your account is not ready yet',
        text2: 'We are checking your documents. This can take a day.',
        buttonText1: 'Close',
      },
      bottomSheet2: {
        text2: 'Your KYC is on hold with the registration agency. We can tell you why.',
        buttonText1: 'Contact support',
      },
    },
  };
}

/**
 * Shared by both outcomes of the ending: the user returns to where they came from, whether the
 * account is open or not.
 */
const done = { name: 'goBack' } as const;

export function ending(_: unknown, caller: Caller): PageAnswer {
  // Reaching this page does not prove that the account is open, so the record decides. Until
  // is_ready_for_trade is set, the user sees the state of their signature instead of the success
  // message.
  const { kycDetails, investorDetails } = fundAccountOf(signedIn(caller));
  if (!investorDetails.is_ready_for_trade)
    return withFooter(
      page(
        'Your mutual fund account',
        section('Not open yet', note(`Your signature: ${kycDetails.mf_workflow_status}`)),
      ),
      button('Done', done),
    );
  return withFooter(
    lastPage(
      outcome('Your account is open', note('You can invest in mutual funds now.', { textAlign: 'center' })),
    ),
    button('Explore funds', done),
  );
}

/**
 * Built once as a constant, since it says nothing about the particular user. The way back in is
 * MF_PROCEED, where saved steps need not be repeated.
 */
export const failure = withFooter(
  lastPage(
    failed(
      'Your account is not open yet',
      note('Something went wrong. Your details are saved, so you can continue from there.', {
        textAlign: 'center',
      }),
    ),
  ),
  box(
    { gap: 8 },
    button('Try again', open('MF_PROCEED')),
    button('Contact support', open('SUPPORT'), { variant: 'secondary' }),
  ),
);

/** What the user has told already, in the fields of the form. */
function told(account: Account) {
  const person = personOf(account);
  // The keys must match the form's own field names letter for letter, with their uneven capitals,
  // which is why the person is not passed on directly. The country is fixed and not read from the
  // person.
  const known = {
    countryTextInput: 'India',
    gender: person.gender,
    maritalStatus: person.marital_status,
    fathersName: person.father_name,
    mothersName: person.mother_name,
    pinCode: person.pincode,
    locationTextInput: person.location,
    OccupationInput: person.occupation,
    sourceWealth: person.source_of_income,
    income: person.gross_annual_income,
  };
  // Each field of the form wants an object with a value and an error. An answer not yet given is
  // undefined and becomes an empty string, so an unknown gender turns into { value: '', error: ''
  // }. The default does not apply to null.
  return Object.fromEntries(
    Object.entries(known).map(([field, value = '']) => [field, { value, error: '' }]),
  );
}

/**
 * Takes just the components out of a page, because the pages below are plain lists that put their
 * form after the title.
 */
const title = (words: string) => page(words).components;

/**
 * Questions for an account for funds. Users whose identity was checked by pictures of documents are new to the agency,
 * and have to answer more.
 */
export function detailsPage(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // True for the Manual flow alone. Any other flow, or none at all, gets the shorter form.
  const isNewUserForm = identityOf(account).flow === 'Manual';
  // Questions with fixed choices take their options from the lists in the person module, so that
  // the stored values mean the same in other forms that use them. Known answers go in separately,
  // through formDefaultState.
  return [
    ...title('About you'),
    node('mfAddionalForm', {
      greeting: { title: 'A few questions', subTitle: 'SEBI requires every fund to know its investors.' },
      isNewUserForm,
      formDefaultState: told(account),
      gender: { label: 'Gender', options: answers(GENDERS) },
      maritalStatus: { label: 'Marital status', options: answers(MARITAL_STATUSES) },
      fathersName: { label: 'Father’s name', placeholder: 'First and last name' },
      mothersName: { label: 'Mother’s name', placeholder: 'First and last name' },
      pinCode: { label: 'PIN code', placeholder: 'Six digits' },
      locationTextInput: { label: 'City', placeholder: 'Where you live' },
      OccupationInput: { label: 'Occupation', options: answers(OCCUPATIONS) },
      sourceWealth: {
        label: 'Source of income',
        options: answers({ SALARY: 'Salary', BUSINESS: 'Business', FAMILY: 'Family', SAVINGS: 'Savings' }),
      },
      income: { label: 'Annual income', options: answers(INCOMES) },
      agreement: { label: 'I pay tax only in India, and am not a politically exposed person.' },
      submitButton: { label: 'Continue' },
      nomineeBottomSheet: {
        title: 'Who should inherit your funds?',
        subtTitle: 'You can add up to three nominees, now or later.',
        addButton: { title: 'Add a nominee' },
        skipButton: { title: 'Not now', enable: true },
      },
    }),
  ];
}

export function bankPage(_: unknown, caller: Caller): PageAnswer {
  // May be absent for a user who has not given an account yet, hence the optional access below.
  // Only an account whose check has passed is offered for reuse; otherwise bankDetails is left out
  // altogether and the user types the number.
  const { bank } = identityOf(signedIn(caller));
  // The form gets all its sheets in advance and picks one by the answer of the bank check.
  // PATIENCE is passed on as waitMessageTime, and the server's delay for a slow bank is built on
  // the same constant, so a change here moves both together.
  return [
    ...title('Bank account'),
    node('mfbankForm', {
      account: { title: 'Account number', placeholder: '9 to 18 digits' },
      confirmAccount: { title: 'Confirm account number', placeholder: '9 to 18 digits' },
      ifsc: { title: 'IFSC code', placeholder: 'e.g. HDFC0001234' },
      accountDropdown: {
        inputType: 'Account type',
        options: [
          { label: 'Savings', value: 'SAVINGS' },
          { label: 'Current', value: 'CURRENT' },
        ],
      },
      disclaimer: { title: 'We will send ₹1 to verify this account', icon: 'bank_white' },
      submitButton: { label: 'Continue' },
      ...(bank?.check === 'PASS' && {
        bankDetails: {
          bank_account_number: bank.accountNumber,
          ifsc_code: bank.ifscCode,
          accountType: bank.accountType,
        },
      }),
      waitMessageTime: PATIENCE,
      bankVerifySheet: {
        title: 'Checking with your bank',
        message: 'This takes a few seconds.',
        isLottie: true,
        ctaLabel: '',
      },
      bankWaitSheet: {
        title: 'Your bank is taking longer than usual',
        message: 'Please wait a little longer.',
        isLottie: true,
        ctaLabel: '',
      },
      bankSuccessSheet: {
        title: 'Your bank account is verified',
        message: 'One step left: your signature.',
        status: 'SUCCESS',
        ctaLabel: '',
      },
      bankPennyDropSheet: { title: 'We cannot use this account', ctaLabel: 'Edit details', action: 'edit' },
      bankErrorSheet: { title: 'Something went wrong', ctaLabel: 'Try again', action: 'edit' },
    }),
  ];
}
