import { node } from '@/core/nodes';
import { type Samples, screen } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Page in a page',
  about: 'The server describes it. Who has not signed in may try again.',
  nodes: [screen(480, node('dynamicComponent', { route: { params: { pageName: 'WATCHLIST' } } }))],
};
