/*
 * Describes one sample as plain nodes: the wrapper with no settings of its own, around a padded
 * box of four tiles.
 */
import { box, node } from '@/core/nodes';
import { type Samples, screen, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Screen with a way back',
  about: 'It has its own way back, and a shade along its lower edge.',
  nodes: [
    screen(
      240,
      node(
        'CustomViewHOC',
        {},
        box({ p: 'sm', gap: 8 }, ...['Bitcoin', 'Ethereum', 'Polkadot', 'Cosmos'].map(tile)),
      ),
    ),
  ],
};
