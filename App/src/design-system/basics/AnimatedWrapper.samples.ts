/*
 * Supplies one sample: an animatedWrapper node around a single tile, with title and description.
 */
import { node } from '@/core/nodes';
import { type Samples, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Arrival',
  about: 'Its content fades in as it rises into place.',
  nodes: [node('animatedWrapper', {}, tile('Here I am'))],
};
