import { node } from '@/core/nodes';
import { type Samples, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Fetched body of a tab',
  about: 'It asks for its content when its tab is opened, and has this in its place meanwhile.',
  nodes: [
    node('dynamicNestedTabBody', {
      isFocused: true,
      dataFetchDetails: { query: 'getCoinPerformance', componentLoadingStateJSON: tile('Just a moment') },
    }),
  ],
};
