import { node } from '@/core/nodes';
import { named, type Samples, screen } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'The portfolio',
  about: 'The user’s own: a page of the server, in which the coins have requests of their own.',
  nodes: [
    named('Its page', screen(640, node('newPortfolio', { isFocused: true }))),
    named('How the money is spread', node('simplePieChart')),
  ],
};
