import { node } from '@/core/nodes';
import { over, press, row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Switch',
  about: 'A setting that takes effect at once.',
  nodes: [
    row(
      over('On', node('switch', { isActive: true, accessibilityLabel: 'Price alerts', actions: press })),
      over('Off', node('switch', { isActive: false, accessibilityLabel: 'Offers', actions: press })),
      over('Disabled', node('switch', { isActive: true, isDisabled: true, accessibilityLabel: 'Orders' })),
    ),
  ],
};
