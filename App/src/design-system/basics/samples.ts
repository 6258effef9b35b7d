/*
 * Builds the sample page of the basic components as a list of sections made of layout nodes. Small
 * helpers at the top make captions, cards and grids, and each section is a constant that uses
 * them. Everything is built once, when the module loads, so the helpers have to stand above the
 * sections that call them. Sizes, weights and colours are read from the theme tables, so an entry
 * added there appears here by itself. The nodes refer to components by their registered names and
 * do not import them.
 */
import type { Attributes, Page } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { named, picture, press, row, section } from '@/design-system/frame/sampleNodes';
import { cardColours, textColours } from '@/design-system/theme/colours';
import { iconSizes } from '@/design-system/theme/sizes';
import { fontFamilies, textSizes } from '@/design-system/theme/texts';

/**
 * `caption` labels the samples throughout. In `card` the given attributes come after the defaults
 * and win: `{ color: 'transparent' }` replaces the colour but keeps the radius and the padding.
 */
const caption = (words: string) => text(words, { variant: 'tag', color: 'grey01_black04' });
const card = (attributes: Attributes, ...nodes: Page[]) =>
  box({ color: 'black02_blue10', radius: 'md', p: 'sm', ...attributes }, ...nodes);
/** A sample with its name below. */
const over = (name: string, shown: Page) => box({ alignItems: 'center', gap: 4 }, shown, caption(name));
/** Cells keep half a gap on each side: this one lines up with what stands above and below it. */
const grid = (attributes: Attributes, ...cells: Page[]) =>
  box(
    { ml: '1b', mr: '1b', negativeMl: true, negativeMr: true },
    node('gridContainer', attributes, ...cells),
  );

/**
 * Has to stay longer than 70 characters: the excerpt below cuts it at 60 and the folding paragraph
 * at 70, and a shorter text would leave them nothing to fold. It must also need more than two
 * lines for the line limit to show.
 */
const long =
  'Every month the app puts the amount that you chose into the fund that you chose, on the day that you chose, until you tell it to stop.';

/**
 * One row for each text size, drawn in that size, with its numbers at the right: a size of 16 with
 * a line of 24 would read "16 / 24". The name may shrink to one cut line, so a large size does not
 * push its numbers out of the row. `Object.keys` gives the weights as strings, while the other
 * samples pass numbers.
 */
