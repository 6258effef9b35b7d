export { AssetSearch as search } from './AssetSearch';
export { DiscoverAssetCard as discoverAssetCard } from './DiscoverAssetCard';
export { RecentSearch as recentSearch } from './RecentSearch';
export { TrendingAssets as trendingAssets } from './TrendingAssets';
