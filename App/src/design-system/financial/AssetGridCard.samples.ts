/*
 * Shows the tile in each of its states. Crypto is a holding with a loss, the net worth of 0 makes
 * US Stocks a tile with a button, and the deposits offer a rate. The fourth is loading, and the
 * last one stands outside the grid, with value and change beside each other and a change of 0.
 */
import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Asset class',
  about: 'What the user holds of it, what it offers, or the way in.',
  nodes: [
    node(
      'gridContainer',
      {},
      node('assetGridCard', {
        title: 'Crypto',
        netWorth: '1,20,450.75',
        currency: '₹',
        percentageChange: -3.25,
        backgroundImage: 'crypto_symbol_blue',
        actions: press,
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
  ],
};
