import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const actions = { onChange: { name: 'updateComponentState', identifiers: {} } } as const;

export const samples: Samples = {
  title: 'Amounts',
  about: 'Digits are grouped as they are typed, and the caret stays among them.',
  nodes: [
    node('localisedInput', {
      value: '123456.70',
      precision: 2,
      prefix: '₹',
      accessibilityLabel: 'Amount',
      actions,
    }),
    node('localisedInput', { placeholder: 'Whole shares only', fontSize: 'sm', actions }),
    node('localisedInput', {
      value: '5000',
      isStyled: false,
      isBorder: true,
      prefix: '₹',
      suffix: 'a month',
      accessibilityLabel: 'Monthly amount',
      errorMessage: 'The fund takes ₹10,000 or more',
      actions,
    }),
  ],
};
