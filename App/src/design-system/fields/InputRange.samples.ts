import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Range slider',
  about: 'Follows the finger, and settles on the nearest step.',
  nodes: [
    named('Any value', node('inputRange', { min: 0, max: 100, value: 30, accessibilityLabel: 'Share' })),
    named(
      'Five steps',
      node('inputRange', { min: 1, max: 5, step: 1, value: 3, accessibilityLabel: 'Years' }),
    ),
  ],
};
