/*
 * Shows the card as two nodes: one with nothing but its title and amount, one with a long amount,
 * a badge, an arrow and a balance that can be pressed.
 */
import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Wallet',
  about: 'What is left to invest, and the way to add to it.',
  nodes: [
    node('walletBalanceCard', { title: 'Wallet balance', subTitle: '₹1,334.56' }),
    node('walletBalanceCard', {
      title: 'Wallet balance',
      subTitle: '₹12,45,678.90',
      badgeTitle: 'Low',
      hasPriceIcon: true,
      hasPriceClick: true,
      actions: press,
    }),
  ],
};
