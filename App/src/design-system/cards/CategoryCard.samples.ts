/*
 * Offers one category card with a title and a press action.
 */
import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Category',
  about: 'Leads into one of them.',
  nodes: [node('categoryCard', { title: 'Large companies', actions: press })],
};
