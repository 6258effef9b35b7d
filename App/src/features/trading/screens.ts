export { LoadingScreen } from './order/LoadingScreen';
export { Trade } from './order/Trade';
export { TradeFeedback } from './order/TradeFeedback';
export { TradeLimit } from './order/TradeLimit';
export { TradePreview } from './order/TradePreview';
