export { LimitForm as usStockTradeFormLimit } from './LimitForm';
export { TradeForm as usStockTradeForm } from './TradeForm';
