import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, node, note } from '@/core/nodes';
import { all, answers, initialState, open, page, set, sheet, strong, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { depositorOf } from '../../world/depositors';
import { GENDERS, INCOMES, investorOf, MARITAL_STATUSES, OCCUPATIONS } from '../../world/person';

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

/** What the user has told the funds already, in the fields of the form. */
function toldToFunds(account: Account) {
  const { occupation, gender, marital_status, gross_annual_income, mother_name } = investorOf(account);
  const [first, ...others] = mother_name?.split(' ') ?? [];
  return {
    occupation_employee_type: occupation,
    gender,
    marital_status,
    annual_income: gross_annual_income,
    ...(first && {
      applicant_relationship: 'MOTHER',
      applicant_relationship_f_name: first,
      applicant_relationship_l_name: others.join(' '),
    }),
  };
}

export function applicantPage({ params = {} }: { params?: KnownBank }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const { details = toldToFunds(account), bank } = depositorOf(account);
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
      isKycFlow: !bank,
      data: details,
    }),
    bankSheet(params),
  ];
}

const toPreview = (params: { skippedNominee?: boolean } = {}) =>
  leave(NOMINEE, { name: 'goToPagePostFDValidation', page: 'BUY_FD_PREVIEW', params });
const toNominee = leave(NOMINEE, open('FD_NOMINEE_SCREEN'));

/** Asks for a nominee, or whether it is to be the one of the last deposit. */
function nomineeSheet(caller: Caller): TypedNode {
  const { first_name, last_name = '' } = depositorOf(signedIn(caller)).nominee ?? {};
  const words = 'They inherit your deposit.';
  return first_name
    ? sheet(
        NOMINEE,
        `${first_name} ${last_name} is your nominee`,
        note(words, { mb: 'lg' }),
        box(
          { gap: 8 },
          button('Continue', toPreview()),
          button('Change your nominee', toNominee, { variant: 'secondary' }),
        ),
      )
    : sheet(
        NOMINEE,
        'Do you want to add a nominee?',
        note(words, { mb: 'lg' }),
        box(
          { gap: 8 },
          button('Add a nominee', toNominee),
          button('Not now', toPreview({ skippedNominee: true }), { variant: 'secondary' }),
        ),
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
    addressTitle: 'Address',
    pinCodeTitle: 'PIN code',
    buttonCTATitle: 'Save',
  }),
];
