export {
  IEAssetHeaderChip as ieAssetHeaderChip,
  IEAssetHeaderPrice as ieassetHeaderPrice,
} from './assetHeader';
export {
  IELimitTradeButton as ieLimitTradeButton,
  IESLTradeButton as ieSLTradeButton,
  IETradeButton as ieTradeButton,
} from './orderButtons';
export { RefreshIcon as refreshIcon } from './RefreshIcon';
