/*
 * Shows the marquee in three settings: pills that fade into a colour at the edges, a few narrow
 * logos with wide spacing, and logos that share a row with a text.
 */
import { box, node } from '@/core/nodes';
import { coinLogo, named, press, type Samples } from '@/design-system/frame/samples';

const coins = ['bitcoin', 'ethereum', 'dot', 'atom', 'thegraph', 'ziliqa'];
/**
 * The same nodes go into two marquees below, so a change here shows in both.
 */
const logos = coins.map((name) => node('coinIcon', { src: coinLogo(name), size: 'md' }));

/**
 * Only the first marquee sets gradientColor; without it no edge fades are drawn.
 */
export const samples: Samples = {
  title: 'Marquee',
  about: 'Elements that pass by for ever.',
  nodes: [
    named(
      'Out of a colour, and into it',
      node(
        'marquee',
        { animateTime: 12_000, gradientColor: 'black1' },
        ...['Bitcoin', 'US stocks', 'Mutual funds', 'Fixed deposits', 'Learn'].map((label) =>
          node('pills', { label, variant: 'secondary', actions: press }),
        ),
      ),
    ),
    named('A few narrow elements', node('marquee', { animateTime: 6000, elementSpacing: '6b' }, ...logos)),
    named(
      'Beside something',
      box(
        { flexDirection: 'row', alignItems: 'center', gap: 12 },
        node('text', { text: 'Popular', weight: 700 }),
        node('marquee', { animateTime: 9000 }, ...logos),
      ),
    ),
  ],
};
