import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Mascot with text',
  about: 'It has something to say.',
  nodes: [node('mascotWithText', { label: 'Your contacts stay on your phone.', mascotColor: 'blue' })],
};
