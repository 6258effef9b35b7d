import { node } from '@/core/nodes';
import { over, row, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Icon that switches',
  about: 'What it switches is an entry of the component state. Without one it is on.',
  nodes: [
    row(
      over(
        'On',
        node('toggleIcon', {
          stateKey: 'gallery_shown',
          trueIcon: 'unhide_eye',
          falseIcon: 'hide_eye',
        }),
      ),
      over(
        'Off',
        node('toggleIcon', {
          stateKey: 'gallery_hidden',
          trueIcon: 'unhide_eye',
          falseIcon: 'hide_eye',
        }),
      ),
    ),
  ],
  state: { gallery_hidden: false },
};
