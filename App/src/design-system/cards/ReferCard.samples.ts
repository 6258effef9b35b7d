import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Invitation',
  about: 'A button or a code may stand inside.',
  nodes: [
    node('referCard', { subTitle: 'You both get ₹100 when they start to invest.' }),
    node(
      'referCard',
      { title: 'Bring your friends', subTitle: 'You both get ₹100.' },
      node('pills', { label: 'Invite', actions: press }),
    ),
  ],
};
