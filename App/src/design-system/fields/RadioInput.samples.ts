import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Radio input',
  about: 'One of several options.',
  nodes: [
    node('radioInput', { label: 'Savings account', value: 'SAVINGS', isSelected: true, actions: press }),
    node('radioInput', { label: 'Current account', value: 'CURRENT', actions: press }),
    node('radioInput', { label: 'Overdraft account', value: 'OVERDRAFT', isDisabled: true, actions: press }),
  ],
};
