import { node } from '@/core/nodes';
import { coinLogo, type Samples } from '@/design-system/frame/samples';

const bitcoin = {
  coinSymbol: 'btc',
  coinName: 'Bitcoin',
  coinIcon: coinLogo('bitcoin'),
  price: '56,12,345.10',
  percentChange: 1.25,
};

export const samples: Samples = {
  title: 'Live row of an asset',
  about: 'As most lists of the app have it.',
  state: { sample_isLoading: true },
  nodes: [
    node('assetCardLite', bitcoin),
    node('assetCardLite', {
      ...bitcoin,
      hasLogoBackground: true,
      currencyTag: 'NEW',
      badgeTextColor: 'white_white',
    }),
    node('assetCardLite', {
      ...bitcoin,
      coinName: 'A coin whose name gets little room',
      coinSymbolWidth: 100,
      logoStyle: { borderRadius: 8 },
    }),
    node('assetCardLite', { ...bitcoin, isWatchList: true }),
    node('AssetCardLiteMF', { item: { attributes: bitcoin }, currency: '$' }),
    node('assetCardLite', { coinSymbol: 'kelp', coinName: 'Kelp DAO' }),
    node('assetCardLite', { isLoadingKey: 'localState.componentState.sample_isLoading' }),
  ],
};
