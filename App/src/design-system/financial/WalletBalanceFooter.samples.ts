/*
 * Shows the footer twice with the same balance, once with a pill and once with a button, each in a
 * box with padding at its top.
 */
import { box, node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

/**
 * Spread into both nodes, which add no more than the kind of control and its look.
 */
const balance = {
  title: '₹1,334.56',
  subTitle: 'Wallet Balance',
  titleVariant: 'title1',
  subTitleVariant: 'label2',
  subTitleColor: 'grey01_black04',
  ctaLabel: 'Add Money',
  actions: press,
} as const;

export const samples: Samples = {
  title: 'Wallet at the foot of a page',
  about: 'With a pill, or with a button.',
  nodes: [
    // the padding shows the shadow that the footer casts on the page above it
    box(
      { pt: 'xxxxl' },
      node('walletBalanceFooter', { ...balance, pillsVariant: 'primary', pillsSize: 'lg' }),
    ),
    box(
      { pt: 'xxxxl' },
      node('walletBalanceFooter', { ...balance, isHaveButton: true, buttonSize: 'medium' }),
    ),
  ],
};
