import { node } from '@/core/nodes';
import { type Samples, tile } from '@/design-system/frame/samples';

const SPOT = 'state_is_spot_portfolio_selected';
const BOOSTED = 'state_is_boosted_portfolio_selected';

/** A label that shows whether its tab is open. */
const tabLabel = (label: string, state: string) =>
  node('pills', { label, size: 'sm', variantStateKey: `localState.componentState.${state}` });

export const samples: Samples = {
  title: 'Spot and boosted coins',
  about: 'Tabs whose labels are widgets themselves.',
  state: { [SPOT]: 'primary', [BOOSTED]: 'secondary' },
  nodes: [
    node('tabViewHeaderCustomStyled', {
      tabs: [
        { key: 'Spot', label: 'Spot', type: 'SPOT', bodyItems: ['Bitcoin', 'Ethereum'].map(tile) },
        { key: 'Boosted', label: 'Boosted', type: 'BOOST', bodyItems: [tile('Solana')] },
      ],
      headerTabStyle: { Spot: tabLabel('Spot', SPOT), Boosted: tabLabel('Boosted', BOOSTED) },
    }),
  ],
};
