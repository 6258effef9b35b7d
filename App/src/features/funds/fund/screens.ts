export { AllHoldings } from './AllHoldings';
export { FundPage } from './FundPage';
export { HoldingDetails } from './HoldingDetails';
