/*
 * Shows the headers that stand above a graph and the ranges that stand below it. Fixed values and
 * values from the store appear side by side: `state` holds an entry, `live` is the path to it, and
 * some nodes get keys built from that path. The mutual fund header is passed as a component with
 * its props, the rest as nodes by name.
 */
import type { AttributesOf } from '@/core/layout';
import { node } from '@/core/nodes';
import {
  coinLogo,
  fromCode,
  iconFile,
  named,
  picture,
  press,
  type Samples,
} from '@/design-system/frame/samples';
import { AssetGraphMutualFundsHeader } from './AssetGraphMutualFundsHeader';

/**
 * Has to match the name of the entry under `state`: `${live}.price` leads to "56,12,345.10". If
 * one is renamed without the other, the keys lead nowhere.
 */
const live = 'localState.componentState.sample_year';

/**
 * The title is too long for a narrow line, and there are three badges. The second header spreads
 * this too, but with a short title, an empty list of badges and another colour for the price.
 */
const fund = {
  logo: coinLogo('fund'),
  title: 'Parag Parikh Flexi Cap Fund Direct Growth with a name that goes on and on',
  badges: ['Equity', 'Flexi Cap', 'Very high risk'],
  value_label: 'NAV, 12 Jan',
  price: '₹78.4512',
  price_change_label: '3Y Returns',
  percentChange: '21.4',
};

/**
 * Numbers place the marker and the formatted strings are there to be read, so each amount is
 * written twice. The present value lies exactly halfway: 2120000 and 5800000 add up to 7920000,
 * and half of that is 3960000.
 */
const year: AttributesOf<'assetPerfCard'> = {
  leftTitle: '52 weeks low',
  leftValue: 2120000,
  leftValueFormatted: '₹21,20,000',
  rightTitle: '52 weeks high',
  rightValue: 5800000,
  rightValueFormatted: '₹58,00,000',
  backgroundImage: picture('range_gradient'),
  sliderIconSrc: iconFile('triangle_white'),
  cardFooterTitle: 'Now',
  cardFooterValue: 3960000,
  cardFooterFormattedValue: '₹39,60,000',
};

/**
 * The entry in `state` holds one amount in three forms: without a sign for the header, as a number
 * for the position in the range, and with the rupee sign for the text below it. It differs from
 * the fixed values on purpose of comparison: the header has ₹50,00,000 of its own, and the second
 * range would move from the middle to about 95%, as 5612345.1 lies 3492345.1 above the low in a
 * span of 3680000.
 */
export const samples: Samples = {
  title: 'Around a graph',
  about:
    'Above it the price and what it has moved; below, where it stands between its lowest and its highest.',
  group: 'market',
  state: { sample_year: { price: '56,12,345.10', value: 5612345.1, text: '₹56,12,345.10' } },
  nodes: [
    node('assetGraphHeader', {
      title: 'Buy price',
      src: iconFile('info_grey01'),
      imageWidth: 16,
      imageHeight: 16,
      price: '₹50,00,000',
      priceStateKey: `${live}.price`,
      priceColor: 'marketUp',
      highPrice: '57,00,000',
      lowPrice: '54,80,000',
      actions: press,
    }),
    node('assetGraphHeader', { title: 'Apple Inc', price: '$189.40', isHighLowVisible: false }),
    fromCode(AssetGraphMutualFundsHeader, fund),
    fromCode(AssetGraphMutualFundsHeader, {
      ...fund,
      title: 'A small fund',
      badges: [],
      priceColor: 'marketDown',
    }),
    named(
      'Between two prices',
      node('assetPerfCard', year),
      node('ieAssetPerfCard', {
        ...year,
        cardFooterValueStateKey: `${live}.value`,
        cardFooterFormattedValueStateKey: `${live}.text`,
      }),
      node('staticRange', {
        position: 0,
        backgroundImage: picture('range_gradient'),
        iconSrc: iconFile('triangle_white'),
        staticRangeCardHeight: '8px',
      }),
    ),
    named(
      'Over a time that the user chooses',
      node('assetExpCard', {
        cardColor: 'black01',
        cardPadding: 'sm',
        cardTitle: 'Performance',
        cardTitleColor: 'white',
        cardTitleVariant: 'title2',
        cardTitleWeight: 700,
        pillData: ['1D', '1W', '1M', '1Y', '5Y'],
        coinData: [
          { label: 'Low', price: '₹54,80,000' },
          { label: 'Average', price: '₹55,60,000' },
          { label: 'High', price: '₹57,00,000' },
        ],
        labelTextVariant: 'label2',
        labelTextColor: 'grey01_black04',
        priceTextVariant: 'value4',
        priceTextWeight: 700,
        backgroundImage: picture('range_gradient'),
        iconSrc: iconFile('triangle_white'),
        staticRangeCardHeight: '8px',
        position: 140,
        isFooterText: true,
        footerText: 'Prices of the last trade',
        footerTextColor: 'grey01',
        footerIcon: 'info_grey01',
        footerIconSize: 'xxs',
        actions: { onPillClick: press.onClick },
      }),
    ),
  ],
};
