import { button, node } from '@/core/nodes';
import { named, press, row, type Samples } from '@/design-system/frame/samples';

const payouts = {
  label: 'Interest payout',
  optionsTitle: 'When do you want your interest?',
  options: [
    { value: 'Monthly', label: 'Monthly' },
    { value: 'Quarterly', label: 'Quarterly' },
    { value: 'At Maturity', label: 'At maturity' },
  ],
  actions: { onSelect: press.onClick },
};
const risks = {
  label: 'Risk',
  optionsTitle: 'Risk',
  options: ['All', 'Low', 'Moderate', 'High'].map((label) => ({ value: label, label })),
};

export const samples: Samples = {
  title: 'Dropdown',
  about: 'Opens a sheet of options.',
  nodes: [
    named(
      'A field: empty, filled, disabled',
      node('dropdown', payouts),
      node('dropdown', { ...payouts, selected: 'Quarterly' }),
      node('dropdown', { ...payouts, isDisabled: true }),
    ),
    named(
      'Several choices',
      node(
        'dropdown',
        {
          ...risks,
          isMultiSelect: true,
          resetOption: 'All',
          selected: ['Low', 'Moderate'],
          overRideChildrenOnclick: true,
        },
        button('Apply', press.onClick),
      ),
    ),
    named(
      'A pill: without a choice, with one, disabled',
      row(
        node('dropdown', { ...risks, isPill: true }),
        node('dropdown', { ...risks, isPill: true, selected: 'Low' }),
        node('dropdown', { ...risks, isPill: true, isDisabled: true }),
      ),
    ),
  ],
};
