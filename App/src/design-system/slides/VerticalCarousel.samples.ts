/*
 * Samples of the carousel built straight from the component, with slides that change every three
 * seconds, first plain and then with dots.
 */
import { createElement } from 'react';
import { Text } from '@/design-system/basics/Text';
import { fromCode, named, type Samples } from '@/design-system/frame/samples';
import { VerticalCarousel } from './VerticalCarousel';

/**
 * The words double as keys, so they must differ from each other.
 */
const children = ['Bitcoin is up 3 % today', 'Your plan runs on Monday', 'Two new courses for you'].map(
  (words) => createElement(Text, { key: words, weight: 700, m: 'sm', numberOfLines: 1 }, words),
);

export const samples: Samples = {
  title: 'Ticker',
  about: 'A line that says one thing after another.',
  nodes: [
    fromCode(VerticalCarousel, { children, autoPlayInterval: 3000 }),
    named(
      'With dots that fill',
      fromCode(VerticalCarousel, { children, autoPlayInterval: 3000, showIndicator: true, autoPlay: true }),
    ),
  ],
};
