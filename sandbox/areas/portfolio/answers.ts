import { type Area, type Caller, signedIn } from '../../server/area';
import { changes } from '../../world/feed';
import { fundNamed } from '../../world/fundOrders';
import { depositPortfolio, fundPortfolio, usPortfolio } from '../../world/portfolios';
import { sharePortfolio, sharesNow } from '../../world/sharePortfolio';
import { portfolioOf } from '../../world/wallet';
import { fundLogo } from '../funds/fundRows';
import { companyLogo } from '../stocks/logo';
import { analysis, chartOfPortfolio, ownCoins, ownSymbols, pie } from './analysis';
import { heldNow } from './classes';
import { comparison } from './comparison';
import { allHoldings } from './holdings';
import { coinList, portfolioPage } from './tab';

function funds(_: unknown, caller: Caller) {
  const { portfolio_balance: held, ...sums } = fundPortfolio(signedIn(caller));
  const logo = (symbol: string) => fundLogo(fundNamed(symbol), caller.origin);
  return { ...sums, portfolio_balance: held.map((each) => ({ ...each, logo: logo(each.symbol) })) };
}

/** Adds the logo of each company to a portfolio. */
const pictured = <H extends { symbol: string }, P extends { portfolio_balance: readonly H[] }>(
  held: P,
  { origin }: Caller,
) => ({
  ...held,
  portfolio_balance: held.portfolio_balance.map((each) => ({
    ...each,
    // a contract has no logo
    logo: 'portfolio_type' in each ? undefined : companyLogo(each.symbol, origin),
  })),
});

export const portfolio: Area = {
  operations: {
    fetchFDPortfolio: (_, caller) => depositPortfolio(signedIn(caller), caller.origin),
    fetchIEPortfolioAPIv2: (_, caller) => pictured(sharePortfolio(signedIn(caller)), caller),
    fetchMutualFundPortfolioAPI: funds,
    fetchPortfolioAPIv2: (_, caller) => portfolioOf(signedIn(caller), caller.origin),
    fetchPortfolioAnalysis: analysis,
    fetchPortfolioCoinList: coinList,
    fetchPortfolioGraph: chartOfPortfolio,
    fetchUSStocksPortfolioAPI: (_, caller) => pictured(usPortfolio(signedIn(caller)), caller),
    getPortfolioAnalysisGraphData: comparison,
    getPortfolioAnalysisPieDataV2: pie,
    getPortfolioMarketCapCard: ownCoins,
    getPortfolioMarketCapGrowth: ownSymbols,
  },
  feeds: {
    fetchHeldClasses: (_, { account }, ended) => changes(() => (account ? heldNow(account) : {}), ended),
    fetchIEHoldings: (_, { account }, ended) => changes(() => (account ? sharesNow(account) : {}), ended),
  },
  pages: { ALL_HOLDINGS: allHoldings, PORTFOLIO_SCREEN: portfolioPage },
};
