/*
 * Lists sample cards that lead to groups of assets: logos, a grid, tiles with changing titles, and
 * coins to follow. One list of coin names feeds the logos, the grid and the coins to follow, so a
 * change to it shows in all of them.
 */
import { node } from '@/core/nodes';
import { coinLogo, fromCode, iconFile, named, press, type Samples } from '@/design-system/frame/samples';
import { FollowAsset } from './FollowAsset';

/**
 * Each name is also what `coinLogo` is given, so keep its spelling, and keep single spaces: a
 * double one would add an empty name.
 */
const coins =
  'bitcoin ethereum dot atom thegraph ziliqa maker axie loopring ren sushiswap coti chiliz fantom gala harmony request nano more'.split(
    ' ',
  );
/**
 * Changes the first letter only: "thegraph" becomes "Thegraph".
 */
const nameOf = (coin: string) => coin.charAt(0).toUpperCase() + coin.slice(1);
/**
 * Spread into three cards, which then override or add single props.
 */
const promotion = {
  label: 'Funds from 40 houses',
  ctaLabel: 'Explore',
  actions: { onCTAClick: press.onClick },
};
/**
 * Takes names from the start of the list, so `logos(1)` is bitcoin alone. A count above the length
 * gives the whole list.
 */
const logos = (count: number) =>
  coins.slice(0, count).map((name) => node('coinIcon', { src: coinLogo(name), size: 'xl' }));
/**
 * The titles differ on purpose of coverage: two hold `$variable` and carry a percentage, one has
 * neither, and only the first sets `isPositive`. The last compact tile reuses that first entry
 * with a longer title.
 */
const tile = {
  icon: iconFile('us_stock_purple'),
  label: 'US stocks',
  description: 'Own a part of the companies that you know',
  titleList: [
    { title: 'Grew $variable last year', growthPercentage: '24.3%', isPositive: true },
    { title: 'Start from $1' },
    { title: 'Down $variable today', growthPercentage: '0.8%' },
  ],
  actions: press,
};

export const samples: Samples = {
  title: 'Ways into assets',
  about: 'Cards that lead to a kind of assets.',
  nodes: [
    named('Logos that pass by', node('assetIconsCard', promotion, ...logos(12))),
    named(
      'One logo, words below',
      node('assetIconsCard', { ...promotion, showContentOnTop: false }, ...logos(1)),
    ),
    named(
      'An animation',
      node('assetIconsCard', { ...promotion, isLottieAnimation: true, sourceLottie: 'MFAMC' }, ...logos(1)),
    ),
    named(
      'A grid of icons',
      node('exploreAssetCard', {
        title: 'Crypto',
        subTitle: '120 coins',
        icon: 'right_arrow_black',
        children: coins.map((name) => ({ src: coinLogo(name) })) as never,
        actions: press,
      }),
    ),
    named(
      'Titles in turn',
      node('rnAssetTileDynamic', { ...tile, isFullWidth: true, isTitleAnimation: true }),
    ),
    named(
      'Compact',
      node('rnAssetTileDynamic', tile),
      node('rnAssetTileDynamic', {
        label: 'US stocks',
        titleList: [
          {
            ...tile.titleList[0],
            title: 'The largest companies of the world have grown by $variable last year',
          },
        ],
      }),
    ),
    named(
      'Coins to follow',
      fromCode(FollowAsset, {
        title: 'What do you want to follow?',
        subTitle: 'We tell you when something happens',
        iconsData: coins.map((coin) => ({ name: nameOf(coin), icon: coinLogo(coin) })),
        // The choice is not used here, so the handler does nothing.
        selectedCoins: () => {},
      }),
    ),
  ],
};
