/*
 * Shows a web page, loaded from a sample picture's address, in a frame 160 high.
 */
import { node } from '@/core/nodes';
import { picture, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Web page',
  about: 'A page within the page.',
  nodes: [node('webViewComponent', { webURL: picture('news_1'), wrapper: { style: { height: 160 } } })],
};
