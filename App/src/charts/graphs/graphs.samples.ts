import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

const ranges = [
  { key: 'one_day', graphKey: '1D', graphLabel: '1D' },
  { key: 'one_month', graphKey: '1M', graphLabel: '1M' },
  { key: 'one_year', graphKey: '1Y', graphLabel: '1Y' },
  { key: 'five_year', graphKey: '5Y', graphLabel: '5Y' },
];

export const samples: Samples = {
  title: 'Charts that fetch their prices',
  about: 'All ranges that have come are kept. What is missing can be asked for again.',
  group: 'charts',
  nodes: [
    named('A coin', node('assetGraph', { category: 'CRYPTO', symbol: 'btc', shouldFetch: true })),
    named(
      'One whose month fails at first, and whose year takes its time',
      node('assetGraph', { category: 'CRYPTO', symbol: 'gamble', shouldFetch: true }),
    ),
    named('Your portfolio', node('assetGraph', { category: 'PORTFOLIO_ANALYSIS_GRAPH' })),
    named(
      'An Indian stock',
      node('assetIEGraph', {
        category: 'INDIAN_EQUITIES',
        symbol: 'RELIANCE',
        symObj: { streamSym: 'RELIANCE_NSE', compName: 'Reliance' },
        graphDataSet: ranges,
        precisionTypeDetails: { price: 2 },
        displayBackgroundGrid: true,
      }),
    ),
  ],
};
