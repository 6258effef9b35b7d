import { node } from '@/core/nodes';
import { coinLogo, fromCode, named, press, row, type Samples } from '@/design-system/frame/samples';
import { IndexOptionCard } from './IndexOptionCard';
import { btc } from './kit/sampleCoins';
import { SectorListCard } from './SectorListCard';

const nifty = { name: 'NIFTY 50', price: '24,141.95', change: '1,284.65', percentage: 5.62 };
const bank = {
  name: 'NIFTY BANK AND FINANCIAL SERVICES',
  price: '51,777.2',
  change: '-120',
  percentage: -0.23,
};
const flat = { name: 'SENSEX', price: '79,486.32', change: 0, percentage: 0 };

export const samples: Samples = {
  title: 'Prices in short',
  about: 'Indices, sectors and assets that stand beside others.',
  group: 'market',
  state: { sample_index: { price: '24,250.10', change: 192.8, percent: 0.8 } },
  nodes: [
    row(
      node('assetNetWorthCard', { ...nifty, width: 163, actions: press }),
      node('assetNetWorthCard', { ...bank, width: 163 }),
      node('assetNetWorthCard', { ...flat, currency: '₹' }),
    ),
    named(
      'Of options',
      row(
        fromCode(IndexOptionCard, {
          ...nifty,
          priceStateKey: 'localState.componentState.sample_index.price',
          changeStateKey: 'localState.componentState.sample_index.change',
          percentageStateKey: 'localState.componentState.sample_index.percent',
        }),
        fromCode(IndexOptionCard, bank),
      ),
    ),
    named(
      'Sectors',
      fromCode(SectorListCard, {
        sectorName: 'Banking',
        stocksCountText: '12 stocks',
        percentChange: 0.8,
        onClick: () => {},
      }),
      fromCode(SectorListCard, {
        sectorName: 'Hotels, restaurants and everything else that belongs to tourism',
        stocksCountText: '104 stocks',
        percentChange: -1.2,
      }),
      fromCode(SectorListCard, { isLoading: true }),
    ),
    named('With an alert', node('genericAssetCard', { ...btc, priceAlertLabel: 'Alert at ₹60,00,000' })),
    named(
      'Watched',
      node('watchListChip', { price: '56,12,345.10', currency: '₹', percentageChange: 1.5 }),
      node('watchListChip', { price: '758.30', percentageChange: 0 }),
    ),
    node('assetTicker', { label: 'Bitcoin', price: '56,12,345.10', currency: '₹', percentChange: '-0.125' }),
    node('assetTicker', { label: 'A new coin' }),
    named(
      'Logos on one another',
      node('stackedIcons', {
        iconsData: ['bitcoin', 'ethereum', 'icp'].map((name) => ({ src: coinLogo(name) })),
      }),
    ),
  ],
};
