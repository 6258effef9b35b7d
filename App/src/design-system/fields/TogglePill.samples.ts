/*
 * Sample nodes for two pills that share one look: the first steps through three labels, the second
 * through two and has an icon.
 */
import { node } from '@/core/nodes';
import { row, type Samples } from '@/design-system/frame/samples';

const look = { color: 'black02', px: 'xsm', py: 'xxs' } as const;

export const samples: Samples = {
  title: 'Toggle pill',
  about: 'Steps to the next label with each press.',
  nodes: [
    row(
      node('togglePill', { ...look, labels: ['1D', '1W', '1M'] }),
      node('togglePill', { ...look, labels: ['Price', 'Change'], icon: 'sort', iconSize: 'xxs' }),
    ),
  ],
};
