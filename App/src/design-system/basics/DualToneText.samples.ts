/*
 * Shows the title twice: with the default edge colour, and in another variant with its own
 * backColor.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Two-tone title',
  about: 'A title with a coloured edge.',
  nodes: [
    node('dualToneText', { text: 'Rewards', variant: 'header2' }),
    node('dualToneText', { text: 'Refer and earn', variant: 'header3', backColor: 'green11' }),
  ],
};
