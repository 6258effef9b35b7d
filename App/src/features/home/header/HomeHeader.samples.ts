/*
 * A sample of the home's header, with `px` set to "zero" by the node.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Head of the home',
  about: 'The server’s, and until that comes one that the app has itself.',
  nodes: [node('homeHeader', { px: 'zero' })],
};
