/*
 * Sample nodes for the grid. Seven tiles in three columns leave the last at index 6, which is
 * even, so it takes a full row; the second grid keeps the default two columns to show one line
 * between two amounts.
 */
import { box, node, text } from '@/core/nodes';
import { caption, type Samples, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Grid',
  about: 'Columns of equal width. The last of an odd number may have a row of its own.',
  nodes: [
    node(
      'gridContainer',
      { numColumns: 3, isLastExpanded: true },
      ...['1', '2', '3', '4', '5', '6', '7'].map(tile),
    ),
    node(
      'gridContainer',
      { applyBorderInBetween: true, borderColor: 'black03' },
      ...['Invested', 'Returns'].map((label, i) =>
        box({ alignItems: 'center' }, caption(label), text(i ? '+₹8,210' : '₹1,20,000', { weight: 800 })),
      ),
    ),
  ],
};
