/*
 * Two sample cards: a rise given as text with a label, and a fall given as a number without one.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Combined net worth',
  about: 'All investments of the user together.',
  nodes: [
    node('combinedNetWorth', {
      amount: '₹24,18,905.40',
      percentChange: '11.90',
      label: 'Across all investments',
    }),
    node('combinedNetWorth', { amount: '₹24,18,905.40', percentChange: -2.5 }),
  ],
};
