/*
 * Samples of the carousel in its paged, vertical, row and full-screen forms. One helper makes
 * three cards with texts of different length, and another wraps them in a `carouselContainer`
 * node, so that a sample states only what differs.
 */
import type { AttributesOf, TypedNode } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

/**
 * `look` is spread last and so wins over the defaults: the full-screen sample passes radius
 * "zero", which replaces "lg", while padding and gap stay. The second text is much longer than the
 * others, so the cards would differ in height by themselves.
 */
const slides = (look?: AttributesOf<'cardContainer'>) =>
  (
    [
      ['blue06', 'Start small', 'Invest from ₹100.'],
      ['green05', 'Stay regular', 'A plan of every month beats the right moment, and nobody knows that one.'],
      ['purple06', 'Spread out', 'Coins, funds and stocks rarely fall together.'],
    ] as const
  ).map(([color, title, words]) =>
    box(
      { color, radius: 'lg', p: 'lg', gap: 4, ...look },
      text(title, { variant: 'title1', weight: 700, color: 'black01' }),
      text(words, { variant: 'body', color: 'black01' }),
    ),
  );
const carousel = (attributes: AttributesOf<'carouselContainer'>, nodes: readonly TypedNode[] = slides()) =>
  node('carouselContainer', attributes, ...nodes);

export const samples: Samples = {
  title: 'Carousel',
  about: 'Slides, all as high as the tallest of them.',
  nodes: [
    named('With a little room between the slides', carousel({ showIndicator: true, isHaveSpacing: true })),
    named(
      'By itself, and round and round',
      carousel({ showIndicator: true, autoPlay: true, autoPlayInterval: 3000, loop: true }),
    ),
    named('Upwards', carousel({ variant: 'vertical' })),
    named('As a row', carousel({ variant: 'scroll_view' }, slides({ width: 260 }))),
    named(
      'Over the whole screen',
      carousel(
        { variant: 'fullScreen', title: 'Learn', autoPlay: true, loop: true, carouselDotBottom: 40 },
        slides({ height: 760, radius: 'zero', justifyContent: 'center' }),
      ),
    ),
  ],
};
