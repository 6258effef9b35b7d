/*
 * Shows one zoomable picture, 180 high, built as a layout node for the samples.
 */
import { node } from '@/core/nodes';
import { picture, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Zoom image',
  about: 'A double tap or two fingers bring it closer.',
  nodes: [node('zoomImage', { imageUrl: picture('news_1'), height: 180 })],
};
