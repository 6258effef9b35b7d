/*
 * Stacks three tiles with an xs gap and then an xl gap, so that the two can be compared.
 */
import { box, node } from '@/core/nodes';
import { type Samples, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Margin',
  about: 'Room between two parts of a page.',
  nodes: [
    box(
      {},
      tile('Above'),
      node('marginView', { margin: 'xs' }),
      tile('Close'),
      node('marginView', { margin: 'xl' }),
      tile('Apart'),
    ),
  ],
};
