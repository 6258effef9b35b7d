/*
 * Sample nodes for two links, one with the default colour and underline, one in blue without a
 * line.
 */
import { node } from '@/core/nodes';
import { press, row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Link',
  about: 'Leads on from a text.',
  nodes: [
    row(
      node('link', { text: 'Terms of use', actions: press }),
      node('link', { text: 'Fees', color: 'blue01', underline: 'none', actions: press }),
    ),
  ],
};
