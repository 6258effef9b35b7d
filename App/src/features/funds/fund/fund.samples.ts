import { node } from '@/core/nodes';
import { coinLogo, named, type Samples } from '@/design-system/frame/samples';

const fund = {
  logo: coinLogo('fund'),
  title: 'Banyan Flexi Cap Fund',
  badges: ['Equity', 'Flexi cap'],
  value_label: 'Price of a unit',
  price: '₹74.1825',
  completeDataSet: { one_month: { returnsKeyParam: '1M' } },
};

const calculator = {
  pillTypeList: [
    { key: 'SIP', label: 'Every month' },
    { key: 'LUMPSUM', label: 'Once' },
  ],
  sortKeyList: [
    { key: '3Y', label: '3 years', value: 3 },
    { key: '10Y', label: '10 years', value: 10 },
  ],
  returns: { '3Y': 12 },
  duration_set: { '3Y': { LUMPSUM: 3 } },
  sipReturnsData: { '3Y': 43.5 },
  currency: '₹',
  inputLabel: 'Had you invested',
  pillLabel: 'Over the past',
  returnsLabel: 'It would be worth',
  footer: { title: 'Invested in all', subTitle: 'It would be worth' },
};

export const samples: Samples = {
  title: 'A mutual fund',
  about: 'Its value, what it has gained, and what an amount would have become in it.',
  nodes: [
    named(
      'Its value',
      node('assetGraphMutualFundsHeader', { ...fund, returnsData: { one_month: 2.5 } }),
      node('assetGraphMutualFundsHeader', { ...fund, returnsData: { one_month: -2.5 } }),
      node('assetGraphMutualFundsHeader', { ...fund, title: 'A new fund', badges: [] }),
    ),
    named('Every month, or once', node('mutualFundReturnsCalculator', calculator)),
    named(
      'A loss, and a time before the fund began',
      node('mutualFundReturnsCalculator', {
        ...calculator,
        selectedIndex: 1,
        returns: { '3Y': -4.2 },
        sliderRange: { min: 1000, max: 250000 },
        snapStep: 1000,
      }),
    ),
  ],
};
