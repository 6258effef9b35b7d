import { type Area, signedIn } from '../../server/area';
import { portfolioOf } from '../../world/wallet';
import { comparison } from './comparison';

export const portfolio: Area = {
  operations: {
    fetchPortfolioAPIv2: (_, caller) => portfolioOf(signedIn(caller), caller.origin),
    fetchPortfolioCoinList: () => ({}),
    getPortfolioAnalysisGraphData: comparison,
  },
};
