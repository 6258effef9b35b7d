export { FundHeader as assetGraphMutualFundsHeader } from './FundHeader';
export { FundReturnsCalculator as mutualFundReturnsCalculator } from './FundReturnsCalculator';
