/*
 * Shows the `TimeOutInfoCard` node once, with all four of its texts filled, so the box with the
 * time is drawn too.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Closed for now',
  about: 'What is closed, and until when. It looks the same in both themes.',
  nodes: [
    node('TimeOutInfoCard', {
      title: 'The US market is closed',
      subTitle: 'It opens in',
      time: '04h 12m',
      description: 'You can place orders now. They go out when the market opens.',
    }),
  ],
};
