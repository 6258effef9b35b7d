/*
 * Shows the header with a short title and with a long one that must share its row with the search
 * icon.
 */
import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Head of a page to search',
  about: 'A title and the way to the search.',
  nodes: [
    node('searchNavigationHeader', { title: 'Market', actions: press }),
    node('searchNavigationHeader', { title: 'Funds that invest in other countries', actions: press }),
  ],
};
