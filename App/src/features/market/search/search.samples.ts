import { node } from '@/core/nodes';
import { coinLogo, named, row, type Samples, screen } from '@/design-system/frame/samples';

const asset = (asset_symbol: string, asset_name: string, logo: string) => ({
  asset_type: 'crypto',
  asset_name,
  asset_symbol,
  icon_url: coinLogo(logo),
});
const listData = [
  asset('btc', 'Bitcoin', 'bitcoin'),
  asset('eth', 'Ethereum', 'ethereum'),
  asset('dot', 'Polkadot', 'dot'),
];

export const samples: Samples = {
  title: 'Search',
  about: 'Finds assets by name or symbol, and shows beforehand what was found before or is in demand.',
  nodes: [
    named(
      'The search itself',
      screen(
        480,
        node('search', {
          propsData: {
            assetTypes: ['crypto'],
            placeholderValue: ['Name or symbol'],
            emptyString: 'No results',
            lessCharStr: 'Two letters are enough',
          },
        }),
      ),
    ),
    node('recentSearch', { title: 'Recent searches', listData }),
    node('trendingAssets', { title: 'Trending', listData }),
    named(
      'A coin and its day',
      row(
        node('discoverAssetCard', {
          displayText: 'BTC',
          assetIcon: coinLogo('bitcoin'),
          percentChange: 1.25,
        }),
        node('discoverAssetCard', { displayText: 'NEW', isBackground: false }),
      ),
    ),
  ],
};
