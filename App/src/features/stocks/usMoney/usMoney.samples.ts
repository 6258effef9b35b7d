import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

const confirmation = {
  title: 'Is this your account?',
  subTitle: '$x is sent there.',
  fields: [
    { label: 'Bank', value: 'HDFC Bank' },
    { label: 'Account number', value: '··5678' },
  ],
  primaryButton: { title: 'Withdraw $x' },
};

export const samples: Samples = {
  title: 'Dollars that come and go',
  about: 'Where the user’s bank has to send them, and where they go when they leave the wallet.',
  state: { inputValue: '1250' },
  nodes: [
    named(
      'Who gets them',
      node('usBeneficiaryCopyHeader', {
        label: 'Beneficiary',
        justifyContent: 'space-between',
        copyText: 'Orvanta Securities, US9876543210',
        pillLabel: 'Copy',
        pillIcon: 'copy_white',
      }),
      node('usStockBeneficiaryRow', { label: 'Name', value: 'Orvanta Securities' }),
      node('usStockBeneficiaryRow', {
        label: 'Address',
        value: '400 Market Street, Wilmington, DE 19801, United States',
        hasBorder: false,
      }),
    ),
    node('usStockTransferDetailRow', { label: 'You are sending', value: '$500', enableButton: true }),
    node('viewInstructionButton', { label: 'How to send dollars', url: 'https://example.org/' }),
    named(
      'The code of the bank is known',
      node('usConfirmBankDetails', { ...confirmation, swift_number: 'HDFCINBB' }),
    ),
    named(
      'The user has to know it',
      node('usConfirmBankDetails', {
        ...confirmation,
        shouldShowSwiftCodeInput: true,
        input: { label: 'SWIFT code' },
        disclaimerMessage: 'It has 8 or 11 characters. You find it in the app of your bank.',
      }),
    ),
  ],
};
