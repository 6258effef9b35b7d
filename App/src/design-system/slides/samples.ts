/*
 * Builds sample pages for lists, carousels, tabs and skeletons out of layout nodes, which name
 * their widgets by string instead of importing them. Small helpers make the repeated parts: `row`
 * feeds `rows`, which feeds `list`, and `slide` feeds `slides`, which fills `carousel`. The
 * exported arrays put these into titled sections.
 */
import type { Attributes, Page } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { named, picture, press, section } from '@/design-system/frame/sampleNodes';
import { screen } from '@/design-system/screens/samples';
import { skeletons } from '@/design-system/screens/skeletons';

const coins = ['Bitcoin', 'Ethereum', 'Solana', 'Polkadot', 'Cosmos', 'Litecoin', 'Cardano', 'Avalanche'];
/**
 * One line of a list, with the name at the left and a countdown from `seconds` at the right.
 */
const row = (name: string, seconds: number) =>
  box(
    { color: 'black01', radius: 'md', p: 'sm', flexDirection: 'row', justifyContent: 'space-between' },
    text(name, { variant: 'title3', weight: 700 }),
    node('countdownTimerText', { startVal: seconds, variant: 'title3' }),
  );
/**
 * Names repeat when they run out, and the running number keeps the labels apart: with the eight
 * coins, the ninth row is `Bitcoin 9` with 1008 seconds.
 */
const rows = (count: number, names = coins) =>
  Array.from({ length: count }, (_, i) => row(`${names[i % names.length]} ${i + 1}`, 1000 + i));
/**
 * Leaving out `names` passes undefined on, which makes `rows` fall back to the coins.
 */
const list = (count: number, names?: string[]) =>
  box({ p: 'sm' }, node('listContainer', { space: '2b' }, ...rows(count, names)));

export const listSamples: readonly Page[] = [
  section(
    'Long list',
    'Five hundred rows that scroll with the page. Only those near the screen exist.',
    node('stackContainer', { title: 'All coins', space: '2b' }, ...rows(500)),
  ),
];

/**
 * `look` is spread last, so it can override the colour, radius, padding and gap set here.
 */
const slide = (title: string, words: string, color: string, look?: Attributes) =>
  box(
    { color, radius: 'lg', p: 'lg', gap: 4, ...look },
    text(title, { variant: 'title1', weight: 700, color: 'black01' }),
    text(words, { variant: 'body', color: 'black01' }),
  );
/**
 * A function, so each carousel gets nodes of its own. The texts differ in length, which lets a
 * sample show how slides of unequal content get one height.
 */
const slides = (look?: Attributes) => [
  slide('Start small', 'Invest from ₹100.', 'blue06', look),
  slide(
    'Stay regular',
    'A plan of every month beats the right moment, and nobody knows that one.',
    'green05',
    look,
  ),
  slide('Spread out', 'Coins, funds and stocks rarely fall together.', 'purple06', look),
];
/**
 * The samples that scroll as a row or fill the screen bring their own nodes; the others use the
 * default slides.
 */
const carousel = (attributes: Attributes, nodes = slides()) =>
  node('carouselContainer', attributes, ...nodes);

/**
 * Slides in the row get a width of 260, and those over the whole screen are bare coloured boxes,
 * 760 high.
 */
export const pagerSamples: readonly Page[] = [
  section(
    'Carousel',
    'Slides, all as high as the tallest of them.',
    named('With a little room between the slides', carousel({ showIndicator: true, isHaveSpacing: true })),
    named(
      'By itself, and round and round',
      carousel({ showIndicator: true, autoPlay: true, autoPlayInterval: 3000, loop: true }),
    ),
    named('Upwards', carousel({ variant: 'vertical' })),
    named('As a row', carousel({ variant: 'scroll_view' }, slides({ width: 260 }))),
    named(
      'Over the whole screen',
      carousel(
        { variant: 'fullScreen', title: 'Learn', autoPlay: true, loop: true, carouselDotBottom: 40 },
        ['blue06', 'green05', 'purple06'].map((color) => box({ color, height: 760 })),
      ),
    ),
  ),
  section(
    'Page of a story',
    'A picture, and what the user can do about it.',
    screen(
      480,
      node('storyCarouselItems', {
        imageBannerUri: picture('news_1'),
        heading: 'News',
        readMoreLabel: 'Read more',
        actions: { onReadMoreClick: press.onClick, onShareClick: press.onClick },
      }),
    ),
  ),
];

/**
 * Used for the plain tabs only; the tabs under a header are a `collapsibleTabContainer`, built
 * directly.
 */
const tabs = (attributes: Attributes, ...nodes: Page[]) => node('tabContainer', attributes, ...nodes);

/**
 * In the first sample a header box comes before the lists, which follow the order of `tabNames`:
 * 12 rows, 60 and 2, so long and short tabs meet. The pills get 8 - 3 * i rows, that is 8, 5 and
 * 2. Among the text tabs only `Closed` is disabled.
 */
export const tabSamples: readonly Page[] = [
  section(
    'Tabs under a header',
    'The header scrolls away, and the tabs stay. Each tab keeps its place.',
    screen(
      640,
      node(
        'collapsibleTabContainer',
        {
          hasHeader: true,
          tabNames: ['Explore', 'Market', 'Orders'],
          tabRoutes: ['EXPLORE', 'MARKET', 'ORDERS'],
          nestedTabs: { MARKET: ['All', 'Gainers', 'Losers'] },
          actions: { onRefresh: press.onClick },
        },
        box(
          { p: 'lg', gap: 4 },
          text('Your coins', { variant: 'body', color: 'grey01_black04' }),
          text('₹1,24,560', { variant: 'header3', weight: 800 }),
        ),
        list(12),
        list(60, ['Gold', 'Silver']),
        list(2, ['Order']),
      ),
    ),
  ),
  section(
    'Tabs',
    'Pills or texts over pages to swipe through.',
    screen(
      360,
      tabs(
        { activeIndex: 0 },
        ...['Coins', 'Funds', 'Deposits'].map((pillLabel, i) =>
          node('tabItem', { pillLabel, pillVariant: 'secondary' }, list(8 - 3 * i, [pillLabel])),
        ),
      ),
    ),
    screen(
      260,
      tabs(
        { activeIndex: 1, variant: 'text_header', hasSubHeader: true, isScrollView: true },
        ...['Open', 'History', 'Closed'].map((textLabel) =>
          node(
            'tabItem',
            { textLabel, disabled: textLabel === 'Closed' },
            box({ px: 'sm' }, text(`${textLabel} orders`, { variant: 'body' })),
            list(2, [textLabel]),
          ),
        ),
      ),
    ),
    node(
      'tabFooter',
      { activeIndex: 1 },
      ...['Home', 'Market', 'Portfolio'].map((name) => text(name, { variant: 'label1' })),
    ),
  ),
];

/**
 * The types are read from the keys of `skeletons`, so a new entry there gets its sample without a
 * change here. One more type is appended by name; it would appear twice if it became a key as
 * well.
 */
export const skeletonSamples: readonly Page[] = [
  section(
    'Skeletons',
    'Each screen in outline, in the sizes of what will stand there.',
    ...[...Object.keys(skeletons), 'ie_kyc_verifying_details'].map((shimmerType) =>
      named(shimmerType, screen(760, node('viewHOC', { isLoading: true, shimmerType }))),
    ),
  ),
];
