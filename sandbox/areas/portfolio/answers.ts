import { type Area, signedIn } from '../../server/area';
import { changes } from '../../world/feed';
import {
  depositPortfolio,
  fundPortfolio,
  liveShares,
  sharePortfolio,
  usPortfolio,
} from '../../world/portfolios';
import { portfolioOf } from '../../world/wallet';
import { analysis, chartOfPortfolio, ownCoins, ownSymbols, pie } from './analysis';
import { comparison } from './comparison';
import { allHoldings } from './holdings';
import { coinList, portfolioPage } from './tab';

export const portfolio: Area = {
  operations: {
    fetchFDPortfolio: (_, caller) => depositPortfolio(signedIn(caller), caller.origin),
    fetchIEPortfolio: (_, caller) => sharePortfolio(signedIn(caller)),
    fetchMutualFundPortfolioAPI: (_, caller) => fundPortfolio(signedIn(caller)),
    fetchPortfolioAPIv2: (_, caller) => portfolioOf(signedIn(caller), caller.origin),
    fetchPortfolioAnalysis: analysis,
    fetchPortfolioCoinList: coinList,
    fetchPortfolioGraph: chartOfPortfolio,
    fetchUSStocksPortfolioAPI: (_, caller) => usPortfolio(signedIn(caller)),
    getPortfolioAnalysisGraphData: comparison,
    getPortfolioAnalysisPieDataV2: pie,
    getPortfolioMarketCapCard: ownCoins,
    getPortfolioMarketCapGrowth: ownSymbols,
  },
  feeds: {
    fetchIEHoldings: (_, { account }, ended) => changes(() => (account ? liveShares(account) : {}), ended),
  },
  pages: { ALL_HOLDINGS: allHoldings, PORTFOLIO_SCREEN: portfolioPage },
};
