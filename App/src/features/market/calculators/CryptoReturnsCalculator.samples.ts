import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

const calculator = {
  pillTypeList: [],
  sortKeyList: [
    { key: '1Y', label: '1 year' },
    { key: '1M', label: '1 month' },
  ],
  currency: '₹',
  inputLabel: 'Had you invested',
  pillLabel: 'Over the past',
  returnsLabel: 'It would be worth',
  footer: { title: 'It would be worth' },
  coinSymbol: 'btc',
};

export const samples: Samples = {
  title: 'Crypto returns calculator',
  about: 'What an amount would have become, had it bought the coin a while ago.',
  nodes: [
    named('A gain', node('cryptoReturnsCalculator', { ...calculator, returns: { '1Y': 42.5, '1M': -3.18 } })),
    named(
      'A loss, from a range of its own',
      node('cryptoReturnsCalculator', {
        ...calculator,
        sliderRange: { min: 1000, max: 250000 },
        snapStep: 1000,
        returns: { '1Y': -40, '1M': 0 },
      }),
    ),
  ],
};
