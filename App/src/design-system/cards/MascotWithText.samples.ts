import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Mascot with text',
  about: 'A mascot with a short text beside it.',
  nodes: [node('mascotWithText', { label: 'Your contacts stay on your phone.', mascotColor: 'blue' })],
};
