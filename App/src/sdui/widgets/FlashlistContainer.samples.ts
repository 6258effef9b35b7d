import { box, node } from '@/core/nodes';
import { named, press, type Samples, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Long list',
  about: 'Only the rows near the screen exist.',
  nodes: [
    named(
      'Five hundred rows',
      box(
        { height: 360 },
        node(
          'nativeScrollView',
          {},
          node(
            'flatlistContainer',
            {
              title: 'Coins',
              subTitle: 'By value',
              pillLabel: 'Sort',
              actions: { onCTAClick: press.onClick },
            },
            ...Array.from({ length: 500 }, (_, i) => tile(`Coin ${i + 1}`)),
          ),
        ),
      ),
    ),
    named('None', node('flatlistContainer', { title: 'Orders' })),
  ],
};
