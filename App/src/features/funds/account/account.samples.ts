import { node } from '@/core/nodes';
import { named, type Samples, screen } from '@/design-system/frame/samples';

const options = (...labels: string[]) => labels.map((label) => ({ label, value: label }));

const questions = {
  greeting: { title: 'A few questions', subTitle: 'Every fund has to know its investors.' },
  maritalStatus: { label: 'Marital status', options: options('Single', 'Married', 'Other') },
  mothersName: { label: 'Name of your mother', placeholder: 'First and last name' },
  OccupationInput: { label: 'Occupation', options: options('Private company', 'Own business') },
  sourceWealth: { label: 'Where your money comes from', options: options('Salary', 'Savings') },
  income: { label: 'What you earn in a year', options: options('Up to ₹1 lakh', '₹1–5 lakh', 'More') },
  agreement: { label: 'I pay taxes in India only.' },
};
const more = {
  gender: { label: 'Gender', options: options('Female', 'Male', 'Other') },
  fathersName: { label: 'Name of your father' },
  pinCode: { label: 'PIN code' },
  locationTextInput: { label: 'City' },
};

const check = { title: 'Checking with your bank', isLottie: true, ctaLabel: '' };
const sheets = { bankVerifySheet: check, bankWaitSheet: check, bankSuccessSheet: check };
const note = { title: 'We send ₹1 to this account', icon: 'bank_white' } as const;
const bankDetails = {
  bank_account_number: '50100012345678',
  ifsc_code: 'HDFC0001234',
  accountType: 'SAVINGS',
};

export const samples: Samples = {
  title: 'Account for funds',
  about: 'What an investor tells before they may invest in mutual funds.',
  nodes: [
    named('About the investor', screen(900, node('mfAddionalForm', questions))),
    named(
      'New to the agency, and partly known',
      screen(
        1300,
        node('mfAddionalForm', {
          ...questions,
          ...more,
          isNewUserForm: true,
          formDefaultState: {
            maritalStatus: { value: 'Married' },
            OccupationInput: { value: 'Own business' },
          },
        }),
      ),
    ),
    named('Bank account', screen(560, node('mfbankForm', { ...sheets, disclaimer: note }))),
    named('Known already', screen(480, node('mfbankForm', { ...sheets, bankDetails }))),
  ],
};
