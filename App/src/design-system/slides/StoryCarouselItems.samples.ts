/*
 * Sample of one story page with both buttons. The handlers have names of their own, so each gets
 * `press.onClick` instead of the whole `press`.
 */
import { node } from '@/core/nodes';
import { picture, press, type Samples, screen } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Page of a story',
  about: 'A picture, and what the user can do about it.',
  nodes: [
    screen(
      480,
      node('storyCarouselItems', {
        imageBannerUri: picture('news_1'),
        heading: 'News',
        readMoreLabel: 'Read more',
        actions: { onReadMoreClick: press.onClick, onShareClick: press.onClick },
      }),
    ),
  ],
};
