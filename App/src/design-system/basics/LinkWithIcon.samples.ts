/*
 * Shows the link twice: once without an icon position, so the default of right applies, and once
 * with the icon on the left.
 */
import { node } from '@/core/nodes';
import { press, row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Link with icon',
  about: 'The icon follows or leads.',
  nodes: [
    row(
      node('linkWithIcon', { text: 'See all', icon: 'chevron_right_blue', actions: press }),
      node('linkWithIcon', {
        text: 'Back to the market',
        icon: 'left_arrow_white',
        iconPosition: 'left',
        actions: press,
      }),
    ),
  ],
};
