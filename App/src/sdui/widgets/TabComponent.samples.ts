/*
 * Shows tabs whose pages are given as nodes. The third route has only a key, with neither a title
 * nor a page, to show how such a tab comes out.
 */
import { box, node, text } from '@/core/nodes';
import { type Samples, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Tabs with pages of their own',
  about: 'The pages come with the layout.',
  nodes: [
    node('tabComponent', {
      routes: [{ key: 'coins', title: 'Coins' }, { key: 'funds', title: 'Funds' }, { key: 'untitled' }],
      renderSceneData: [
        [box({ gap: 8, mt: 'sm' }, tile('Bitcoin'), tile('Ethereum'))],
        [text('Funds come here.', { mt: 'sm' })],
      ],
      isCustomIndicator: true,
      indicatorColor: 'blue01',
    }),
  ],
};
