/*
 * Builds sample pages for long lists, carousels, tabs and loading screens as plain `Page` data.
 * Small helpers grow into larger ones: `text` and `box` make a `row`, `rows` repeats it, and
 * `list` wraps the result for the tabs. Parts that would fill a screen are put into `screen`,
 * which gives them a fixed height.
 */
import { calculatedENV } from '@/core/config/settings';
import type { Page } from '@/core/layout';
import { skeletons } from './skeletons';

type Attributes = Page['attributes'];

/**
 * The variant `body` is a default, which `look` replaces when it names another.
 */
const text = (words: string, look?: Attributes): Page => ({
  type: 'text',
  attributes: { text: words, variant: 'body', ...look },
});
/**
 * Corners are square unless the attributes say otherwise, as `slide` and `row` do.
 */
const box = (attributes: Attributes, ...subComponents: Page[]): Page => ({
  type: 'cardContainer',
  attributes: { radius: 'zero', ...attributes },
  subComponents,
});
/** A part of the page for what fills a screen. */
const screen = (height: number, node: Page): Page =>
  box({ height, borderColor: 'black02', borderWidth: 1, overflow: 'hidden' }, node);

const coins = ['Bitcoin', 'Ethereum', 'Solana', 'Polkadot', 'Cosmos', 'Litecoin', 'Cardano', 'Avalanche'];
/**
 * Each row carries its own countdown, so a long list also tries many timers at once.
 */
const row = (name: string, seconds: number): Page =>
  box(
    { color: 'black01', radius: 'md', p: 'sm', flexDirection: 'row', justifyContent: 'space-between' },
    text(name, { variant: 'title3', weight: 700 }),
    { type: 'countdownTimerText', attributes: { startVal: seconds, variant: 'title3' } },
  );
/**
 * Repeats the names in turn and numbers the rows from 1: with the eight coins the ninth row is
 * `Bitcoin 9` and starts at 1008. `names` must not be empty, or the rows would be called
 * `undefined`.
 */
const rows = (count: number, names = coins) =>
  Array.from({ length: count }, (_, i) => row(`${names[i % names.length]} ${i + 1}`, 1000 + i));
/**
 * An omitted `names` arrives as undefined in `rows`, where the default then supplies the coins.
 */
const list = (count: number, names?: string[]): Page =>
  box({ p: 'sm' }, { type: 'listContainer', attributes: { space: '2b' }, subComponents: rows(count, names) });

const slide = (title: string, words: string, color: string): Page =>
  box(
    { color, radius: 'lg', p: 'lg', gap: 4 },
    text(title, { variant: 'title1', weight: 700, color: 'black01' }),
    text(words, { color: 'black01' }),
  );
/**
 * The same objects serve several carousels, so a sample that needs another width has to copy them.
 * The second text is longer on purpose of comparison, giving slides of unequal height.
 */
const slides = [
  slide('Start small', 'Invest from ₹100.', 'blue06'),
  slide(
    'Stay regular',
    'A plan of every month beats the right moment, and nobody knows that one.',
    'green05',
  ),
  slide('Spread out', 'Coins, funds and stocks rarely fall together.', 'purple06'),
];
const picture = (name: string) => `${calculatedENV('ASSET_URL')}/assets/${name}.png`;

/**
 * With 500 rows, the list is far longer than a screen.
 */
export const listSamples: readonly Page[] = [
  {
    type: 'stackContainer',
    attributes: { title: 'All coins', space: '2b' },
    subComponents: rows(500),
  },
];

/**
 * The scrolling variant spreads each slide and its attributes into new objects; setting `width`
 * directly would change the slides of the other carousels too.
 */
