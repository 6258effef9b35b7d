/*
 * Shows `LongList` with a thousand orders in a frame that lets it scroll by itself.
 */
import { createElement } from 'react';
import { Text } from '@/design-system/basics/Text';
import { fromCode, type Samples, screen } from '@/design-system/frame/samples';
import { LongList } from './LongList';
import { ScrolledContext } from './scrolled';

const items = Array.from({ length: 1000 }, (_, i) => `Order ${i + 1}`);

/**
 * The context value is false so that the list takes its own scrolling branch instead of joining a
 * page's.
 */
const Orders = () =>
  createElement(
    ScrolledContext,
    { value: false },
    createElement(LongList<string>, {
      items,
      keyOf: (name) => name,
      draw: (name) => createElement(Text, { m: 'sm' }, name),
    }),
  );

export const samples: Samples = {
  title: 'A list that scrolls by itself',
  about: 'Its rows are used again and again.',
  nodes: [screen(320, fromCode(Orders, {}))],
};
