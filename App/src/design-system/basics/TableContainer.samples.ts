import { node, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const aligned = ['left', 'center', 'right'] as const;
const rows = [
  ['Bid', 'Quantity', 'Ask'],
  ['₹2,481.50', '120', '₹2,482.00'],
  ['₹2,481.00', '86', '₹2,482.50'],
].map((cells, index, { length }) => {
  const isLast = index === length - 1;
  return node(
    'tableRow',
    { index, hasBackgroundColor: true, hasBorder: !isLast, hasPaddingBottom: !isLast },
    ...cells.map((words, column) =>
      text(words, { variant: 'label2', textAlign: aligned[column], weight: index ? 400 : 800 }),
    ),
  );
});

export const samples: Samples = {
  title: 'Table',
  about: 'Rows of cells with rules between them.',
  nodes: [
    node('tableContainer', { backgroundColor: 'black02_blue10' }, ...rows),
    node('tableContainer', { isLoading: true, shimmerHeight: 80 }, ...rows),
  ],
};
