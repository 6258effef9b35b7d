/*
 * Lists samples of the coin icon: a row of symbols, then a wrapping row with the tile, the border,
 * the fallback and the loading state. The two Kelp samples pass alt without a name or an address,
 * so the first letter is drawn.
 */
import { box, node } from '@/core/nodes';
import { over, row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Coin icon',
  about: 'The logos of coins, or their first letter.',
  nodes: [
    row(
      ...['btc', 'eth', 'dot', 'mana', 'shib', 'grt'].map((name) =>
        over(name, node('coinIcon', { name, size: 'lg' })),
      ),
    ),
    box(
      { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
      over(
        'on a tile',
        node('coinIcon', { name: 'atom', size: 'lg', hasBackground: true, defaultPadding: 'xs' }),
      ),
      over('border', node('coinIcon', { name: 'axs', size: 'lg', addBorder: true })),
      over('unknown', node('coinIcon', { alt: 'Kelp', size: 'lg' })),
      over('small', node('coinIcon', { alt: 'Kelp' })),
      over('loading', node('coinIcon', { isLoading: true, size: 'lg' })),
    ),
  ],
};
