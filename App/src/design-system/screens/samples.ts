/*
 * Describes sample pages as nodes, that is as data with component names and attributes, not as
 * React elements. `containerSamples` covers stacks, screen bodies, a countdown and an animation,
 * while `sheetSamples` covers what lies over a page. The small builders at the top make the pieces
 * that the samples share. The sheet sample is driven by state: buttons set an entry, and the sheet
 * reads its visibility from that same entry.
 */
import pulse from '@assets/pulse.json';
import type { Attributes, Page } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { section } from '@/design-system/frame/sampleNodes';

/**
 * `attributes` are spread last, so a caller can override the fluid width or even the title.
 */
const button = (title: string, attributes?: Attributes) =>
  node('button', { title, isButtonFluid: true, ...attributes });

/**
 * Built once and used in several samples. The screen body wraps each row in a box with top
 * padding, so the rows themselves carry no outer space.
 */
const rows = ['Bitcoin', 'Ethereum', 'Polkadot', 'Cosmos', 'Decentraland'].map((name) =>
  box({ color: 'black02_blue10', radius: 'md', p: 'sm' }, text(name, { variant: 'title3', weight: 700 })),
);
/**
 * Six short tiles for the horizontal and the wrapping stack. At an `itemWidth` of 120 they need
 * 720 pixels before any gaps, more than a phone held upright is wide.
 */
const tiles = ['Save tax', 'Large cap', 'Index', 'Gold', 'Debt', 'Global'].map((name) =>
  box({ color: 'black02_blue10', radius: 'lg', p: 'sm' }, text(name, { variant: 'label1', weight: 700 })),
);
/** A part of the page for what fills a screen. */
export const screen = (height: number, body: Page) =>
  box({ height, borderColor: 'black02', radius: 'md', isOverflowHidden: true }, body);

/**
 * The screen bodies stand in a `screen` of 320 pixels, because a body that scrolls by itself needs
 * a limited height. In the first one, the first child is the header and the last child, a button,
 * is the footer.
 */
export const containerSamples: readonly Page[] = [
  section(
    'Stack',
    'A titled section of a page: below one another, or side by side.',
    node(
      'stackContainer',
      { title: 'Popular', subTitle: 'What others buy', pillLabel: 'View all', space: '2b' },
      ...rows,
    ),
    node(
      'stackContainer',
      {
        title: 'Baskets',
        switchButtonLabels: ['1Y', '3Y'],
        variant: 'horizontal',
        itemWidth: 120,
        space: '2b',
        rightGradientColor: 'black1',
      },
      ...tiles,
    ),
    node(
      'stackContainer',
      { variant: 'horizontal', isFlexWrap: true, itemWidth: 140, space: '2b' },
      ...tiles,
    ),
    box(
      { isHorizontallyExpanded: true },
      node(
        'stackContainer',
        { gradientColor: 'purple' },
        box(
          { p: 'sm', gap: 12 },
          text('On a gradient', { variant: 'header4', weight: 700 }),
          ...rows.slice(0, 1),
        ),
      ),
    ),
    node('stackContainer', { title: 'Loading', subTitle: 'Loading', pillLabel: 'All', isLoading: true }),
  ),
  section(
    'Screen body',
    'It scrolls between a header and a footer that stay.',
    screen(
      320,
      node(
        'viewHOC',
        { stickyHeaderIndex: 1, stickyFooterIndex: 1, horizontalPadding: 'sm' },
        box({ color: 'black01', p: 'sm' }, text('This header stays', { weight: 800 })),
        ...rows.map((each) => box({ pt: '2b' }, each)),
        button('So does this button'),
      ),
    ),
    screen(320, node('viewHOC', { isLoading: true, shimmerType: 'market' })),
  ),
  section(
    'Countdown and animation',
    'The countdown keeps the time while the app is in the background.',
    box(
      { flexDirection: 'row', gap: 4 },
      text('Send the code again in', { variant: 'body' }),
      node('countdownTimerText', { startVal: 30, variant: 'body', weight: 700 }),
    ),
    node('lottie', { source: pulse, width: 96, height: 96, autoPlay: true, loop: true }),
  ),
];

/**
 * The type appears both in the button's title and in the action's params, so each button names the
 * toast that it shows.
 */
const toast = (toastType: string, message: string) =>
  button(`Toast: ${toastType}`, {
    size: 'medium',
    variant: 'tertiary',
    actions: { onClick: { name: 'handleShowToast', params: { toastType, message } } },
  });

/**
 * Name of the state entry that holds whether the sheet is open. The buttons and `onClose` write it
 * and `updateProps` reads it, so all of them must use this constant.
 */
const SHEET = 'state_sample_sheet';
/**
 * Builds the action that writes the entry. For `true` it gives `identifiers: { state_sample_sheet:
 * true }`; `as const` keeps the action name a literal type instead of a plain string.
 */
const setSheet = (isOpen: boolean) =>
  ({ name: 'updateComponentState', identifiers: { [SHEET]: isOpen } }) as const;

/** They cover the page, so they have a page of their own. */
export const sheetSamples: readonly Page[] = [
  section(
    'Bottom sheet',
    'A panel that rises over the page as far as its content needs.',
    button('Open the sheet', { actions: { onClick: setSheet(true) } }),
  ),
  section(
    'Toast',
    'A short message over everything else.',
    toast('positive', 'Your order is placed.'),
    toast('pending', 'Your bank takes a little longer than usual.'),
    toast('error', 'The bank has refused the payment. Please try another one.'),
    toast('action', 'Copied to clipboard'),
  ),
  {
    type: 'bottomSheet',
    hookType: 'DYNAMIC',
    hookIdentifier: 'math_expression_main',
    attributes: { updateProps: { isVisible: SHEET }, actions: { onClose: setSheet(false) } },
    subComponents: [
      text('Lock-in period', { variant: 'header3', weight: 800 }),
      text('You earn rewards for as long as your coins are locked in. You cannot sell them in that time.', {
        variant: 'body',
        color: 'grey01_black04',
      }),
      box({ pt: 'lg' }, button('Got it', { actions: { onClick: setSheet(false) } })),
    ],
  },
];
