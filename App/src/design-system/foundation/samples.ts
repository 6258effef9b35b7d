/*
 * Builds a fixed list of page nodes that show texts, links, surfaces, pictures, tables and other
 * widgets in use. Small helpers return plain objects of a type, attributes and child nodes; the
 * section constants nest these under a heading, and the exported array collects the sections.
 * Nothing is rendered here, since a node only names its widget. The tree is built once, when the
 * module is first imported, so the helpers must stand above the sections that call them. Text
 * sizes, weights, icon sizes and colours are read from the data tables, so a new entry there gets
 * its sample without an edit here.
 */
import { calculatedENV } from '@/core/config/settings';
import type { Page } from '@/core/layout';
import { cardColours, textColours } from './data/colours';
import { iconSizes } from './data/sizes';
import { fontFamilies, textSizes } from './data/texts';

type Attributes = Page['attributes'];

/**
 * The look is spread after the words, so a `text` inside it would win over the first argument.
 * Without a look, spreading undefined adds nothing.
 */
const text = (words: string, look?: Attributes): Page => ({
  type: 'text',
  attributes: { text: words, ...look },
});
const caption = (words: string) => text(words, { variant: 'tag', color: 'grey01_black04' });
const card = (attributes: Attributes, ...subComponents: Page[]): Page => ({
  type: 'cardContainer',
  attributes,
  subComponents,
});
const row = (...nodes: Page[]) =>
  card({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }, ...nodes);
/**
 * The caption comes second, so it stands below the node, and both are centred on one axis.
 */
const named = (name: string, node: Page) => card({ alignItems: 'center', gap: 4 }, node, caption(name));
/**
 * For types without a helper of their own. Children follow the attributes, so a widget that has
 * children but no attributes still needs an empty object in between.
 */
const widget = (type: Page['type'], attributes?: Attributes, ...subComponents: Page[]): Page => ({
  type,
  attributes,
  subComponents,
});

/** A heading, a sentence on what it is about, and what there is to see. */
const section = (title: string, about: string, ...nodes: Page[]) =>
  card(
    { gap: 20, pt: 'lg', pb: 'md' },
    card(
      { gap: 4 },
      text(title, { variant: 'header3', weight: 800 }),
      text(about, { variant: 'body', color: 'grey01_black04' }),
    ),
    ...nodes,
  );

/**
 * Runs while the sections are being built, so `ASSET_URL` has to be settled before this module is
 * imported; a later change does not reach nodes that exist already.
 */
const picture = (name: string) => `${calculatedENV('ASSET_URL')}/assets/${name}.png`;
/**
 * At 134 characters it exceeds both fold limits used below, 60 and 70. A text shorter than those
 * would leave the folding samples with nothing to fold.
 */
const long =
  'Every month the app puts the amount that you chose into the fund that you chose, on the day that you chose, until you tell it to stop.';

/**
 * Each key of `textSizes` serves as the words and as the variant, so a name is drawn in its own
 * size, with its two numbers beside it. `flexShrink` and the limit of one line let a long name
 * give way instead of pushing the numbers out. `Object.keys` yields strings, so weights arrive
 * here as text, while other samples pass numbers such as 800.
 */
