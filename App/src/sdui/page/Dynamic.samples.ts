import { node } from '@/core/nodes';
import { type Samples, screen } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Page in a page',
  about: 'It is described by the server, too.',
  nodes: [screen(480, node('dynamicComponent', { route: { params: { pageName: 'PAGES' } } }))],
};
