/*
 * Builds the sample page's sections for the home and market cards: lines, tiles, net worth,
 * banners, stories and more. Everything is a tree of nodes that refer to components by registered
 * name, made once when the module loads. A few coins and one press action are shared between
 * sections, so a change to them shows in several places. Each section puts usual content beside
 * edge cases such as long names, zero values, missing prices and loading.
 */
import { calculatedENV } from '@/core/config/settings';
import type { Attributes, Page } from '@/core/layout';
import { box, node } from '@/core/nodes';
import { picture, section } from '@/design-system/frame/sampleNodes';

/**
 * Read once at load. The icon addresses below are built from it at the same moment, so a later
 * change of the setting does not reach them.
 */
const host = calculatedENV('ASSET_URL');
/**
 * Makes the attributes of one asset, with fixed figures and the keys of live ones. For "btc" the
 * price key is localState.componentState.allCoins.btc.buy_rate, so coinSymbol has to be spelled
 * exactly as the store spells it. The price is text that is already grouped, while the change is a
 * signed number.
 */
const coin = (coinSymbol: string, coinName: string, file: string, price: string, percentChange: number) => ({
  coinSymbol,
  coinName,
  coinIcon: `${host}/icons/coins/${file}.svg`,
  price,
  percentChange,
  priceStateKey: `localState.componentState.allCoins.${coinSymbol}.buy_rate`,
  percentageStateKey: `localState.componentState.allCoins.${coinSymbol}.change_day`,
});
const btc = coin('btc', 'Bitcoin', 'bitcoin', '56,12,345.10', 1.25);
const eth = coin('eth', 'Ethereum', 'ethereum', '2,85,410.00', -0.8);
/**
 * The edge case among the coins: a name too long for a narrow line, and a change of exactly 0,
 * which is neither gain nor loss.
 */
const icp = coin('icp', 'Internet Computer Protocol of the DFINITY Foundation', 'icp', '758.30', 0);
/**
 * Shared by whatever should react to a press. Samples without it show the same cards with no
 * action.
 */
const open = { onClick: { name: 'goToPage', page: 'ASSET' } } as const;

/**
 * Varies one thing at a time on the same coins. The second "icp" line gives its price as a large
 * number instead of text, and "kelp" has neither price nor state keys, which shows a line with
 * nothing to tell but its name. The loading line needs no asset at all.
 */
const lines = section(
  'Lines of a market list',
  'One asset each, with its live price.',
  node('assetCard', { ...btc, actions: open }),
  node('assetCard', { ...eth, currencyTag: 'INR' }),
  node('assetCard', icp),
  node('assetCard', { ...icp, price: 5612345678.1, tagLabel: 'NEW' }),
  node('assetCard', { ...btc, priceAlertProps: { label: 'Alert at ₹60,00,000' } }),
  node('assetCard', {
    ...eth,
    isSelected: true,
    rightIconSelected: `${host}/icons/general/png/circled_tick_green.png`,
    rightIconUnSelected: `${host}/icons/general/png/circled_tick_white.png`,
  }),
  node('assetCard', { coinSymbol: 'kelp', coinName: 'Kelp DAO' }),
  node('assetCard', { isLoading: true }),
);
/**
 * The long name appears both with and without a tag, since the tag takes room from it in a narrow
 * tile.
 */
const tiles = section(
  'Tiles',
  'The same assets side by side.',
  node(
    'gridContainer',
    {},
    node('assetCard', { ...btc, variant: 'horizontal' }),
    node('assetCard', { ...icp, variant: 'horizontal', currencyTag: 'NEW' }),
    node('assetCard', { ...icp, variant: 'horizontal' }),
    node('assetCard', { variant: 'horizontal', isLoading: true }),
  ),
);

/**
 * The gain is given three times: as an amount, as percentage text and as the number percentSign.
 * Nothing here derives one from another, so a sample that overrides one has to override all three,
 * as the loss of -4.81 and the zero case below do.
 */
const netWorth: Attributes = {
  netWorth: '12,45,678.90',
  label: 'Current value',
  secondTitle: 'All time gain',
  change: '+₹1,32,410.25',
  percentageChange: '11.90%',
  percentSign: 11.9,
};
/**
 * Shows a gain, a loss and no change at all. The two combined cards pass percentChange once as
 * text and once as a number, and the second leaves out the label.
 */
