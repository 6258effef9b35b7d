/*
 * Sample nodes for two switches: one that starts at its first label, and one that starts at its
 * second.
 */
import { node } from '@/core/nodes';
import { row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Switch button',
  about: 'Another unit or view for the same figure.',
  nodes: [
    row(node('switchButton', { labels: ['₹', '%'] })),
    node('switchButton', { labels: ['Returns', 'Invested', 'Current'], defaultIndex: 1 }),
  ],
};
