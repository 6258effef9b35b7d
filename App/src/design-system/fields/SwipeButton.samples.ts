import { node } from '@/core/nodes';
import { iconFile, named, press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Swipe to confirm',
  about: 'For what must not happen by a slip of the finger. Enter does it, too.',
  nodes: [
    node('buttonSwipe', { title: 'Swipe to pay ₹5,000', actions: press }),
    named('At work', node('buttonSwipe', { title: 'Paying ₹5,000', progressBarPercentage: 40 })),
    named('Disabled', node('buttonSwipe', { title: 'Swipe to pay', disabled: true })),
    named(
      'Other colours, a long title',
      node('buttonSwipe', {
        title: 'Swipe to sell 0.00000089 BTC for ₹1,23,456.70',
        backgroundColor: '#C9D6FF',
        sliderEndBackgroundColor: '#6B91FC',
        sliderIconEndColor: '#E1E9FE',
        src: iconFile('right_arrow_black'),
        size: 'xs',
        actions: press,
      }),
    ),
  ],
};
