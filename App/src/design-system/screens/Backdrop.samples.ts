/*
 * Describes sample screens for the veils and for page sections. A veil is positioned absolutely
 * and takes no room in the layout, so each one stands after the page in the same fragment and
 * covers it.
 */
import { box, node, text } from '@/core/nodes';
import { named, type Samples, screen, tile } from '@/design-system/frame/samples';

/**
 * Three of the samples share this one object, so a change to it shows in each of them.
 */
const page = box({ p: 'sm', gap: 8 }, ...['Documents', 'Address', 'Signature'].map(tile));

export const samples: Samples = {
  title: 'Veils',
  about: 'They cover what they stand in.',
  nodes: [
    named('While a page is busy', screen(240, node('fragment', {}, page, node('loaderBackdrop')))),
    named('As older layouts spell it', screen(160, node('fragment', {}, page, node('loaderBackrop')))),
    named(
      'With words of its own',
      screen(
        240,
        node(
          'fragment',
          {},
          page,
          node('backdrop', {}, text('Almost there', { color: 'white_white', weight: 700 })),
        ),
      ),
    ),
    named(
      'Sections of a page',
      node('sectionContainer', {}, text('First', { weight: 700 }), tile('Bitcoin')),
      node('sectionContainer', {}, text('Second', { weight: 700 }), tile('Gold')),
    ),
  ],
};
