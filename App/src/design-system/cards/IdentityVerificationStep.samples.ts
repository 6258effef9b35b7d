import { node, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Steps',
  about: 'One bar for each, filled up to the active one.',
  nodes: [
    node(
      'identityVerificationStep',
      { activeIndex: 1 },
      ...['PAN', 'Address', 'Selfie'].map((step) => text(step, { variant: 'label2' })),
    ),
  ],
};
