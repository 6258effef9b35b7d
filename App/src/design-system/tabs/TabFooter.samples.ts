import { node, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Row with a dot',
  about: 'The dot stands above the chosen place.',
  nodes: [
    node(
      'tabFooter',
      { activeIndex: 1 },
      ...['Home', 'Market', 'Portfolio'].map((name) => text(name, { variant: 'label1' })),
    ),
  ],
};
