/*
 * Shows the amount row twice: with its default label, and with one of its own.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Amount payable',
  about: 'What an order comes to.',
  nodes: [
    node('amountPayable', { amount: 12500 }),
    node('amountPayable', { amount: 500, label: 'Every month' }),
  ],
};
