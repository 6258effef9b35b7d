/*
 * Shows `Stack` as a column, a row, a wrapped row, on a gradient, while loading, and with very
 * many children.
 */
import { box, node, text } from '@/core/nodes';
import { named, press, type Samples, tile } from '@/design-system/frame/samples';

/**
 * Shared by the first three samples: the column takes the first three, the rows take all six.
 */
const tiles = ['Save tax', 'Large cap', 'Index', 'Gold', 'Debt', 'Global'].map(tile);
/**
 * Far more than the 30 children up to which a column does without `Rows`, so this sample takes the
 * path for long lists.
 */
const rows = Array.from({ length: 500 }, (_, i) => tile(`Coin ${i + 1}`));

/**
 * The long sample sits in a box 320 high with a scroll view around it, so most of its rows lie
 * outside the visible part. In the row with a switch, six items of 120 are 720 wide before the
 * spaces between them, which leaves something to scroll on a narrow screen.
 */
export const samples: Samples = {
  title: 'Stack',
  about: 'A titled section of a page: below one another, or side by side.',
  nodes: [
    node(
      'stackContainer',
      {
        title: 'Popular',
        subTitle: 'What others buy',
        pillLabel: 'View All',
        space: '2b',
        actions: { onCTAClick: press.onClick },
      },
      ...tiles.slice(0, 3),
    ),
    node(
      'stackContainer',
      {
        title: 'Baskets',
        switchButtonLabels: ['1Y', '3Y'],
        variant: 'horizontal',
        itemWidth: 120,
        space: '2b',
        rightGradientColor: 'black1',
      },
      ...tiles,
    ),
    node(
      'stackContainer',
      { variant: 'horizontal', isFlexWrap: true, itemWidth: 140, space: '2b' },
      ...tiles,
    ),
    box(
      { isHorizontallyExpanded: true },
      node(
        'stackContainer',
        { gradientColor: 'purple' },
        box({ p: 'sm', gap: 12 }, text('On a gradient', { variant: 'header4', weight: 700 }), tile('Gold')),
      ),
    ),
    node('stackContainer', { title: 'Loading', subTitle: 'Loading', pillLabel: 'All', isLoading: true }),
    named(
      'Five hundred rows, of which only those near the screen exist',
      box({ height: 320 }, node('nativeScrollView', {}, node('stackContainer', { space: '2b' }, ...rows))),
    ),
  ],
};
