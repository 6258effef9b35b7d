/*
 * Sample of a sideways row: three cards, each 160 wide, stand in one `bottomSheetCarousel` node
 * with the spacing key "2B" between them.
 */
import { box, node, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Row in a sheet',
  about: 'It goes on to the right.',
  nodes: [
    node(
      'bottomSheetCarousel',
      { spacing: '2B' },
      ...['Gold', 'Silver', 'Platinum'].map((name) =>
        box({ color: 'black02_blue10', radius: 'lg', p: 'lg', width: 160 }, text(name, { weight: 700 })),
      ),
    ),
  ],
};