export const pagerSamples: readonly Page[] = [
  {
    type: 'carouselContainer',
    attributes: { showIndicator: true, isHaveSpacing: true },
    subComponents: slides,
  },
  {
    type: 'carouselContainer',
    attributes: { showIndicator: true, autoPlay: true, autoPlayInterval: 3000, loop: true },
    subComponents: slides,
  },
  { type: 'carouselContainer', attributes: { variant: 'vertical' }, subComponents: slides },
  {
    type: 'carouselContainer',
    attributes: { variant: 'scroll_view' },
    subComponents: slides.map((node) => ({ ...node, attributes: { ...node.attributes, width: 260 } })),
  },
  {
    type: 'carouselContainer',
    attributes: { variant: 'fullScreen', title: 'Learn', autoPlay: true, loop: true, carouselDotBottom: 40 },
    subComponents: ['blue06', 'green05', 'purple06'].map((color) => box({ color, height: 760 })),
  },
  screen(480, {
    type: 'storyCarouselItems',
    attributes: {
      imageBannerUri: picture('news_1'),
      heading: 'News',
      readMoreLabel: 'Read more',
      actions: { onReadMoreClick: { name: 'goBack' }, onShareClick: { name: 'goBack' } },
    },
  }),
];

/**
 * The attributes describe the tab's label, and the subcomponents are its contents.
 */
const tab = (attributes: Attributes, ...subComponents: Page[]): Page => ({
  type: 'tabItem',
  attributes,
  subComponents,
});

/**
 * In the first sample the header comes before the three lists, which follow the order of
 * `tabNames` and `tabRoutes`. The key in `nestedTabs` is a route, `MARKET`, and not the visible
 * name. The lists differ in length, from 2 to 60 rows, so switching tabs also changes how far one
 * can scroll.
 */
export const tabSamples: readonly Page[] = [
  screen(640, {
    type: 'collapsibleTabContainer',
    attributes: {
      hasHeader: true,
      tabNames: ['Explore', 'Market', 'Orders'],
      tabRoutes: ['EXPLORE', 'MARKET', 'ORDERS'],
      nestedTabs: { MARKET: ['All', 'Gainers', 'Losers'] },
      actions: {
        onRefresh: { name: 'handleShowToast', params: { toastType: 'positive', message: 'Refreshed' } },
      },
    },
    subComponents: [
      box(
        { p: 'lg', gap: 4 },
        text('Your coins', { color: 'grey01_black04' }),
        text('₹1,24,560', { variant: 'header3', weight: 800 }),
      ),
      list(12),
      list(60, ['Gold', 'Silver']),
      list(2, ['Order']),
    ],
  }),
  screen(360, {
    type: 'tabContainer',
    attributes: { activeIndex: 0 },
    subComponents: [
      tab({ pillLabel: 'Coins', pillVariant: 'secondary' }, list(8)),
      tab({ pillLabel: 'Funds', pillVariant: 'secondary' }, list(3, ['Fund'])),
      tab({ pillLabel: 'Deposits', pillVariant: 'secondary' }, list(3, ['Deposit'])),
    ],
  }),
  screen(260, {
    type: 'tabContainer',
    attributes: { activeIndex: 1, variant: 'text_header', hasSubHeader: true, isScrollView: true },
    subComponents: ['Open', 'History', 'Closed'].map((textLabel) =>
      tab({ textLabel, disabled: textLabel === 'Closed' }, text(`${textLabel} orders`), list(2, [textLabel])),
    ),
  }),
  {
    type: 'tabFooter',
    attributes: { activeIndex: 1 },
    subComponents: ['Home', 'Market', 'Portfolio'].map((name) => text(name, { variant: 'label1' })),
  },
];

/**
 * Puts a caption with the name before each loading screen, two nodes for every type. A skeleton
 * added to `skeletons` appears here by itself, whereas the last name is listed by hand.
 */
export const skeletonSamples: readonly Page[] = [
  ...Object.keys(skeletons),
  'ie_kyc_verifying_details',
].flatMap((shimmerType) => [
  text(shimmerType),
  screen(760, { type: 'viewHOC', attributes: { isLoading: true, shimmerType } }),
]);
