/*
 * Sample data for the `buySellText` node, with one whole price and one fractional price.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Buying and selling price',
  about: 'What an asset costs and what it brings.',
  nodes: [node('buySellText', { buy: 2482, sell: 2481.5 })],
};
