/*
 * Shows one looping animation twice from shared attributes, first with no speed given and then
 * with a speed of 3.
 */
import pulse from '@assets/pulse.json';
import { node } from '@/core/nodes';
import { row, type Samples } from '@/design-system/frame/samples';

const animation = { source: pulse, width: 96, height: 96, autoPlay: true, loop: true };

export const samples: Samples = {
  title: 'Animation',
  about: 'It starts by itself.',
  nodes: [row(node('lottie', animation), node('lottie', { ...animation, speed: 3 }))],
};