const worth = section(
  'Net worth',
  'What the user owns, and how it does.',
  node('netWorth', { ...netWorth, hasPillCta: true, actions: open }),
  node('netWorth', {
    ...netWorth,
    netWorth: '8,120.00',
    rightLabel: 'Available',
    rightValue: '1,250',
    change: '-₹410.25',
    percentageChange: '-4.81%',
    percentSign: -4.81,
    secondTitleIcon: 'down_triangle_arrow_white',
    isBottomTailVisible: true,
    bottomTailText: 3,
    bottomTailIcon: `${host}/icons/general/png/timer_white.png`,
  }),
  node('netWorth', {
    ...netWorth,
    enableNewPositionCard: true,
    topLeftValue: '12,45,678.90',
    change: '₹0.00',
    percentageChange: '0.00',
    percentSign: 0,
  }),
  node('shimmer', { style: { height: 140, width: '100%', borderRadius: 8 } }),
  node('combinedNetWorth', {
    amount: '₹24,18,905.40',
    percentChange: '11.90',
    label: 'Across all investments',
  }),
  node('combinedNetWorth', { amount: '₹24,18,905.40', percentChange: -2.5 }),
);

/**
 * The variant decides which attributes matter: "invested" brings a value and a change, "verified"
 * a title and the market, and "new" a description with a button as its child. The two invested
 * samples pair the sign of the change with a market that goes the same way.
 */
const head = section(
  'Head of the home page',
  'It greets who has invested, who may, and who is new.',
  node('userInvestmentInfo', {
    variant: 'invested',
    userMessage: 'Hello, Asha',
    investedValue: '12,45,678.90',
    percentChange: 11.9,
    marketStatus: 'UP',
  }),
  node('userInvestmentInfo', {
    variant: 'invested',
    userMessage: 'Hello, Asha',
    investedValue: '8,120',
    percentChange: -4.81,
    marketStatus: 'DOWN',
  }),
  node('userInvestmentInfo', {
    variant: 'verified',
    userMessage: 'Hello, Asha',
    title: 'Start with ₹100',
    marketLabel: 'Markets are',
    marketStatus: 'UP',
  }),
  node(
    'userInvestmentInfo',
    { variant: 'new', title: 'Invest in minutes', description: 'Complete your KYC to buy your first asset' },
    node('button', { title: 'Complete KYC', isButtonFluid: true }),
  ),
  node('userInvestmentInfo', { variant: 'invested', isLoading: true }),
);

/**
 * A netWorth of 0 is given on purpose beside an invitation to explore, whereas the fixed deposits
 * have no netWorth and show an interest rate. The last card stands outside the grid because its
 * horizontal layout is meant for the full width.
 */
const classes = section(
  'Asset classes',
  'The ways into each of them.',
  node(
    'gridContainer',
    {},
    node('assetGridCard', {
      title: 'Crypto',
      netWorth: '1,20,450.75',
      currency: '₹',
      percentageChange: -3.25,
      backgroundImage: 'crypto_symbol_blue',
      actions: open,
    }),
    node('assetGridCard', {
      title: 'US Stocks',
      netWorth: 0,
      CTALabel: 'Explore',
      backgroundColor: 'blue08',
    }),
    node('assetGridCard', {
      title: 'Fixed deposits',
      interestRate: '7.5%',
      backgroundColor: 'peach_secondary14',
    }),
    node('assetGridCard', { title: 'Mutual funds', isLoading: true }),
  ),
  node('assetGridCard', {
    title: 'Mutual funds',
    netWorth: '64,210',
    currency: '₹',
    percentageChange: 0,
    alignment: 'horizontal',
    backgroundColor: 'purple08',
    backgroundImage: 'mf_asset_purple',
  }),
);

/**
 * The second card adds a badge, a price icon and a press to the plain first one. The empty box
 * only keeps the footer 64 apart from the cards.
 */
const wallet = section(
  'Wallet',
  'What is left to invest.',
  node('walletBalanceCard', { title: 'Wallet balance', subTitle: '₹1,334.56' }),
  node('walletBalanceCard', {
    title: 'Wallet balance',
    subTitle: '₹12,45,678.90',
    badgeTitle: 'Low',
    hasPriceIcon: true,
    hasPriceClick: true,
    actions: open,
  }),
  box({ height: 64 }),
  node('walletBalanceFooter', {
    title: '₹1,334.56',
    subTitle: 'Wallet Balance',
    titleVariant: 'title1',
    subTitleVariant: 'label2',
    subTitleColor: 'grey01_black04',
    ctaLabel: 'Add Money',
    pillsVariant: 'primary',
    pillsSize: 'lg',
  }),
);

