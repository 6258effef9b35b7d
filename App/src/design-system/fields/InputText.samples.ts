import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const actions = { onChange: { name: 'updateComponentState', identifiers: {} } } as const;

export const samples: Samples = {
  title: 'Code by SMS',
  about: 'A field for one line of digits.',
  nodes: [node('inputText', { placeholder: '000000', maxLength: 6, actions })],
};
