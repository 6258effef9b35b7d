import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

/** A listener that does nothing: without one, a field cannot be edited. */
const actions = { onChange: { name: 'updateComponentState', identifiers: {} } } as const;

export const samples: Samples = {
  title: 'Input',
  about: 'Text as it is typed.',
  nodes: [
    node('input', { placeholder: 'Name as on your PAN card', actions }),
    node('input', { value: 'HDFC0001234', accessibilityLabel: 'IFSC', actions }),
    node('input', {
      type: 'number',
      isStyled: false,
      isBorder: true,
      prefix: '₹',
      value: '5000',
      suffix: 'a month',
      fontSize: 'lg',
      accessibilityLabel: 'Amount',
      actions,
    }),
    node('input', { placeholder: 'What went wrong?', multiline: true, numberOfLines: 3, actions }),
    node('input', { value: 'Cannot be changed', isDisabled: true, accessibilityLabel: 'Name' }),
  ],
};
