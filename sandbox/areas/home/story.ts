import { box, node, text } from '@/core/nodes';
import { pictureAt } from '../../parts';
import type { Caller, PageAnswer } from '../../server/area';

/** The stories of the home, each with the symbol on its cover. */
export const STORIES = [
  {
    label: 'Today',
    symbol: 'chart',
    title: 'Prices at a glance',
    words: 'Scroll down the home page at any time to see today’s gainers and losers.',
  },
  {
    label: 'Halving',
    symbol: 'halving',
    title: 'Why Bitcoin is scarce',
    words: 'About every four years, the number of new bitcoins is cut in half.',
  },
  {
    label: 'Staking',
    symbol: 'staking',
    title: 'Earn while you hold',
    words: 'Lock your coins with their network, and earn rewards for keeping it safe.',
  },
  {
    label: 'Stay safe',
    symbol: 'safe',
    title: 'Your PIN is yours alone',
    words: 'We never ask for it by phone, email or chat. Anyone who does is a fraud.',
  },
  {
    label: 'Your taxes',
    symbol: 'tax',
    title: 'Ready when you are',
    words: 'Your profit and loss for the year is under Statements and tax, ready for your tax return.',
  },
] as const;

/** The entry that tells whether the user has seen a story. */
export const seenEntry = (story: number) => `home_story_${story}_seen`;

/** The stories one after another, beginning with the one that was pressed. */
export function homeStory({ params = {} }: { params?: { first?: number } }, { origin }: Caller): PageAnswer {
  const first = Number(params.first) || 0;
  const shown = STORIES.map(({ title, words }, i) =>
    box(
      {
        height: '100%',
        justifyContent: 'flex-end',
        gap: 12,
        px: 'lg',
        pb: 'xxxl',
        backgroundImage: pictureAt(origin, `story_${i + 1}`),
      },
      text(title, { variant: 'header2', weight: 800, color: 'white_white' }),
      text(words, { variant: 'title3', color: 'white_white' }),
    ),
  ).slice(first);
  const back = { name: 'goBack' } as const;
  const options = Object.fromEntries(shown.map((_, i) => [i, { value: { [seenEntry(first + i)]: true } }]));
  return {
    components: [
      node(
        'storyCarousel',
        {
          headerShown: true,
          actions: {
            onHeaderIconClick: back,
            onStoryEnd: back,
            onStoryChange: { name: 'onComponentClick', params: { type: 'toggle', options } },
          },
        },
        ...shown,
      ),
    ],
    pageAttributes: { fragmentContainer: true },
  };
}