/**
 * Covers a fall, a rise with a border and live text, and a chip that hides its percentage and
 * therefore passes none.
 */
const chips = section(
  'Chips',
  'An asset in a few characters.',
  node('assetChip', { assetIcon: btc.coinIcon, displayText: 'BTC', percentChange: -0.85 }),
  node('assetChip', {
    assetIcon: eth.coinIcon,
    displayText: 'ETH',
    percentChange: 2.4,
    isRealtimeText: true,
    isBorder: true,
  }),
  node('assetChip', {
    assetIcon: btc.coinIcon,
    displayText: 'Bitcoin',
    isPercentageVisible: false,
    isFluid: true,
  }),
);

/**
 * Goes through the four variants and ends with a loading one. Of the cards, only the first has a
 * press action, and the quaternary one takes a coin icon in place of a picture.
 */
const banners = section(
  'Banners',
  'Offers and invitations.',
  node('imageBanner', { src: picture('banner_1'), alt: 'Offer', radius: 12 }),
  node('bannerCard', {
    variant: 'primary',
    title: 'Invite a friend, earn ₹100',
    CTALabel: 'Invite',
    color: 'purple_secondary06',
    actions: open,
  }),
  node('bannerCard', {
    variant: 'secondary',
    title: 'Save tax with funds',
    description: 'Up to ₹46,800 a year',
    CTALabel: 'See funds',
    color: 'lime_secondary05',
    image: picture('returns'),
  }),
  node('bannerCard', {
    variant: 'tertiary',
    title: 'A basket for beginners',
    description: 'Ten coins, one purchase',
    color: 'blue_secondary04',
    image: picture('portfolio'),
  }),
  node('bannerCard', { variant: 'quaternary', title: 'Buy BTC', coinIcon: btc.coinIcon, color: 'green08' }),
  node('bannerCard', { variant: 'primary', isLoading: true }),
);

/**
 * Headers and bodies are matched by place: five labels and five lists, so "Losers" shows only
 * "eth". The third list is empty to show a filter without results. Add or remove a label together
 * with its list. The entries are plain attributes, not nodes.
 */
const market = section(
  'Market section',
  'A heading, filters and the lines they choose.',
  node('assetsListCard', {
    title: 'Market',
    subTitle: 'last 24 hours',
    badgeTitle: 'LIVE',
    ctaLabel: 'See all',
    tabHeader: [
      { label: 'Gainers' },
      { label: 'Losers' },
      { label: 'New' },
      { label: 'Most traded' },
      { label: 'Watchlist' },
    ],
    tabBody: [[btc, { ...icp, hasLogoBackground: true }], [eth], [], [btc, eth], [icp]],
    togglePillProps: { labels: ['1D', '1W'], color: 'black02', px: 'xs', py: 'xxs' },
  }),
);

/**
 * One full page of the carousel. The 480 stands here twice and again in the box around the
 * carousel, which cuts off what overflows, so all three have to change together.
 */
const page = (name: string) =>
  box({ height: 480 }, node('image', { src: picture(name), isFullWidth: true, height: 480 }));
/**
 * The row shows an icon with a press, a watched one and a large one. The carousel below takes its
 * pages as children and uses the same three pictures.
 */
const stories = section(
  'Stories',
  'Pictures that go on by themselves.',
  box(
    { flexDirection: 'row', gap: 12 },
    node('storyIcon', { imageUrl: picture('story_1'), actions: open }),
    node('storyIcon', { imageUrl: picture('story_2'), isWatched: true }),
    node('storyIcon', { imageUrl: picture('story_3'), size: 'xl' }),
  ),
  box(
    { height: 480, radius: 'md', isOverflowHidden: true },
    node('storyCarousel', { headerShown: true }, page('story_1'), page('story_2'), page('story_3')),
  ),
);

/**
 * The order of this list is independent of the order in which the sections are declared above. A
 * new section has to be added here as well to be part of the export.
 */
export const financialSamples: readonly Page[] = [
  head,
  worth,
  wallet,
  classes,
  lines,
  tiles,
  market,
  chips,
  banners,
  stories,
];
