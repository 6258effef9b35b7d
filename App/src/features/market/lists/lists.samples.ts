/*
 * Declares the samples for the market lists, each a node with the props that its widget requires.
 * The first two share one query for categories, while the third is handed a category directly.
 */
import { node } from '@/core/nodes';
import { named, type Samples, screen } from '@/design-system/frame/samples';

const market = { query: 'getMarketCategories', params: { context: { tenant: 'CRYPTO' } } };
/**
 * This node needs `isFocused` as well, because a category loads nothing until its page is open.
 */
const memes = {
  key: 'memes',
  attributes: { title: 'Memes', categoryKey: 'memes', keyExtractor: 'coinSymbol' },
  dataFetchDetails: { query: 'getMarketRows', params: { category: 'memes' } },
};

export const samples: Samples = {
  title: 'Lists of the market',
  about: 'Each category asks for its rows when it is opened, and for more of them near the end.',
  nodes: [
    named('With tabs of its own', screen(560, node('tabLayout', { queryParams: market }))),
    named(
      'In a screen of tabs, which has the names of the categories',
      node('exchangePillTabLayout', { queryParams: market, isFocused: true }),
    ),
    named('One category', node('loadedPillTabBody', { item: memes, isFocused: true })),
    named('What there is to discover', node('explore', { route: { params: { asset: 'CRYPTO' } } })),
  ],
};
