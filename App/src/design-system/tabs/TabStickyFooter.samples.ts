import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Footer of pills',
  about: 'The pills share the width.',
  nodes: [
    node(
      'tabStickyFooter',
      {},
      node('footerItem', { label: 'Buy', isActive: true, actions: press }),
      node('footerItem', { label: 'Sell', actions: press }),
    ),
  ],
};
