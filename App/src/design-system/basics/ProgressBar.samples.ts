/*
 * Shows three bars at 64, 40 and 80 percent; the first sets nothing else, and the last is 10 high
 * instead of 6.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Progress bar',
  about: 'How much of something is done.',
  nodes: [
    node('progressBar', { progressPercentage: 64 }),
    node('progressBar', { progressPercentage: 40, color: 'neutral', backgroundColor: 'black02' }),
    node('progressBar', { progressPercentage: 80, color: 'red', backgroundColor: 'black02', height: 10 }),
  ],
};
