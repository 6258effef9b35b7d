export { LimitForm as tradeFormLimit } from './LimitForm';
export { TradeForm as tradeForm } from './TradeForm';
