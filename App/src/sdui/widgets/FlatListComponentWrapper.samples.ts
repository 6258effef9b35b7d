import { node } from '@/core/nodes';
import { named, type Samples, tile } from '@/design-system/frame/samples';

const itemsToRender = ['Bitcoin', 'Ethereum', 'Solana', 'Dogecoin'].map(tile);

export const samples: Samples = {
  title: 'List of nodes',
  about: 'Downwards with the page, or to the right.',
  nodes: [
    node('flatListComponentWrapper', { itemsToRender, spacingBetween: '2b' }),
    named(
      'To the right',
      node('flatListComponentWrapper', {
        itemsToRender,
        spacingBetween: '3b',
        flatListProps: { horizontal: true, showsHorizontalScrollIndicator: false },
      }),
    ),
  ],
};
