import { node } from '@/core/nodes';
import { named, type Samples, screen } from '@/design-system/frame/samples';

const field = {
  title: 'How much?',
  prefix: '₹',
  variant: 'wallet',
  wallet: { min: '₹100', max: '₹2,00,000' },
} as const;

export const samples: Samples = {
  title: 'Withdrawals',
  about: 'How much money goes to the user’s bank. The field and the button share one amount.',
  state: { inputValue: '1500.5', errorMessage: '' },
  nodes: [
    node('withdrawalInput', field),
    node('withdrawButton', { title: 'Withdraw', isButtonFluid: true }),
    named('Dollars', node('withdrawButton', { title: 'Withdraw', isButtonFluid: true, asset: 'USST' })),
    screen(
      120,
      node('processingTimeText', {
        text: 'It reaches HDFC Bank ··5678 within minutes.',
        variant: 'label1',
        textAlign: 'center',
      }),
    ),
  ],
};
