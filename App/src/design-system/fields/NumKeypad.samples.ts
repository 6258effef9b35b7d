import { fed, node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const TYPED = 'sample_pin';

export const samples: Samples = {
  title: 'Keypad',
  about: 'The app brings its own keys, so that no keyboard learns the PIN.',
  state: { [TYPED]: '' },
  nodes: [
    fed('customExpression_main', node('pinInput', { numberOfPins: 6, numberOfActivePins: 0 }), {
      isExpression: true,
      allowFalsy: true,
      expressionParams: [TYPED],
      expressions: { numberOfActivePins: `${TYPED}.length` },
    }),
    node('numKeypad', {
      actions: { onChange: { name: 'numPadChange', params: { stateIdentifier: TYPED } } },
    }),
  ],
};
