/*
 * Shows short descriptions of funds, cards with and without a progress ring, and tiles for classes
 * of assets. Neighbours differ in how much they are given, so the full and the sparse form of a
 * widget can be compared.
 */
import { node } from '@/core/nodes';
import { coinLogo, iconFile, named, press, row, type Samples } from '@/design-system/frame/samples';

/**
 * The upper pair of icons and texts. The first description adds a lower pair to it; the second
 * leaves it at that and sets `numberOfRow` to 1.
 */
const top = {
  leftTopIcon: 'safe_shield_blue',
  leftTopText: 'Very high risk',
  rightTopIcon: 'star_yellow',
  rightTopText: 'Rated 4 of 5',
} as const;

/**
 * The ring gets its progress as the number 60 and its text as "60%", so the two have to be changed
 * together. The card beside it turns the ring off and has no progress at all.
 */
export const samples: Samples = {
  title: 'Funds and classes of assets',
  about: 'What they are about, in a few words.',
  group: 'market',
  nodes: [
    node('fundDescriptionCard', {
      ...top,
      leftBottomIcon: 'time_grey',
      leftBottomText: 'Three years of lock-in, from the day of each instalment',
      rightBottomIcon: 'rupee_blue',
      rightBottomText: 'From ₹500 a month',
    }),
    node('fundDescriptionCard', { ...top, numberOfRow: 1 }),
    row(
      node('mnfCard', {
        cardColor: 'black01',
        cardImage: coinLogo('bitcoin'),
        progressPercentage: 60,
        iconText: '60%',
        iconSrc: iconFile('right_triangle_arrow_blue'),
        coinSymbol: 'BTC',
        itemMargin: 'xs',
        title: 'Bitcoin for beginners',
        actions: press,
      }),
      node('mnfCard', {
        cardColor: 'black01',
        isCircularProgressBar: false,
        cardImage: coinLogo('ethereum'),
        itemMargin: 'xs',
        title: 'Without a ring',
      }),
    ),
    named(
      'Tiles',
      node('assetTile', {
        icon: iconFile('crypto_symbol_black'),
        label: 'Crypto',
        description:
          'Coins that trade day and night, for those who can bear it when half of it is gone by morning.',
        actions: press,
      }),
      node('rnAssetTile', { label: 'Deposits', color: 'blue09', height: '100px' }),
    ),
  ],
};