const texts = section(
  'Text',
  'Size, weight and colour are names. Header sizes are headings for screen readers too.',
  ...Object.entries(textSizes).map(([variant, [size, line]]) =>
    card(
      { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
      text(variant, { variant, flexShrink: 1, numberOfLines: 1 }),
      caption(`${size} / ${line}`),
    ),
  ),
  row(...Object.keys(fontFamilies).map((weight) => text(weight, { weight }))),
  text(long, { variant: 'body', numberOfLines: 2, ellipsizeMode: 'tail' }),
  text(long, { variant: 'body', wrap: true, isReadMore: true, maxCharacter: 60 }),
  row(text('₹1,299', { isStrikeThrough: true, color: 'grey01' }), text('₹999', { weight: 800 })),
  text('loading', { isLoading: true, shimmerWidth: 160 }),
);

/**
 * The paragraph takes its limit as `maxChars`, whereas the plain text above takes `maxCharacter`;
 * the two are not interchangeable in these nodes.
 */
const links = section(
  'Link and paragraph',
  'A paragraph brings its own links and can fold up.',
  row(
    widget('link', { text: 'Terms of use' }),
    widget('linkWithIcon', { text: 'See all', icon: 'chevron_right_blue' }),
  ),
  widget('paragraphWithLinks', {
    variant: 'body',
    text: "By going on you accept the <a href='https://orvanta.example/terms'>terms</a> and the <a href='https://orvanta.example/privacy'>privacy notice</a>.",
  }),
  widget('paragraphWithLinks', { variant: 'body', text: long, isReadMore: true, maxChars: 70 }),
);

/**
 * The grid varies one trait at a time against the plain card, so a difference between neighbours
 * can be put down to that trait. The gradient carries a pair of colours for each theme and runs
 * from corner to corner, from (0, 0) to (1, 1).
 */
const surfaces = section(
  'Card',
  'The surface that almost every widget is made of.',
  widget(
    'gridContainer',
    {},
    card({ color: 'black02_blue10', p: 'sm' }, text('Plain', { variant: 'title3' })),
    card({ borderColor: 'black02', p: 'sm' }, text('Border', { variant: 'title3' })),
    card({ color: 'blue01', colorOpacity: '33', p: 'sm' }, text('See-through', { variant: 'title3' })),
    card({ color: 'black02_blue10', radius: 'xl', p: 'sm' }, text('Radius xl', { variant: 'title3' })),
    card(
      { color: 'black02_blue10', hasTopRadius: false, borderTopColor: 'blue01', borderTopWidth: 3, p: 'sm' },
      text('One edge', { variant: 'title3' }),
    ),
    card({ color: 'black02_blue10', opacity: 0.5, p: 'sm' }, text('Opacity', { variant: 'title3' })),
  ),
  card(
    {
      hasGradient: true,
      gradientColorObj: { dark: ['#514ED8', '#1B1E2D'], light: ['#B5C8FE', '#F0F4FF'] },
      gradientStart: { x: 0, y: 0 },
      gradientEnd: { x: 1, y: 1 },
      radius: 'lg',
      p: 'lg',
      gap: 4,
    },
    text('Gradient', { weight: 800 }),
    text('With colours of its own in each theme', { variant: 'label2' }),
  ),
  card(
    { backgroundImage: picture('offer_banner'), radius: 'lg', p: 'lg', gap: 4, height: 140 },
    text('Picture', { weight: 800, color: 'white_white' }),
    text('Clipped to the corners of the card', { variant: 'label2', color: 'white_white' }),
  ),
);

const icons = section(
  'Icon',
  'By name. The light theme has variants of its own; a letter stands in for a missing picture.',
  row(
    ...['home_white', 'wallet_white', 'star_filled_neon_green', 'share_white', 'info_grey', 'gift_white'].map(
      (name) => widget('icon', { name }),
    ),
  ),
  card(
    { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
    ...Object.keys(iconSizes).map((size) =>
      named(size, widget('icon', { name: 'orvanta_logo_white', size })),
    ),
  ),
  row(
    named(
      'on a disc',
      widget('icon', {
        name: 'bank_white',
        backgroundColor: '#514ED8',
        radius: 20,
        padding: 8,
        sameForLight: true,
      }),
    ),
    named('missing', widget('icon', { src: picture('missing'), label: 'Missing', size: 'lg' })),
    named('loading', widget('icon', { name: 'home_white', isLoading: true, size: 'lg' })),
  ),
);

/**
 * The unknown coin has an `alt` but no `name`, so there is no logo to look up and the letter comes
 * from "Kelp". "small" repeats it without a size, which leaves the size to the widget.
 */
const coins = section(
  'Coin icon',
  'The logos of coins, or their first letter.',
  row(
    ...['btc', 'eth', 'dot', 'mana', 'shib', 'grt'].map((name) =>
      named(name, widget('coinIcon', { name, size: 'lg' })),
    ),
  ),
  row(
    named(
      'on a tile',
      widget('coinIcon', { name: 'atom', size: 'lg', hasBackground: true, defaultPadding: 'xs' }),
    ),
    named('border', widget('coinIcon', { name: 'axs', size: 'lg', addBorder: true })),
    named('unknown', widget('coinIcon', { alt: 'Kelp', size: 'lg' })),
    named('small', widget('coinIcon', { alt: 'Kelp' })),
    named('loading', widget('coinIcon', { isLoading: true, size: 'lg' })),
  ),
);

/**
 * An `aspectRatio` of 2 makes the picture twice as wide as it is high, so 320 across gives 160
 * down. The resize modes share one source, width and border, so that only the fitting differs
 * between them.
 */
const pictures = section(
  'Image',
  'Keeps its place while it loads, and when it cannot be loaded.',
  widget('image', { src: picture('news_1'), alt: 'News', isFullWidth: true, aspectRatio: 2, radius: 16 }),
  row(
    ...['cover', 'contain', 'stretch', 'center'].map((resizeMode) =>
      named(
        resizeMode,
        widget('image', {
          src: picture('news_2'),
          width: 72,
          radius: 8,
          resizeMode,
          borderWidth: 1,
          borderColor: 'black03',
        }),
      ),
    ),
  ),
);

/**
 * Seven cards in three columns fill two rows and leave one over (7 = 3 + 3 + 1), which is what
 * `isLastExpanded` needs to show; with six, no card would be left over. In the second grid `i` is
 * 0 for "Invested" and 1 for "Returns", so the latter gets the amount with the plus sign.
 */
const grids = section(
  'Grid',
  'Columns of equal width. The last of an odd number may have a row of its own.',
  widget(
    'gridContainer',
    { numColumns: 3, isLastExpanded: true },
    ...['1', '2', '3', '4', '5', '6', '7'].map((each) =>
      card({ color: 'black02_blue10', p: 'xs', alignItems: 'center' }, text(each, { variant: 'title3' })),
    ),
  ),
  widget(
    'gridContainer',
    { applyBorderInBetween: true, borderColor: 'black03' },
    ...['Invested', 'Returns'].map((label, i) =>
      card({ alignItems: 'center' }, caption(label), text(i ? '+₹8,210' : '₹1,20,000', { weight: 800 })),
    ),
  ),
);

/**
 * The look comes last, so a cell can replace the variant as well as add to it.
 */
const cell = (words: string, look?: Attributes) => text(words, { variant: 'label2', ...look });
/**
 * `length` is the number of rows, here 3, so rows 0 and 1 get a border and row 2, the last, gets
 * none. Row 0 is the heading: its index is falsy, which selects weight 800 over 400. Alignment is
 * looked up by column, so a fourth column would need a fourth entry in that list.
 */
const tables = section(
  'Table',
  'Rows of cells with rules between them.',
  widget(
    'tableContainer',
    { backgroundColor: 'black02_blue10' },
    ...[
      ['Bid', 'Quantity', 'Ask'],
      ['₹2,481.50', '120', '₹2,482.00'],
      ['₹2,481.00', '86', '₹2,482.50'],
    ].map((cells, index, { length }) =>
      widget(
        'tableRow',
        { index, hasBackgroundColor: true, hasBorder: index < length - 1 },
        ...cells.map((words, column) =>
          cell(words, { textAlign: ['left', 'center', 'right'][column], weight: index ? 400 : 800 }),
        ),
      ),
    ),
  ),
  widget('hr', { color: 'black03' }),
);

/**
 * The first figure is given as formatted text with a prefix and has a `stateKey` to follow. The
 * two market prices are bare numbers without a key, one above and one below zero, to show both
 * signs. The first progress bar sets nothing but its percentage and so shows the widget's own
 * colours and height.
 */
const figures = section(
  'Figures',
  'A live text shows its fixed value until the store has a newer one.',
  row(
    widget('realtimeText', {
      stateKey: 'localState.componentState.allCoins.btc.buy_rate',
      value: '58,20,114',
      prefix: '₹',
      weight: 800,
    }),
    widget('realtimeText', { value: 2.418, isMarketPrice: true, weight: 700, variant: 'value4' }),
    widget('realtimeText', { value: -0.995, isMarketPrice: true, weight: 700, variant: 'value4' }),
  ),
  widget('buySellText', { buy: 2482, sell: 2481.5 }),
  widget('amountPayable', { amount: 12500 }),
  widget('timer', { duration: 299 }),
  ...[
    { progressPercentage: 64 },
    { progressPercentage: 40, color: 'neutral', backgroundColor: 'black02' },
    { progressPercentage: 80, color: 'red', backgroundColor: 'black02', height: 10 },
  ].map((attributes) => widget('progressBar', attributes)),
  widget(
    'identityVerificationStep',
    { activeIndex: 1 },
    ...['PAN', 'Address', 'Selfie'].map((step) => text(step, { variant: 'label2' })),
  ),
);

/**
 * The margin views hold no content; they add height, so that the pattern can be seen around the
 * words.
 */
const grounds = section(
  'Backgrounds',
  'Squared paper behind what stands on it.',
  widget(
    'backgroundGrid',
    { color: 'black03', isHorizontallyExpanded: true },
    widget('marginView', { margin: 'lg' }),
    text('Choose a 4 digit PIN', { variant: 'header3', weight: 800, textAlign: 'center' }),
    widget('marginView', { margin: 'xxxl' }),
  ),
  widget(
    'gridBackground',
    { hasTopGradient: true, gradientColor: 'purple01', gradientHeight: 120 },
    card({ p: 'lg' }, text('Weekly quiz', { weight: 800, color: 'white_white' })),
    widget('marginView', { margin: 'xl' }),
  ),
);

const cards = section(
  'Small cards',
  'For pages that need nothing special.',
  widget('categoryCard', { title: 'Large companies' }),
  widget('learnCard', { title: 'What is a mutual fund?', subTitle: 'Three minutes to read' }),
  widget('referCard', { subTitle: 'You both get ₹100 when they start to invest.' }),
  widget('mascotWithText', { label: 'Your contacts stay on your phone.', mascotColor: 'blue' }),
  row(
    ...['neon_green', 'white', 'grey', 'green', 'pink', 'blue', 'blue03', 'green09', 'white_stroke'].map(
      (color) => named(color, widget('mascot', { color, width: 56, alt: `Mascot ${color}` })),
    ),
  ),
);

/**
 * Surfaces are shown as filled swatches with a border, which keeps a colour visible even if it
 * matches the page behind it. Text colours are applied to an amount instead. The captions keep
 * their own fixed colour, so a name stays readable whatever the sample looks like.
 */
const colours = section(
  'Colours',
  'Named after their look in the dark theme. Texts and surfaces have names of their own.',
  widget(
    'gridContainer',
    { numColumns: 3 },
    ...Object.keys(cardColours).map((color) =>
      card({ gap: 4 }, card({ color, height: 32, borderColor: 'black02', radius: 'sm' }), caption(color)),
    ),
  ),
  widget(
    'gridContainer',
    { numColumns: 3 },
    ...Object.keys(textColours).map((color) =>
      card({}, text('₹ 1,250', { weight: 800, color }), caption(color)),
    ),
  ),
);

/**
 * A section has to be listed here to leave the module, because the constants above are not
 * exported. `readonly` keeps importers from adding to or reordering the shared array through this
 * type.
 */
export const foundationSamples: readonly Page[] = [
  texts,
  links,
  surfaces,
  icons,
  coins,
  pictures,
  grids,
  tables,
  figures,
  grounds,
  cards,
  colours,
];
