/*
 * Shows the card surface in its variations: plain looks in a grid, then a pressable card, one with
 * a gradient and one with a picture. The cards are boxes with a shared default look, over which
 * each sample lays its own attributes. Text-only cards go through a shorter helper that builds on
 * the general one.
 */
import type { AttributesOf, TypedNode } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { picture, press, type Samples } from '@/design-system/frame/samples';

type Look = AttributesOf<'cardContainer'>;
/**
 * The order of the spread matters: a look given by the sample wins, so radius 'xl' replaces 'md'
 * while the padding 'sm' stays.
 */
const card = (look: Look, ...nodes: TypedNode[]) =>
  box({ color: 'black02_blue10', radius: 'md', p: 'sm', ...look }, ...nodes);
const plain = (words: string, look: Look = {}) => card(look, text(words, { variant: 'title3' }));

/**
 * The gradient runs from corner to corner because it has a start and an end; without them it would
 * run from top to bottom.
 */
export const samples: Samples = {
  title: 'Card',
  about: 'The surface that almost every widget is made of.',
  nodes: [
    node(
      'gridContainer',
      {},
      plain('Plain'),
      plain('Border', { color: 'transparent', borderColor: 'black02' }),
      plain('See-through', { color: 'blue01', colorOpacity: '33' }),
      plain('Radius xl', { radius: 'xl' }),
      plain('One edge', { hasTopRadius: false, borderTopColor: 'blue01', borderTopWidth: 3 }),
      plain('Opacity', { opacity: 0.5 }),
    ),
    plain('Pressable', { accessibilityLabel: 'Pressable', actions: press }),
    card(
      {
        hasGradient: true,
        gradientColorObj: { dark: ['#514ED8', '#1B1E2D'], light: ['#B5C8FE', '#F0F4FF'] },
        gradientStart: { x: 0, y: 0 },
        gradientEnd: { x: 1, y: 1 },
        radius: 'lg',
        p: 'lg',
        gap: 4,
      },
      text('Gradient', { weight: 800 }),
      text('With colours of its own in each theme', { variant: 'label2' }),
    ),
    card(
      { backgroundImage: picture('offer_banner'), radius: 'lg', p: 'lg', gap: 4, height: 140 },
      text('Picture', { weight: 800, color: 'white_white' }),
      text('Clipped to the corners of the card', { variant: 'label2', color: 'white_white' }),
    ),
  ],
};
