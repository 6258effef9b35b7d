import { node } from '@/core/nodes';
import { coinLogo, type Samples } from '@/design-system/frame/samples';

const holdings = [
  { coinSymbol: 'btc', coinName: 'Bitcoin', coinIcon: coinLogo('bitcoin'), percentChange: 1.25 },
  { coinSymbol: 'eth', coinName: 'Ethereum', coinIcon: coinLogo('ethereum'), percentChange: -0.8 },
  { coinSymbol: 'kelp', coinName: 'Kelp DAO' },
];

export const samples: Samples = {
  title: 'Holding',
  about: 'A line of a short list: what it is, and its change.',
  nodes: holdings.map((coin, currentIndex) =>
    node('PortfolioCardLite', {
      item: { attributes: { ...coin, currentIndex, totalData: holdings.length } },
    }),
  ),
};
