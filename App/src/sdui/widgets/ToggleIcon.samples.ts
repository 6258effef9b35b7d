import { node } from '@/core/nodes';
import { over, row, type Samples } from '@/design-system/frame/samples';

const eye = (stateKey: string) =>
  node('toggleIcon', { stateKey, trueIcon: 'unhide_eye', falseIcon: 'hide_eye', sameForLight: false });

export const samples: Samples = {
  title: 'Icon that switches',
  about: 'What it switches is an entry of the component state. Without one it is on.',
  nodes: [row(over('On', eye('gallery_shown')), over('Off', eye('gallery_hidden')))],
  state: { gallery_hidden: false },
};
