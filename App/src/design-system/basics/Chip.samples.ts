/*
 * Exports sample chips in one row: two with a triangle icon, one grey without an icon, one without
 * a colour, and one that is loading.
 */
import { node } from '@/core/nodes';
import { row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Chip',
  about: 'A change of price.',
  group: 'controls',
  nodes: [
    row(
      node('chip', { label: '2.45%', color: 'green', icon: 'up_triangle_white' }),
      node('chip', { label: '1.08%', color: 'red', icon: 'down_triangle_white' }),
      node('chip', { label: '0.00%', color: 'grey' }),
      node('chip', { label: 'New' }),
      node('chip', { isLoading: true }),
    ),
  ],
};
