/*
 * Shows the chip with a plain loss, with a border and a realtime change, and stretched without a
 * change. The last one needs an explicit false, because a missing `isPercentageVisible` shows the
 * change.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';
import { btc, eth } from './kit/sampleCoins';

export const samples: Samples = {
  title: 'Asset chip',
  about: 'An asset in a few characters.',
  nodes: [
    node('assetChip', { assetIcon: btc.coinIcon, displayText: 'BTC', percentChange: -0.85 }),
    node('assetChip', {
      assetIcon: eth.coinIcon,
      displayText: 'ETH',
      percentChange: 2.4,
      isRealtimeText: true,
      isBorder: true,
    }),
    node('assetChip', {
      assetIcon: btc.coinIcon,
      displayText: 'Bitcoin',
      isPercentageVisible: false,
      isFluid: true,
    }),
  ],
};
