/*
 * Sample that builds the captioned carousel directly from code, with three coloured cards as its
 * slides and one label for each.
 */
import { createElement } from 'react';
import { Card } from '@/design-system/basics/Card';
import { fromCode, type Samples } from '@/design-system/frame/samples';
import { CarouselComponents } from './CarouselComponents';

/**
 * Each colour is also the key of its card, so a colour may stand here only once.
 */
const colours = ['blue06', 'green05', 'purple06'] as const;

export const samples: Samples = {
  title: 'Carousel with captions',
  about: 'The line below tells of the slide in view.',
  nodes: [
    fromCode(CarouselComponents, {
      labels: ['Start small', 'Stay regular', 'Spread out'],
      children: colours.map((color) => createElement(Card, { key: color, color, radius: 'lg', height: 120 })),
    }),
  ],
};
