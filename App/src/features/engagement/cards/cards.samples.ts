/*
 * Sample nodes for the cards of the learning feed, drawn from fixed data. The entries, the look
 * and the options are built once and combined into nodes, most of them inside a screen of a set
 * height. The last sample shows the two home widgets, which are given no entries here because they
 * ask for their own.
 */
import type { AttributesOf } from '@/core/layout';
import { node } from '@/core/nodes';
import { named, picture, type Samples, screen } from '@/design-system/frame/samples';

/**
 * Shared by the samples that fill a page; the film has a lower screen of its own.
 */
const HEIGHT = 664;
/**
 * Three pictures are needed, because pictureOf takes the one at position 2: here that is news_1.
 * With fewer, the story would have no picture.
 */
const thumbnails = ['small', 'middle', 'news_1'].map((name) => ({ uri: picture(name) }));

const article: AttributesOf<'learnNewsCard'>['item'] = {
  crypto_byte_id: 1,
  byte_type: 'article',
  heading: 'Why Bitcoin halves its rewards every four years',
  author: 'Asha Rao',
  body: 'Computers compete to add the next block to the chain. The winner is paid in new bitcoins, and about every four years this pay is cut in half.',
  created_at: '2026-03-04T10:00:00Z',
  thumbnails,
  external_link: 'https://news.example/halving',
  article_config: {
    articleCard: { hasBottomBar: true },
    author: { prefix: 'By' },
    buttonConfig: { button1: { variant: 'secondary', size: 'medium' }, button2: { size: 'medium' } },
  },
};
/**
 * A copy of the article without its external link, for the sample that has nothing further to
 * read.
 */
const { external_link: _, ...short } = article;

/**
 * Shared by quiz and poll. It has no message for users who have answered, so the card then shows
 * the bare number without an icon: 100 for the quiz, whose total is 99.
 */
const look: NonNullable<AttributesOf<'quizCard'>['item']>['quiz_config'] = {
  title: {
    title1: { text: 'Daily', weight: 700 },
    title2: { text: 'Question', weight: 700, color: 'green09' },
  },
  messageCard: {
    cardColor: 'yellow_secondary12',
    displayText: { color: 'black01', general: { text: 'Your turn', icon: 'rewards_black', iconSize: 'xs' } },
  },
  question: { variant: 'header2', weight: 800, textAlign: 'center' },
};
/**
 * Positions count from 0 but option_index from 1, and the second option is the right one. The
 * votes are 3, 2 and 1, which matches the poll's total of 6. Choosing the first makes them 4, 2
 * and 1, shown as 57, 29 and 14 percent.
 */
const options = ['12 million', '21 million', 'As many as there are buyers, which nobody can know'].map(
  (key, i) => ({ key, value: String(i), option_index: i + 1, is_answer: i === 1, votes: 3 - i }),
);
/**
 * The chosen answer is stored under this content id, which the quiz and the poll share, so an
 * answer given in one sample counts for the other too.
 */
const question = { crypto_byte_content_id: 2, heading: 'How many bitcoins can there be?' };

export const samples: Samples = {
  title: 'Learning feed',
  about: 'Each fills a page.',
  nodes: [
    named('An article', screen(HEIGHT, node('learnNewsCard', { item: article }))),
    named(
      'All that there is to read, and a film',
      screen(HEIGHT, node('learnNewsCard', { item: { ...short, video_link: 'M7lc1UVf-VE' } })),
    ),
    named(
      'A quiz',
      screen(
        HEIGHT,
        node('quizCard', {
          item: {
            ...question,
            crypto_byte_id: 2,
            meta_data: { quiz_data: { options, total_views: 99 } },
            quiz_config: look,
          },
        }),
      ),
    ),
    named(
      'A poll',
      screen(
        HEIGHT,
        node('pollCard', {
          item: {
            ...question,
            crypto_byte_id: 3,
            meta_data: { poll_data: { options, total_views: 6 } },
            poll_config: { ...look, options: { variant: 'poll' } },
          },
        }),
      ),
    ),
    named(
      'A story',
      screen(
        HEIGHT,
        node('storyCard', {
          item: {
            crypto_byte_id: 4,
            byte_type: 'reel',
            heading: 'Three words to start with',
            meta_data: [{ story_banners: thumbnails }, { story_banners: thumbnails }],
          },
        }),
      ),
    ),
    named('A film that is still to come', screen(200, node('reelsCard'))),
    named(
      'On the home',
      node('cryptoBytesCarousel', { dataFetchDetails: { params: { start: 0, count: 3 } } }),
      node('homeQuiz', { color: 'black01', radius: 'lg', p: 'md' }),
    ),
  ],
};
