/*
 * Sample nodes for the news card, grouped by the place where such a card stands. Most nodes spread
 * one shared article and then set the few props that their group is about, so a change to the
 * article shows in several groups at once.
 */
import { node } from '@/core/nodes';
import { named, picture, press, row, type Samples } from '@/design-system/frame/samples';

/**
 * Stands first in each spread, so a prop written after it wins: the second card of the list keeps
 * this author and image but has the title "Short".
 */
const article = {
  title: 'Why Bitcoin halves its rewards every four years, and what that does to its price',
  image: picture('story_2'),
  author: 'Asha Rao',
  reads: '2.1k reads',
  passedTime: '3 hours ago',
  actions: press,
};

export const samples: Samples = {
  title: 'News',
  about: 'Something to read or to watch.',
  nodes: [
    named(
      'In a row',
      row(
        node('newsCard', { ...article, badgeTitle: 'New', badgeVariant: 'new' }),
        node('newsCard', { title: 'Short', image: picture('missing'), author: 'Asha Rao' }),
      ),
    ),
    named(
      'In a list',
      node('newsCard', { ...article, variant: 'horizontal', borderRadiusBottom: false }),
      node('newsCard', { ...article, variant: 'horizontal', title: 'Short', borderRadiusTop: false }),
    ),
    named('On its picture', node('newsCard', { ...article, variant: 'overlay' })),
    named(
      'A film',
      node('newsCard', {
        ...article,
        variant: 'overlay-header',
        videoId: 'M7lc1UVf-VE',
        hasBottomBar: true,
        bottomIcon: 'time_grey',
      }),
    ),
  ],
};
