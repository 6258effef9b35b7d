import { node } from '@/core/nodes';
import { row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Timer',
  about: 'Minutes and seconds that are left.',
  nodes: [
    row(node('timer', { duration: 299 }), node('timer', { duration: 3599, variant: 'header3', weight: 800 })),
  ],
};
