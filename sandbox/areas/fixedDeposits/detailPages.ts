import { readDate } from '@/core/dates';
import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, node, note } from '@/core/nodes';
import { own } from '@/core/records';
import { all, answers, initialState, open, page, set, sheet, strong, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { depositorOf, type SentDepositNominee } from '../../world/depositors';
import { nomineesOf } from '../../world/nominees';
import { GENDERS, INCOMES, MARITAL_STATUSES, OCCUPATIONS, type Person, personOf } from '../../world/person';

const BANK = 'fd_addBank_bottomSheet';
const NOMINEE = 'fd_nominee_bottomSheet';

/** Closes the sheet before it leads on: a user who comes back sees the page without it. */
const leave = (entry: string, onClick: ActionRequest) => all(set({ [entry]: false }), onClick);

interface KnownBank {
  bank_account_number?: string;
  ifsc_code?: string;
  account_type?: string;
  bank_name?: string;
}

function bankSheet({ bank_account_number = '', ifsc_code, account_type, bank_name = '' }: KnownBank) {
  const account = { account_number: bank_account_number, ifsc_code, account_type };
  const toBank = (params: object) =>
    leave(BANK, open('FD_BANK_VERIFICATION', { ...params, isKycFlow: true }));
  return sheet(
    BANK,
    'Pay from this account?',
    note('We pay the maturity amount into it, too.', { mb: 'sm' }),
    tile(strong(`${bank_name} ··${String(bank_account_number).slice(-4)}`)),
    box(
      { gap: 8, mt: 'lg' },
      button('Use this account', toBank(account)),
      button('Use another account', toBank({}), { variant: 'secondary' }),
    ),
  );
}

/** The form begins with the first answer, so that must not be one which the user has never given. */
const orNone = (words: Readonly<Record<string, string>>) => [
  { value: '', label: 'Select' },
  ...answers(words),
];

/** The first name, and all that follows. */
function splitName(name: string): [first: string, last: string] {
  const [first = '', ...others] = name.split(' ');
  return [first, others.join(' ')];
}

/** The relatives who may be named, each with the field in which their name is kept. */
const RELATIVES = { MOTHER: 'mother_name', FATHER: 'father_name', SPOUSE: 'spouse_name' } as const;

/** What the user tells in the form, as the app sends it. */
export interface SentApplicant {
  occupation_employee_type?: string;
  gender?: string;
  marital_status?: string;
  annual_income?: string;
  applicant_relationship?: string;
  applicant_relationship_f_name?: string;
  applicant_relationship_l_name?: string;
}

/** The form in the words of everybody else who asks the user. */
export function readApplicant({
  occupation_employee_type: occupation,
  gender,
  marital_status,
  annual_income: gross_annual_income,
  applicant_relationship: relation = '',
  applicant_relationship_f_name: first,
  applicant_relationship_l_name: last,
}: SentApplicant): Person {
  const relative = own(RELATIVES, relation);
  return {
    occupation,
    gender,
    marital_status,
    gross_annual_income,
    ...(relative && { [relative]: `${first} ${last}`.trim() }),
  };
}

/** What the user has told already, in the fields of the form. */
function writeApplicant(account: Account): SentApplicant {
  const person = personOf(account);
  const named = Object.entries(RELATIVES).filter(([, field]) => person[field]);
  const newest = depositorOf(account).relation;
  const [relation, field] = named.find(([relation]) => relation === newest) ?? named[0] ?? [];
  const [first, last] = splitName((field && person[field]) ?? '');
  return {
    occupation_employee_type: person.occupation,
    gender: person.gender,
    marital_status: person.marital_status,
    annual_income: person.gross_annual_income,
    applicant_relationship: relation,
    applicant_relationship_f_name: first,
    applicant_relationship_l_name: last,
  };
}

export function applicantPage({ params = {} }: { params?: KnownBank }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  return [
    ...page('About you').components,
    initialState({ [BANK]: false }),
    node('additionalDetailsFDForm', {
      title1: 'A few questions',
      title2: 'The bank needs this to open your deposit.',
      occupationTitle: 'Occupation',
      occupationOptions: orNone(OCCUPATIONS),
      genderTitle: 'Gender',
      genderOptions: orNone(GENDERS),
      maritalStatusTitle: 'Marital status',
      maritalStatusOptions: orNone(MARITAL_STATUSES),
      incomeTitle: 'Annual income',
      incomeOptions: orNone(INCOMES),
      selectRelationTitle: 'Parent or spouse',
      relationOptions: answers({ FATHER: 'Father', MOTHER: 'Mother', SPOUSE: 'Spouse' }),
      checkboxDescription:
        'I live in India, pay tax only in India, am not a politically exposed person, and do not work for the bank.',
      buttonCTATitle: 'Continue',
      // a user whose bank account is known only has to make the declarations again
      isKycFlow: !depositorOf(account).bank,
      data: writeApplicant(account),
    }),
    bankSheet(params),
  ];
}

const toPreview = (params: { skippedNominee?: boolean } = {}) =>
  leave(NOMINEE, { name: 'goToPagePostFDValidation', page: 'BUY_FD_PREVIEW', params });
const toNominee = leave(NOMINEE, open('FD_NOMINEE_SCREEN'));

/** The nominee of the last deposit, else that of the funds, whose address only the form for deposits asks for. */
export function nomineeOf(account: Account): SentDepositNominee | undefined {
  const { bank, nominee } = depositorOf(account);
  const [named] = nomineesOf(account);
  // only the first booking asks about the nominee, and so for the address
  if (nominee || bank || !named || named.guardian_name) return nominee;
  const [first_name, last_name] = splitName(named.name);
  return {
    first_name,
    last_name,
    dob: readDate(named.dob).format('DD/MM/YYYY'),
    nominee_relationship: named.relationship,
  };
}

/** Asks for a nominee, or whether it is to be the one whom the user has named before. */
function nomineeSheet(caller: Caller): TypedNode {
  const { first_name, last_name, address } = nomineeOf(signedIn(caller)) ?? {};
  const words = 'They inherit your deposit.';
  const ask = (title: string, words: string, ...buttons: TypedNode[]) =>
    sheet(NOMINEE, title, note(words, { mb: 'lg' }), box({ gap: 8 }, ...buttons));
  const later = button('Not now', toPreview({ skippedNominee: true }), { variant: 'secondary' });
  if (!first_name)
    return ask('Do you want to add a nominee?', words, button('Add a nominee', toNominee), later);
  const title = `${first_name} ${last_name} is your nominee`;
  return address
    ? ask(
        title,
        words,
        button('Continue', toPreview()),
        button('Change your nominee', toNominee, { variant: 'secondary' }),
      )
    : ask(
        title,
        `${words} The bank also needs their address.`,
        button('Add their address', toNominee),
        later,
      );
}

export const bankPage = (_: unknown, caller: Caller): PageAnswer => ({
  components: [...page('Bank account').components, initialState({ [NOMINEE]: false }), nomineeSheet(caller)],
  detailsTitle: 'We will send ₹1 to this account',
  detailsSubtitle: 'This confirms that the account is yours.',
  pennyDropData: {
    bankVerifySheet: {
      title: 'Checking with your bank',
      message: 'This takes a few seconds.',
      isLottie: true,
      ctaLabel: '',
    },
    bankPennyDropSheet: { title: 'We cannot use this account', ctaLabel: 'Edit details', action: 'edit' },
    bankErrorSheet: { title: 'Something went wrong' },
    bankWaitSheet: { title: 'Your bank is taking longer than usual', ctaLabel: 'Close' },
  },
});

export const nomineePage: PageAnswer = [
  ...page('Your nominee').components,
  node('nomineeDetailsForm', {
    relationshipWithNomineeList: ['Father', 'Mother', 'Spouse', 'Son', 'Daughter', 'Other'],
    nameTitle: 'Name',
    relationTitle: 'Relationship',
    dobTitle: 'Date of birth',
    // the fields themselves speak of "your" address
    addressTitle: 'Nominee’s address',
    pinCodeTitle: 'Nominee’s PIN code',
    buttonCTATitle: 'Save',
  }),
];
