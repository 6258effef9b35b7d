import type { ActionRequest } from '@/core/layout';
import { node } from '@/core/nodes';
import { iconFile, press, type Samples } from '@/design-system/frame/samples';

const onChange: ActionRequest = { name: 'updateComponentState', identifiers: {} };
const choose = (chosen: string): ActionRequest => ({
  name: 'updateComponentState',
  identifiers: { gallery_half: chosen === 'gallery_half', gallery_all: chosen === 'gallery_all' },
});

export const samples: Samples = {
  title: 'Field with controls',
  about: 'Pills that fill it in, and a value that is changed in steps.',
  state: { gallery_half: true, gallery_all: false, gallery_limit: '5%' },
  nodes: [
    {
      type: 'inputBoxWithControls',
      attributes: {
        title: 'Quantity',
        value: '12500',
        useLocalisedInput: true,
        pills: [
          { label: '50%', stateKey: 'gallery_half', onClickKey: 'takeHalf' },
          { label: 'All', stateKey: 'gallery_all', onClickKey: 'takeAll' },
        ],
        // each pill has an action under a name of its own
        actions: { onChange, takeHalf: choose('gallery_half'), takeAll: choose('gallery_all') },
      },
    },
    node('inputBoxWithControls', {
      title: 'Stop loss',
      value: '1,480.50',
      incrementDecrementProps: {
        percentageValueStateKey: 'gallery_limit',
        decrementIcon: iconFile('minus_white'),
        incrementIcon: iconFile('plus_white'),
      },
      actions: { onChange, onDecrementClick: press.onClick, onIncrementClick: press.onClick },
    }),
  ],
};
