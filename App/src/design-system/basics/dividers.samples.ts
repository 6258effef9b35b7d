/*
 * Shows the three dividers: a plain rule, a label between solid lines, and a label between fading
 * hairlines with padding of its own.
 */
import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Dividers',
  about: 'A line, with or without words on it.',
  nodes: [
    named('Rule', node('hr', { color: 'black03' })),
    node('textDivider', { text: 'or', textVariant: 'label2', textColor: 'grey01' }),
    node('hrWithText', { text: 'Popular', textVariant: 'label2', textPadding: 'xs', py: 'xs' }),
  ],
};
