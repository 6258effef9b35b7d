import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Footer',
  about: 'What the law wants said at the end of a page.',
  nodes: [node('footerComponent', { px: 16 })],
};
