import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Dots of a PIN',
  about: 'The typed ones are filled.',
  nodes: [0, 2, 4].map((typed) =>
    named(`${typed} typed`, node('pinInput', { numberOfPins: 4, numberOfActivePins: typed })),
  ),
};
