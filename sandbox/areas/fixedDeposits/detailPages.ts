import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, node, note } from '@/core/nodes';
import { all, initialState, open, page, set, sheet, strong, tile } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { depositorOf } from '../../world/depositors';

const options = (texts: Readonly<Record<string, string>>) =>
  Object.entries(texts).map(([value, label]) => ({ value, label }));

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

export function applicantPage({ params = {} }: { params?: KnownBank }, caller: Caller): PageAnswer {
  const { details, bank } = depositorOf(signedIn(caller));
  return [
    ...page('About you').components,
    initialState({ [BANK]: false }),
    node('additionalDetailsFDForm', {
      title1: 'A few questions',
      title2: 'The bank needs this to open your deposit.',
      occupationTitle: 'Occupation',
      occupationOptions: options({
        SALARIED: 'Salaried',
        SELF_EMPLOYED: 'Self-employed',
        STUDENT: 'Student',
        RETIRED: 'Retired',
      }),
      genderTitle: 'Gender',
      genderOptions: options({ MALE: 'Male', FEMALE: 'Female', OTHER: 'Other' }),
      maritalStatusTitle: 'Marital status',
      maritalStatusOptions: options({ MARRIED: 'Married', SINGLE: 'Single' }),
      incomeTitle: 'Annual income',
      incomeOptions: options({
        UP_TO_1: 'Up to ₹1 lakh',
        '1_5': '₹1–5 lakh',
        '5_10': '₹5–10 lakh',
        MORE: 'More than ₹10 lakh',
      }),
      selectRelationTitle: 'Parent or spouse',
      relationOptions: options({ FATHER: 'Father', MOTHER: 'Mother', SPOUSE: 'Spouse' }),
      checkboxDescription:
        'I live in India, pay tax only in India, am not a politically exposed person, and do not work for the bank.',
      buttonCTATitle: 'Continue',
      // a user whose bank account is known only has to make the declarations again
      isKycFlow: !bank,
      ...(details && { data: details }),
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