const texts = section(
  'Text',
  'Size, weight and colour are names. Header sizes are headings for screen readers too.',
  ...Object.entries(textSizes).map(([variant, [size, line]]) =>
    box(
      { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
      text(variant, { variant, flexShrink: 1, numberOfLines: 1 }),
      caption(`${size} / ${line}`),
    ),
  ),
  named('Weights', row(...Object.keys(fontFamilies).map((weight) => text(weight, { weight })))),
  named('Two lines at most', text(long, { variant: 'body', numberOfLines: 2, ellipsizeMode: 'tail' })),
  named('Excerpt', text(long, { variant: 'body', wrap: true, isReadMore: true, maxCharacter: 60 })),
  named(
    'Struck through',
    row(text('₹1,299', { isStrikeThrough: true, color: 'grey01' }), text('₹999', { weight: 800 })),
  ),
  named('Loading', text('loading', { isLoading: true, shimmerWidth: 160 })),
);

/**
 * The first two links get their action from the node. The paragraph has its links inside the text
 * as anchor tags, so it needs no `actions`. Its length limit is called `maxChars`, whereas the
 * `text` node uses `maxCharacter`.
 */
const links = section(
  'Link and paragraph',
  'A paragraph brings its own links and can fold up.',
  row(
    node('link', { text: 'Terms of use', actions: press }),
    node('linkWithIcon', { text: 'See all', icon: 'chevron_right_blue', actions: press }),
  ),
  node('paragraphWithLinks', {
    variant: 'body',
    text: "By going on you accept the <a href='https://orvanta.example/terms'>terms</a> and the <a href='https://orvanta.example/privacy'>privacy notice</a>.",
  }),
  node('paragraphWithLinks', { variant: 'body', text: long, isReadMore: true, maxChars: 70 }),
);

/**
 * A card with one line of text, so that the cells of the grid below differ only in the attributes
 * they show.
 */
const plain = (words: string, attributes: Attributes = {}) =>
  card(attributes, text(words, { variant: 'title3' }));
/**
 * The grid holds one variation of the card per cell. The gradient gives a pair of colours for each
 * theme and runs from corner to corner, from (0, 0) to (1, 1). The texts over the picture name
 * their colour themselves, because they stand on the image and not on a surface of the theme.
 */
const surfaces = section(
  'Card',
  'The surface that almost every widget is made of.',
  grid(
    {},
    plain('Plain'),
    plain('Border', { color: 'transparent', borderColor: 'black02' }),
    plain('See-through', { color: 'blue01', colorOpacity: '33' }),
    plain('Radius xl', { radius: 'xl' }),
    plain('One edge', { hasTopRadius: false, borderTopColor: 'blue01', borderTopWidth: 3 }),
    plain('Opacity', { opacity: 0.5 }),
  ),
  plain('Pressable', { accessibilityLabel: 'Pressable', actions: press }),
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

/**
 * The icons in all sizes are lined up at their lower edge, so their captions stand on one line
 * although the icons differ in height. The sizes come from `iconSizes`. The missing icon asks for
 * a picture by `src` and brings a `label` for the case that there is none.
 */
const icons = section(
  'Icon',
  'By name. The light theme has variants of its own; a letter stands in for a missing picture.',
  node(
    'iconsArray',
    {},
    ...['home_white', 'wallet_white', 'star_filled_neon_green', 'share_white', 'info_grey', 'gift_white'].map(
      (name) => node('icon', { name, actions: press }),
    ),
  ),
  box(
    { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
    ...Object.keys(iconSizes).map((size) => over(size, node('icon', { name: 'orvanta_logo_white', size }))),
  ),
  row(
    over(
      'on a disc',
      node('icon', {
        name: 'bank_white',
        backgroundColor: '#514ED8',
        radius: 20,
        padding: 8,
        sameForLight: true,
      }),
    ),
    over('missing', node('icon', { src: picture('missing'), label: 'Missing', size: 'lg' })),
    over('loading', node('icon', { name: 'home_white', isLoading: true, size: 'lg' })),
  ),
);

/**
 * A known coin is asked for by `name`. The unknown ones pass only `alt`, so there is no logo to
 * look up and the letter has to come from "Kelp". The small one leaves `size` out and so shows the
 * default.
 */
const coins = section(
  'Coin icon',
  'The logos of coins, or their first letter.',
  row(
    ...['btc', 'eth', 'dot', 'mana', 'shib', 'grt'].map((name) =>
      over(name, node('coinIcon', { name, size: 'lg' })),
    ),
  ),
  box(
    { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
    over(
      'on a tile',
      node('coinIcon', { name: 'atom', size: 'lg', hasBackground: true, defaultPadding: 'xs' }),
    ),
    over('border', node('coinIcon', { name: 'axs', size: 'lg', addBorder: true })),
    over('unknown', node('coinIcon', { alt: 'Kelp', size: 'lg' })),
    over('small', node('coinIcon', { alt: 'Kelp' })),
    over('loading', node('coinIcon', { isLoading: true, size: 'lg' })),
  ),
);

/**
 * The first image fills the width, and its ratio of 2 makes it half as high as it is wide. The
 * four below use the same picture and width and differ only in `resizeMode`; the border marks the
 * frame, so that space which a mode leaves empty can be seen.
 */
const pictures = section(
  'Image',
  'Keeps its place while it loads, and when it cannot be loaded.',
  node('image', { src: picture('news_1'), alt: 'News', isFullWidth: true, aspectRatio: 2, radius: 16 }),
  row(
    ...['cover', 'contain', 'stretch', 'center'].map((resizeMode) =>
      over(
        resizeMode,
        node('image', {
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
 * Seven cells in three columns make two full rows and one cell over, 3 + 3 + 1, which is what
 * `isLastExpanded` needs to show its effect. With six or nine cells no cell would be left over.
 * The second grid shows the border between two cells.
 */
const grids = section(
  'Grid',
  'Columns of equal width. The last of an odd number may have a row of its own.',
  grid(
    { numColumns: 3, isLastExpanded: true },
    ...['1', '2', '3', '4', '5', '6', '7'].map((each) =>
      card({ p: 'xs', alignItems: 'center' }, text(each, { variant: 'title3' })),
    ),
  ),
  grid(
    { applyBorderInBetween: true, borderColor: 'black03' },
    ...['Invested', 'Returns'].map((label, i) =>
      box({ alignItems: 'center' }, caption(label), text(i ? '+₹8,210' : '₹1,20,000', { weight: 800 })),
    ),
  ),
);

/**
 * The first row is the heading. Each row has three cells, one for each alignment that is listed in
 * the table below.
 */
const orders = [
  ['Bid', 'Quantity', 'Ask'],
  ['₹2,481.50', '120', '₹2,482.00'],
  ['₹2,481.00', '86', '₹2,482.50'],
];
const tables = section(
  'Table',
  'Rows of cells with rules between them.',
  node(
    'tableContainer',
    { backgroundColor: 'black02_blue10' },
    ...orders.map((cells, index) => {
      // The last row gets neither a rule nor padding below, so the table does not end in a line.
      // With three rows that is index 2.
      const isLast = index === orders.length - 1;
      // The column picks the alignment: left, center, right. A fourth cell would find no entry and
      // get `undefined`. Index 0 is falsy, so only the heading row gets the weight 800.
      return node(
        'tableRow',
        { index, hasBackgroundColor: true, hasBorder: !isLast, hasPaddingBottom: !isLast },
        ...cells.map((words, column) =>
          text(words, {
            variant: 'label2',
            textAlign: ['left', 'center', 'right'][column],
            weight: index ? 400 : 800,
          }),
        ),
      );
    }),
  ),
  named('A rule alone', node('hr', { color: 'black03' })),
);

/**
 * Only the first live text has a `stateKey`; the two market prices have just a fixed value, one
 * above and one below zero, so both signs can be compared. `buySellText`, `amountPayable` and
 * `identityVerificationStep` are not names of the basics fragment, so they have to be registered
 * beside it for this section to show them.
 */
const figures = section(
  'Figures',
  'A live text shows its fixed value until the store has a newer one.',
  row(
    node('realtimeText', {
      stateKey: 'localState.componentState.allCoins.btc.buy_rate',
      value: '58,20,114',
      prefix: '₹',
      weight: 800,
    }),
    node('realtimeText', { value: 2.418, isMarketPrice: true, weight: 700, variant: 'value4' }),
    node('realtimeText', { value: -0.995, isMarketPrice: true, weight: 700, variant: 'value4' }),
  ),
  node('buySellText', { buy: 2482, sell: 2481.5 }),
  node('amountPayable', { amount: 12500 }),
  named('Timer', node('timer', { duration: 299 })),
  named(
    'Progress',
    box(
      { gap: 16 },
      node('progressBar', { progressPercentage: 64 }),
      node('progressBar', { progressPercentage: 40, color: 'neutral', backgroundColor: 'black02' }),
      node('progressBar', { progressPercentage: 80, color: 'red', backgroundColor: 'black02', height: 10 }),
    ),
  ),
  node(
    'identityVerificationStep',
    { activeIndex: 1 },
    ...['PAN', 'Address', 'Selfie'].map((step) => text(step, { variant: 'label2' })),
  ),
);

/**
 * The `marginView` nodes add empty height, so that the pattern shows around the texts and not only
 * behind them.
 */
const grounds = section(
  'Backgrounds',
  'Squared paper behind what stands on it.',
  node(
    'backgroundGrid',
    { color: 'black03', isHorizontallyExpanded: true },
    node('marginView', { margin: 'lg' }),
    text('Choose a 4 digit PIN', { variant: 'header3', weight: 800, textAlign: 'center' }),
    node('marginView', { margin: 'xxxl' }),
  ),
  node(
    'gridBackground',
    { hasTopGradient: true, gradientColor: 'purple01', gradientHeight: 120 },
    box({ p: 'lg' }, text('Weekly quiz', { weight: 800, color: 'white_white' })),
    node('marginView', { margin: 'xl' }),
  ),
);

/**
 * The cards and `mascotWithText` are not registered by the basics fragment either, unlike
 * `animatedWrapper` and `mascot`. Each mascot carries its colour in `alt`, so the nine pictures
 * have different names for screen readers.
 */
const cards = section(
  'Small cards',
  'For pages that need nothing special.',
  node('categoryCard', { title: 'Large companies', actions: press }),
  node('learnCard', { title: 'What is a mutual fund?', subTitle: 'Three minutes to read', actions: press }),
  node('referCard', { subTitle: 'You both get ₹100 when they start to invest.' }),
  node(
    'animatedWrapper',
    {},
    node('mascotWithText', { label: 'Your contacts stay on your phone.', mascotColor: 'blue' }),
  ),
  row(
    ...['neon_green', 'white', 'grey', 'green', 'pink', 'blue', 'blue03', 'green09', 'white_stroke'].map(
      (color) => over(color, node('mascot', { color, width: 56, alt: `Mascot ${color}` })),
    ),
  ),
);

/** On white and on black, for each colour must be seen on one of them. */
const inked = (color: string) =>
  box(
    { flexDirection: 'row', radius: 'sm', isOverflowHidden: true, borderColor: 'black02' },
    ...['white_white', 'black01_black01'].map((ground) =>
      box(
        { color: ground, flex: 1, alignItems: 'center', py: 'xxs' },
        text('₹5', { variant: 'title3', weight: 800, color }),
      ),
    ),
  );
/**
 * Both sections list whatever the colour tables contain. The swatches have a border, so a colour
 * that equals the page behind it still has a visible outline. Text colours are shown on two
 * grounds instead of one.
 */
const colours = [
  section(
    'Colours of surfaces',
    'Named after their look in the dark theme.',
    grid(
      { numColumns: 3 },
      ...Object.keys(cardColours).map((color) =>
        box({ gap: 4 }, box({ color, height: 32, borderColor: 'black02', radius: 'sm' }), caption(color)),
      ),
    ),
  ),
  section(
    'Colours of texts',
    'The same name may stand for another colour than on a surface.',
    grid(
      { numColumns: 3 },
      ...Object.keys(textColours).map((color) => box({ gap: 4 }, inked(color), caption(color))),
    ),
  ),
];

/**
 * The order here is the order in which the sections are listed. `colours` is an array of two
 * sections and is therefore spread; a new section has to be added here to appear.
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
  ...colours,
];
