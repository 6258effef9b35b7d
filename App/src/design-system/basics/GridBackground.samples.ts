/*
 * Shows the squared background under a box of 120 pixels. The gradient has the same height, so its
 * colour runs out just at the lower edge of the box.
 */
import { box, node, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Fine squared paper',
  about: 'With a colour that flows down from its upper edge.',
  nodes: [
    node(
      'gridBackground',
      { hasTopGradient: true, gradientColor: 'purple01', gradientHeight: 120 },
      box({ p: 'lg', height: 120 }, text('Weekly quiz', { weight: 800, color: 'white_white' })),
    ),
  ],
};
