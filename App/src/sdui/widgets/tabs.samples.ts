import { box, node, text } from '@/core/nodes';
import { named, type Samples, tile } from '@/design-system/frame/samples';

const coins = ['Bitcoin', 'Ethereum', 'Polkadot', 'Cosmos'].map(tile);

export const samples: Samples = {
  title: 'Tabs of nodes',
  about: 'Each family keeps in its own way which tab is open.',
  nodes: [
    named(
      'Pages that only a tab opens',
      node('tabViewHeader', {
        tabs: [
          { type: 'SPOT', label: 'Spot', bodyItems: coins },
          { type: 'BOOST', label: 'Bought with borrowed money', bodyItems: coins.slice(0, 1) },
          { type: 'EARN', label: 'Earn', bodyItems: [text('Nothing is locked in')] },
        ],
      }),
    ),
    named(
      'Pages to swipe through',
      node('tabDynamicComponent', {
        routes: [{ key: 'open', title: 'Open' }, { key: 'history', title: 'History' }, { key: 'untitled' }],
        renderSceneData: [
          [box({ gap: 8 }, ...coins.slice(0, 2))],
          [box({ gap: 8 }, ...coins)],
          [text('No orders')],
        ],
      }),
    ),
    named(
      'Pills, and what they choose',
      node('dynamicTabHeader', {
        tabs: [
          { type: 'COINS', label: 'Coins' },
          { type: 'FUNDS', label: 'Funds' },
        ],
        defaultTabType: 'COINS',
      }),
      node('dynamicTabBody', {
        bodyItems: { COINS: [box({ gap: 8 }, ...coins)], FUNDS: [text('Funds come here')] },
        defaultTabType: 'COINS',
      }),
    ),
  ],
};
