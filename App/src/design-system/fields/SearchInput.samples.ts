import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const actions = { onChange: { name: 'updateComponentState', identifiers: {} } } as const;

export const samples: Samples = {
  title: 'Search',
  about: 'Its cross comes with the first letter, and empties the field.',
  nodes: [
    node('searchInput', { placeholder: 'Search coins, funds and stocks', actions }),
    node('searchInput', { value: 'Bitcoin', showIcon: true, accessibilityLabel: 'Search coins', actions }),
  ],
};
