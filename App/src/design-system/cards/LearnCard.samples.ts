import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Lesson',
  about: 'Something to read or watch.',
  nodes: [
    node('learnCard', { title: 'What is a mutual fund?', subTitle: 'Three minutes to read', actions: press }),
  ],
};
