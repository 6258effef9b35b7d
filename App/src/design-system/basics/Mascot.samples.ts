/*
 * Draws the mascot once in each listed colour, on the backdrop that over gives for that colour,
 * with the colour named in its alternative text.
 */
import { node } from '@/core/nodes';
import { over, row, type Samples } from '@/design-system/frame/samples';

const colours = [
  'neon_green',
  'white',
  'grey',
  'green',
  'pink',
  'blue',
  'blue03',
  'green09',
  'white_stroke',
] as const;

export const samples: Samples = {
  title: 'Mascot',
  about: 'The figure that greets, thanks and consoles.',
  nodes: [
    row(...colours.map((color) => over(color, node('mascot', { color, width: 56, alt: `Mascot ${color}` })))),
  ],
};
