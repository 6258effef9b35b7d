/*
 * Shows one padded heading over three grids that differ in expansion, direction of lines, cell
 * size and side.
 */
import { box, node, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const heading = box(
  { py: 'lg' },
  text('Choose a 4 digit PIN', { variant: 'header3', weight: 800, textAlign: 'center' }),
);

/**
 * The first grid fades too, since the widget takes hasLinearGradient as true when it is left out.
 */
export const samples: Samples = {
  title: 'Squared paper',
  about: 'A ground for the head of a page.',
  nodes: [
    node('backgroundGrid', { color: 'black03', isHorizontallyExpanded: true }, heading),
    node('backgroundGrid', { color: 'black03', hasLinearGradient: true, onlyVertical: true }, heading),
    node('backgroundGrid', { gridSize: 12, gridPosition: 'right', hasLinearGradient: false }, heading),
  ],
};
