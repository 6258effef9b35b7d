/*
 * Shows the strip twice: joined to a tile as its tab, and alone with its own colours. The marked
 * part stands once in the middle of the text and once at its start, where nothing comes before it.
 */
import { box, node } from '@/core/nodes';
import { named, type Samples, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Footer of a card',
  about: 'A strip of text with a few of its words set off.',
  nodes: [
    named(
      'Below a card',
      box(
        {},
        tile('Bitcoin'),
        node('footerCard', {
          text: 'Earn up to <J>7 % a year</J> on it',
          rightIcon: 'right_arrow_white',
          defaultBackgroundBox: true,
        }),
      ),
    ),
    named(
      'Alone',
      node('footerCard', {
        text: '<J>New:</J> transfers at night',
        textSecColor: 'green11',
        textColor: 'grey01_black04',
      }),
    ),
  ],
};
