export { AssetStatistics as assetStatistics } from './AssetStatistics';
export { MarketDepth as marketDepth } from './MarketDepth';
