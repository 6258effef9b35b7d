import { node } from '@/core/nodes';
import { picture, press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Picture banner',
  about: 'As high as its own shape asks.',
  nodes: [node('imageBanner', { src: picture('banner_1'), alt: 'Offer', radius: 12, actions: press })],
};
