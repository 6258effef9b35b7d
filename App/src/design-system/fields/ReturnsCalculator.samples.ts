import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

/** An action that does nothing, because the samples do not calculate. */
const quiet = { name: 'handleEvent' } as const;
const calculator = {
  pillTypeList: [
    { key: 'SIP', label: 'Monthly SIP' },
    { key: 'LUMPSUM', label: 'One-time' },
  ],
  sortKeyList: [
    { key: '1Y', label: '1 year' },
    { key: '3Y', label: '3 years' },
    { key: '5Y', label: '5 years' },
  ],
  sliderRange: { min: 500, max: 100000 },
  snapStep: 500,
  currency: '₹',
  inputLabel: 'Invested a month',
  pillLabel: 'Over the past',
  returnsLabel: 'It would be worth',
  formatedValue: '₹1,000',
  formattedCalculatedValue: '₹43,500',
  actions: { onSliderChange: quiet, onPillChange: quiet },
};
const footer = { title: 'Total investment', subTitle: 'It would be worth' };

export const samples: Samples = {
  title: 'Returns calculator',
  about: 'An amount to set, and what would have become of it. The page around it calculates.',
  nodes: [
    named('The result alone', node('returnsCalculator', calculator)),
    named(
      'With the gain',
      node('returnsCalculator', {
        ...calculator,
        showInvestedAndProfits: true,
        footer,
        totalInvestedValue: '₹36,000',
        totalProfit: '(20.83%)',
      }),
    ),
    named(
      'With a loss, in one row',
      node('returnsCalculator', {
        ...calculator,
        pillTypeList: [],
        showInvestedAndProfits: true,
        isSingleFooter: true,
        footer: { title: 'It would be worth' },
        formatedValue: '₹500',
        formattedCalculatedValue: '₹300',
        totalProfit: '(-40.00%)',
        isProfit: false,
      }),
    ),
  ],
};
