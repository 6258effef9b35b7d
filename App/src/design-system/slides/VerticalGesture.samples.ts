/*
 * Samples of a reel with pages of two kinds, and of one page by itself. The reel mixes films,
 * given by their address alone, with lessons, which are built from child nodes by one helper so
 * that they share their layout. The settings of the reel's header have the same names as the props
 * of `ReelHeader`.
 */
import { box, node, note, text } from '@/core/nodes';
import { film, named, picture, press, type Samples, screen } from '@/design-system/frame/samples';

/**
 * Three children in a fixed order: an empty box of 112 as space at the top, the title with its
 * words, and the button. `headerIndex` and `footerIndex` are numbers tied to this list, so look at
 * them again when a child is added or moved.
 */
const lesson = (title: string, words: string) =>
  node(
    'verticalGestureView',
    {
      color: 'black01',
      headerIndex: 1,
      footerIndex: 1,
      horizontalPadding: 'sm',
      bottomMargin: '6b',
      bottomPaddingX: '4b',
      displayBackgroundGrid: true,
    },
    box({ height: 112 }),
    box({ gap: 8 }, text(title, { variant: 'header3', weight: 800 }), note(words)),
    node('button', { title: 'Read on', isButtonFluid: true, actions: press }),
  );

/**
 * The reel has five pages, counted from 0, so `lastIndex` is 4 and must change with their number.
 * Films are at 0 and 2, lessons at 1, 3 and 4.
 */
export const samples: Samples = {
  title: 'Reel',
  about: 'One swipe, one page. Only the film that the user is at plays.',
  nodes: [
    screen(
      640,
      node(
        'verticalGesture',
        {
          heading: 'Learn',
          headingTextVariant: 'header4',
          headingTextWeight: 700,
          isBackIconEnabled: true,
          secondHeading: 'Discover',
          secondHeadingTextVariant: 'label1',
          secondHeadingTextColor: 'blue01',
          secondHeadingTextWeight: 700,
          hasTapeBackground: true,
          headerPt: 'sm',
          headerPb: 'sm',
          lastIndex: 4,
          actions: {
            handleBackIcon: press.onClick,
            onDiscoverClick: press.onClick,
            onShareIconClick: press.onClick,
          },
        },
        node('verticalGestureView', {
          videoUrl: film('halving'),
          videoTitle: 'What a halving is, and why people wait for it',
          videoThumbnailUrl: picture('news_1'),
        }),
        lesson('Start small', 'A plan of every month beats the right moment, and nobody knows that one.'),
        node('verticalGestureView', { videoUrl: film('plans'), videoThumbnailUrl: picture('news_2') }),
        lesson('Spread out', 'Coins, funds and stocks rarely fall together.'),
        lesson('That is all', 'More lessons come tomorrow.'),
      ),
    ),
    named(
      'A page by itself',
      screen(
        320,
        node(
          'verticalGestureView',
          { color: 'blue06', verticalCenter: true, horizontalCenter: true },
          text('In the middle', { variant: 'header3', weight: 800, color: 'black01' }),
        ),
      ),
    ),
  ],
};
