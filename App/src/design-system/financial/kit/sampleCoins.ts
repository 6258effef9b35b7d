import { coinLogo } from '@/design-system/frame/samples';

/** Three coins for samples: one that rises, one that falls, and one that stands still under a very long name. */
export const btc = {
  coinSymbol: 'btc',
  coinName: 'Bitcoin',
  coinIcon: coinLogo('bitcoin'),
  price: '56,12,345.10',
  percentChange: 1.25,
};
export const eth = {
  coinSymbol: 'eth',
  coinName: 'Ethereum',
  coinIcon: coinLogo('ethereum'),
  price: '2,85,410.00',
  percentChange: -0.8,
};
export const icp = {
  coinSymbol: 'icp',
  coinName: 'Internet Computer Protocol of the DFINITY Foundation',
  coinIcon: coinLogo('icp'),
  price: '758.30',
  percentChange: 0,
};
