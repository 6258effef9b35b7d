/*
 * Offers one sample of the payee card, built as a node with every fetched field filled, so that
 * picture, bank name and the press action show together.
 */
import { node } from '@/core/nodes';
import { picture, press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Payee',
  about: 'The account to which the user’s own bank is to send the money.',
  nodes: [
    node('addPayeeCard', {
      accountNo: '50100 4412 9087',
      bankName: 'HDFC Bank',
      image: picture('onboarding_returns'),
      imageWidth: 84,
      imageHeight: 84,
      backgroundColor: 'purple01',
      actions: press,
    }),
  ],
};
