/*
 * Describes one sample screen with a filled header and a long list below it. The sixteen tiles
 * give the page length to scroll; the titles change places between the offsets 100 and 200, so a
 * much shorter list might not show it.
 */
import { box, node, text } from '@/core/nodes';
import { coinLogo, press, type Samples, screen, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Curated list',
  about: 'The header scrolls away but for its title.',
  nodes: [
    screen(
      640,
      node(
        'curationsHeader',
        {
          heading: 'Collections',
          title: 'Coins of the future',
          description: 'Networks that others build upon, chosen by our researchers.',
          noteText: 'Updated on 1 January',
          iconsData: ['btc', 'eth', 'sol', 'dot'].map((coin) => ({ src: coinLogo(coin) })),
          actions: { onBackClick: press.onClick },
        },
        box(
          { p: 'sm', gap: 8 },
          text('In this collection', { weight: 700 }),
          ...Array.from({ length: 16 }, (_, i) => tile(`Coin ${i + 1}`)),
        ),
      ),
    ),
  ],
};
