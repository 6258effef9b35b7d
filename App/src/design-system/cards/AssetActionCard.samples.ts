/*
 * Shows the same deposit row plain, with a badge and while loading. The three share one base
 * object, so a change to it reaches all of them.
 */
import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

const deposit = {
  icon: 'wallet_white',
  label: 'Deposit',
  pillLabel: 'Add',
  pillIcon: 'right_triangle_arrow_white',
  actions: press,
} as const;

export const samples: Samples = {
  title: 'Row with an action',
  about: 'It leads on, by itself and by its pill.',
  nodes: [
    node('assetActionCard', deposit),
    node('assetActionCard', { ...deposit, badgeLabel: 'New', badgeVariant: 'new' }),
    node('assetActionCard', { ...deposit, isLoading: true }),
  ],
};
