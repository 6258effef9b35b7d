import { node } from '@/core/nodes';
import { picture, type Samples, screen } from '@/design-system/frame/samples';

const pills = (...labels: string[]) => labels.map((label) => ({ label, variant: 'quaternary' }) as const);

export const samples: Samples = {
  title: 'Deposits',
  about: 'How much money is to come in, and where the user has to send it.',
  nodes: [
    node('depositForm', {
      depositInput: {
        title: 'How much?',
        prefix: '₹',
        variant: 'wallet',
        value: 150000,
        wallet: { min: '₹100', max: '₹10,00,000' },
      },
      pillData: pills('+500', '+1,000', '+5,000', '+10,000'),
      paymentConfig: {
        UPI: { isAvailable: true, min: 100, max: 100000, limitMessage: 'UPI' },
        BANK: { isAvailable: true, min: 100, max: 1000000, limitMessage: 'Bank transfer' },
      },
    }),
    screen(
      640,
      node('usDepositForm', {
        isUSStock: true,
        depositInput: { title: 'How much?', prefix: '$', value: 5, wallet: { min: '$10', max: '$10,000' } },
        pillData: pills('+50', '+100', '+500', '+1,000'),
        textLabel: { text: 'Your bank converts your rupees to dollars.', variant: 'label1' },
        depositButton: { onClickInfo: { page: 'HOME' } },
        shouldShowDisclaimer: true,
        disclaimerMessage: 'Your bank charges a fee',
        infoTitle: 'What does it cost?',
        infoSubTitle: 'Most banks take ₹500 to ₹1,500 for each transfer.',
      }),
    ),
    screen(
      640,
      node('bankDetails', {
        tabLabel1: 'Account',
        tabLabel2: 'How to',
        addPayeeCard: {
          accountNo: 'ORVA9876543210',
          image: picture('onboarding_returns'),
          imageWidth: 72,
          imageHeight: 72,
          backgroundColor: 'purple08',
          textColor: 'black01',
        },
        beneficiaryCard: {
          beneficiary: [
            { label: 'Account number', value: 'ORVA9876543210' },
            { label: 'IFSC code', value: 'DEMO0000123' },
          ],
          footerText: 'Pay from your own bank account only.',
        },
        infoList: [{ id: 1, title: 'Open your bank’s app, and add a payee' }],
        payeeDetailsButton: { title: 'Done', isButtonFluid: true },
      }),
    ),
  ],
};
