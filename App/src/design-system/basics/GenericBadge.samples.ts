/*
 * Shows the badge in three sizes in one row: the first leaves size out and gets the small one, and
 * the last also has actions.
 */
import { node } from '@/core/nodes';
import { press, row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Generic badge',
  about: 'In colours of the page’s choice.',
  group: 'controls',
  nodes: [
    row(
      node('genericBadge', { title: 'Tax saver', color: 'white_white' }),
      node('genericBadge', { title: 'Low risk', backgroundColor: 'black02', color: 'white', size: 'md' }),
      node('genericBadge', { title: 'Pressable', color: 'white_white', size: 'lg', actions: press }),
    ),
  ],
};
