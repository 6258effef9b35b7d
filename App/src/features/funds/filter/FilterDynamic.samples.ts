/*
 * Offers a single sample of the filter button, with nothing set but its title.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Filter of the funds',
  about: 'Opens the page of filters. A dot tells that some are applied.',
  nodes: [node('filterDynamic', { title: 'Filters' })],
};
