/*
 * Shows the `textBox` node twice: plain, and in the error colour with `isReadMore`, so that a
 * press opens the sheet.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Text box',
  about: 'A text on a card of its own. A long one can be read in a sheet.',
  nodes: [
    node('textBox', { text: 'Your bank takes up to two days.' }),
    node('textBox', {
      text: 'The bank has refused the payment. Press to read more.',
      color: 'error',
      isReadMore: true,
    }),
  ],
};
