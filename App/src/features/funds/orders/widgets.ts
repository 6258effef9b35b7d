export { FundTradeForm as mutualFundTradeForm } from './FundTradeForm';
