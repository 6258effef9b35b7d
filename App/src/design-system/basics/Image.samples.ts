/*
 * Sample nodes for the image: one at full width, two of the same in a scrolling row, and a small
 * framed one for each resize mode.
 */
import { node } from '@/core/nodes';
import { named, over, picture, row, type Samples } from '@/design-system/frame/samples';

/**
 * No height or ratio is given, so each frame is a square of 72.
 */
const framed = { width: 72, radius: 8, borderWidth: 1, borderColor: 'black03' } as const;

/**
 * A ratio of 2 makes the height half the width: 180 for a width of 360.
 */
const news = node('image', {
  src: picture('news_1'),
  alt: 'News',
  isFullWidth: true,
  aspectRatio: 2,
  radius: 16,
});

export const samples: Samples = {
  title: 'Image',
  about: 'Keeps its place while it loads, and when it cannot be loaded.',
  nodes: [
    news,
    named(
      'As wide as the app, in a row that scrolls',
      node('stackContainer', { variant: 'horizontal', space: '2b' }, news, news),
    ),
    row(
      ...(['cover', 'contain', 'stretch', 'center', 'repeat'] as const).map((resizeMode) =>
        over(resizeMode, node('image', { ...framed, src: picture('news_2'), resizeMode })),
      ),
    ),
  ],
};
