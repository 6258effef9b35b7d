/*
 * Builds sample pages as plain data that show the containers with content: stacks, views with
 * sticky ends, a countdown, an animation and an open sheet. The small builders below fill in the
 * attributes that repeat, and the exported lists combine their results. Rows and tiles are built
 * once, when the module loads, and the same objects then appear in several samples, so a change to
 * one of them shows everywhere it is used.
 */
import pulse from '@assets/pulse.json';
import type { Page } from '@/core/layout';

type Attributes = Page['attributes'];

/**
 * `look` is spread after the words, so a `text` key inside it would replace them.
 */
const text = (words: string, look?: Attributes): Page => ({
  type: 'text',
  attributes: { text: words, ...look },
});
/**
 * Corners are square unless the caller says otherwise: the given attributes come last, so `radius:
 * 'md'` replaces 'zero'. Without children `subComponents` is an empty array, not undefined.
 */
const box = (attributes: Attributes, ...subComponents: Page[]): Page => ({
  type: 'cardContainer',
  attributes: { radius: 'zero', ...attributes },
  subComponents,
});
const note = (words: string) => text(words, { variant: 'body', color: 'grey01_black04' });
const button = (title: string): Page => ({ type: 'button', attributes: { title, isButtonFluid: true } });

/**
 * Used three ways: whole in a stack, cut to the first two for the gradient, and each wrapped in a
 * box with top padding in the sticky sample.
 */
const rows = ['Bitcoin', 'Ethereum', 'Polkadot', 'Cosmos', 'Decentraland'].map((name) =>
  box({ color: 'black02_blue10', radius: 'md', p: 'sm' }, text(name, { variant: 'title3', weight: 700 })),
);
/**
 * Shared by two horizontal stacks, which differ in `isFlexWrap` and item width, so the effect of
 * wrapping can be compared on equal content.
 */
const tiles = ['Save tax', 'Large cap', 'Index', 'Gold', 'Debt', 'Global'].map((name) =>
  box({ color: 'black02_blue10', radius: 'lg', p: 'sm' }, text(name, { variant: 'label1', weight: 700 })),
);

export const containerSamples: readonly Page[] = [
  {
    type: 'stackContainer',
    attributes: { title: 'Popular', subTitle: 'What others buy', pillLabel: 'View all', space: '2b' },
    subComponents: rows,
  },
  {
    type: 'stackContainer',
    attributes: {
      title: 'Baskets',
      switchButtonLabels: ['1Y', '3Y'],
      variant: 'horizontal',
      itemWidth: 120,
      space: '2b',
      rightGradientColor: 'black1',
    },
    subComponents: tiles,
  },
  {
    type: 'stackContainer',
    attributes: { variant: 'horizontal', isFlexWrap: true, itemWidth: 140, space: '2b' },
    subComponents: tiles,
  },
  {
    type: 'stackContainer',
    attributes: { title: 'Gradient', gradientColor: 'purple', space: '1b' },
    subComponents: rows.slice(0, 2),
  },
  {
    type: 'stackContainer',
    attributes: { title: 'Loading', subTitle: 'Loading', pillLabel: 'All', isLoading: true },
  },
  box(
    { height: 320, borderColor: 'black02', borderWidth: 1 },
    {
      type: 'viewHOC',
      attributes: { stickyHeaderIndex: 1, stickyFooterIndex: 1, horizontalPadding: 'sm' },
      subComponents: [
        box({ color: 'black01', p: 'sm' }, text('This header stays', { weight: 800 })),
        ...rows.map((row) => box({ pt: '2b' }, row)),
        button('So does this button'),
      ],
    },
  ),
  box(
    { height: 320, borderColor: 'black02', borderWidth: 1 },
    { type: 'viewHOC', attributes: { isLoading: true, shimmerType: 'market' } },
  ),
  box({ flexDirection: 'row', alignItems: 'center', gap: 8 }, note('Send the code again in'), {
    type: 'countdownTimerText',
    attributes: { startVal: 30, variant: 'body', weight: 700 },
  }),
  { type: 'lottie', attributes: { source: pulse, width: 96, height: 96, autoPlay: true, loop: true } },
];

/** An open sheet covers the page, so it has a page of its own. */
export const sheetSamples: readonly Page[] = [
  {
    type: 'bottomSheet',
    attributes: { isVisible: true },
    subComponents: [
      text('Lock-in period', { variant: 'header3', weight: 800 }),
      note('You earn rewards for as long as your coins are locked in. You cannot sell them in that time.'),
      box({ pt: 'lg' }, button('Got it')),
    ],
  },
];
