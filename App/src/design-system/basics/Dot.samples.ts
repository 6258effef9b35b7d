/*
 * Shows the dot in two square holders: once with its default size and colour, and once larger,
 * with left and bottom empty, at the top right.
 */
import { box, node } from '@/core/nodes';
import { row, type Samples } from '@/design-system/frame/samples';

const holder = { width: 32, height: 32, radius: 'md', color: 'black02_blue10' } as const;

export const samples: Samples = {
  title: 'Dot',
  about: 'Something is new here.',
  nodes: [
    row(
      box(holder, node('dot', { isVisible: true })),
      box(
        holder,
        node('dot', { isVisible: true, color: 'market_down', width: 10, height: 10, left: '', bottom: '' }),
      ),
    ),
  ],
};
