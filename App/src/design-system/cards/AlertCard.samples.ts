/*
 * Shows the alert card twice: once with a second line and a close action, once with only the two
 * required fields, so without a close icon.
 */
import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Alert',
  about: 'Something to know, and to put away where that is allowed.',
  nodes: [
    node('alertCard', {
      icon: 'pending_orange',
      title: 'Your bank account needs a check',
      subTitle: 'Withdrawals wait until then.',
      actions: { onRemove: press.onClick },
    }),
    node('alertCard', { icon: 'circled_tick_green', title: 'Your KYC is complete' }),
  ],
};
