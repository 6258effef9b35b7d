/*
 * Describes the example asset cards as layout nodes: lines of a list with badges, a price alert, a
 * selection mark, no price at all or a loading state, and then the same card as tiles in a grid.
 * Only the first node adds state keys to its coin here, which ties it to `state`.
 */
import { node } from '@/core/nodes';
import { iconFile, named, press, type Samples } from '@/design-system/frame/samples';
import { btc, eth, icp } from './kit/sampleCoins';

/**
 * Path in front of the two state keys of the first card. Its last part has to match the key in
 * `state`, and `price` and `change` the fields below it, or the card would keep its fixed figures.
 */
const live = 'localState.componentState.sample_coin';

export const samples: Samples = {
  title: 'Asset card',
  about: 'One asset with its live price: a line of a list, or a tile beside others.',
  state: { sample_coin: { price: '58,20,114.00', change: 3.7 } },
  nodes: [
    node('assetCard', {
      ...btc,
      priceStateKey: `${live}.price`,
      percentageStateKey: `${live}.change`,
      actions: press,
    }),
    node('assetCard', { ...eth, currencyTag: 'INR', badgeTextColor: 'white_white' }),
    node('assetCard', icp),
    node('assetCard', { ...icp, price: 5612345678.1, tagLabel: 'NEW', tagTextColor: 'white_white' }),
    node('assetCard', { ...btc, priceAlertProps: { label: 'Alert at ₹60,00,000' } }),
    node('assetCard', {
      ...eth,
      isSelected: true,
      rightIconSelected: iconFile('circled_tick_green'),
      rightIconUnSelected: iconFile('circled_tick_white'),
    }),
    node('assetCard', { coinSymbol: 'kelp', coinName: 'Kelp DAO' }),
    node('assetCard', { isLoading: true }),
    named(
      'Tiles',
      node(
        'gridContainer',
        {},
        node('assetCard', { ...btc, variant: 'horizontal' }),
        node('assetCard', {
          ...icp,
          variant: 'horizontal',
          currencyTag: 'NEW',
          badgeTextColor: 'white_white',
        }),
        node('assetCard', { ...icp, variant: 'horizontal' }),
        node('assetCard', { variant: 'horizontal', isLoading: true }),
      ),
    ),
  ],
};
