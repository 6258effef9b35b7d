import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Bottom navigation',
  about: 'The places of a page, side by side.',
  nodes: [
    node(
      'bottomNav',
      {},
      ...(['home', 'market', 'portfolio'] as const).map((place, i) =>
        node(
          'bottomNavItem',
          { actions: press },
          node('iconWithText', {
            icon: `${place}_${i ? 'grey' : 'blue'}`,
            text: place,
            textVariant: 'label2',
            textColor: i ? 'grey01_black04' : 'blue01',
            alignItems: 'center',
            spacingBetween: '1b',
          }),
        ),
      ),
    ),
  ],
};
