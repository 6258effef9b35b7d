import { fragment } from '@/core/layout';
import { HomeHeader } from './header/HomeHeader';
import { RedirectArrow } from './header/RedirectArrow';
import { AssetCardLite } from './rows/AssetCardLite';
import { AssetListCardWrapper } from './rows/AssetListCardWrapper';
import { useHighLowStatistics } from './rows/highLow';
import { useAssetRealtime, useTopAssetsRealtime } from './rows/lists';
import { PortfolioCardLite } from './rows/PortfolioCardLite';
import { useUsStocksRealtime } from './rows/usStocks';
import { useUpdateWatchlist, useWatchlistRealtime } from './watchlist/hooks';
import { WatchlistStar } from './watchlist/WatchlistStar';

export const home = fragment({
  components: {
    AssetCardLiteMF: () => AssetCardLite,
    PortfolioCardLite: () => PortfolioCardLite,
    assetsListCard: () => AssetListCardWrapper,
    homeHeader: () => HomeHeader,
    paRedirectLottie: () => RedirectArrow,
    watchlistStar: () => WatchlistStar,
  },
  hooks: {
    listContainer_popular: useAssetRealtime,
    listContainer_topAssets: useTopAssetsRealtime,
    listContainer_us_stock_popular: useUsStocksRealtime,
    listContainer_us_stock_top_gainers: useUsStocksRealtime,
    listContainer_watchlist: useWatchlistRealtime,
    todayHighStat: useHighLowStatistics,
    todayLowStat: useHighLowStatistics,
    useUpdateWatchlist,
  },
});
