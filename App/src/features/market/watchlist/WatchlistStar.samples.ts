import { node } from '@/core/nodes';
import { row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Star of the watchlist',
  about: 'A press puts a coin there or takes it off.',
  nodes: [
    row(node('watchlistStar', { symbol: 'btc', name: 'Bitcoin' }), node('watchlistStar', { symbol: 'kelp' })),
  ],
};
