import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Reasons for trust',
  about: 'Two of them, side by side.',
  nodes: [
    node('safetyInfoCard', {
      leftIcon: 'shield_blue',
      leftText: 'Insured wallets',
      rightIcon: 'trusted_brand_blue',
      rightText: 'Trusted by 1.5 crore investors',
    }),
  ],
};
