/*
 * A sample of the moving arrow, set in a row by itself.
 */
import { node } from '@/core/nodes';
import { row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Moving arrow',
  about: 'Points out a way to another page, once for each visit.',
  nodes: [row(node('paRedirectLottie'))],
};
