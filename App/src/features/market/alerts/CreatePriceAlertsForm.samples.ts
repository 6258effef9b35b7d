import { node } from '@/core/nodes';
import { type Samples, screen } from '@/design-system/frame/samples';

const percents = (...values: readonly number[]) =>
  values.map((value) => ({ value, label: `${value > 0 ? '+' : ''}${value}%` }));

export const samples: Samples = {
  title: 'Form for price alerts',
  about: 'At which price of a coin the user wants to be told.',
  nodes: [
    screen(
      640,
      node('createPriceAlertsForm', {
        headerTitle: 'New price alert',
        selectCurrencyTitle: 'Coin',
        alertTypeTitle: 'Tell me when the price',
        alertTypes: [
          { label: 'Rises to', value: 'RISE' },
          { label: 'Falls to', value: 'DROP' },
        ],
        addPriceTitle: 'Price',
        currentPriceTitle: 'Current price of X',
        percentData: { RISE: percents(2, 5, 10), DROP: percents(-2, -5, -10) },
        buttonCTA: 'Set price alert',
      }),
    ),
  ],
};
