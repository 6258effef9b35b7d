import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

const lesson = {
  headerText1: 'If the market moves by',
  headerText2: 'And you boost your order',
  trackPoints: [-20, -10, 0, 10, 20],
  pills: [2, 3, 5, 10],
};

export const samples: Samples = {
  title: 'Boost slider',
  about: 'What leverage makes of a move of the market.',
  nodes: [
    named('A gain', node('boostSlider', { ...lesson, selectedTrackPoint: 10, selectedPill: 5 })),
    named('A loss', node('boostSlider', { ...lesson, selectedTrackPoint: -20, selectedPill: 2 })),
  ],
};
