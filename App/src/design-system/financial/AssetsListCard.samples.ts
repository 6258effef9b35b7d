import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';
import { btc, eth, icp } from './kit/sampleCoins';

export const samples: Samples = {
  title: 'Market section',
  about: 'A heading, filters and the lines they choose.',
  nodes: [
    node('assetsListCard', {
      title: 'Market',
      subTitle: 'last 24 hours',
      badgeTitle: 'LIVE',
      ctaLabel: 'See all',
      tabHeader: [
        { label: 'Gainers' },
        { label: 'Losers' },
        { label: 'New' },
        { label: 'Most traded' },
        { label: 'Watchlist' },
      ],
      tabBody: [[btc, { ...icp, hasLogoBackground: true }], [eth], [], [btc, eth], [icp]],
      togglePillProps: { labels: ['1D', '1W'], color: 'black02', px: 'xs', py: 'xxs' },
    }),
  ],
};
