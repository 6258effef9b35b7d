import { node } from '@/core/nodes';
import { type Samples, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Body of a tab',
  about: 'Nodes one below another, with room around them.',
  nodes: [node('tabViewBody', { bodyItems: ['Bitcoin', 'Ethereum'].map(tile) })],
};
