import type { Page } from '@/core/layout';
import type { Caller } from '../area';

const PRICES = ['btc', 'eth', 'sol'];

export const home = (_: unknown, { account }: Caller): readonly Page[] => [
  { type: 'text', attributes: { text: account?.firstName ? `Hello, ${account.firstName}` : 'Hello' } },
  ...PRICES.map(
    (symbol): Page => ({
      type: 'realtimeText',
      uid: symbol,
      attributes: { stateKey: `localState.componentState.allCoins.${symbol}.buy_rate`, prefix: '₹' },
    }),
  ),
];
