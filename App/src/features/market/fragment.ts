import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { openItemSheet } from '@/features/shared/sheets/itemSheet';
import { askToDelete } from './alerts/deletion';
import { useAssetPagePortfolioInfo } from './asset/holding';
import { PageCallBackActions } from './asset/PageCallBackActions';
import { useHighLowStatistics } from './highLow';
import { AssetCardLite } from './lists/AssetCardLite';
import { AssetCardLiteWrapper } from './lists/AssetCardLiteWrapper';
import { AssetListCardWrapper } from './lists/AssetListCardWrapper';
import { useAssetRealtime, useTopAssetsRealtime } from './lists/listHooks';
import { routes } from './routes';
import { WatchlistStar } from './watchlist/WatchlistStar';
import { useUpdateWatchlist, useWatchlistRealtime } from './watchlist/watchlistHooks';
import { handleWatchListClick } from './watchlist/watchlistPicker';

export const market = fragment({
  routes,
  components: {
    AssetCardLiteMF: () => AssetCardLite,
    assetCardLite: () => AssetCardLiteWrapper,
    assetsListCard: () => AssetListCardWrapper,
    pageCallBackActions: () => PageCallBackActions,
    watchlistStar: () => WatchlistStar,
    ...later(() => import('./alerts/widgets'), ['createPriceAlertsForm']),
    ...later(() => import('./asset/widgets'), ['assetStatistics', 'marketDepth']),
    ...later(() => import('./calculators/widgets'), ['boostSlider', 'cryptoReturnsCalculator']),
    ...later(
      () => import('./lists/widgets'),
      [
        'dropDownFilter',
        'dropDownFilterV2',
        'exchangePillTabLayout',
        'explore',
        'headerFilter',
        'loadedPillTabBody',
        'tabLayout',
      ],
    ),
    ...later(
      () => import('./search/widgets'),
      ['discoverAssetCard', 'recentSearch', 'search', 'trendingAssets'],
    ),
  },
  actions: {
    handleWatchListClick: { run: handleWatchListClick, logs: false },
  },
  hooks: {
    listContainer_popular: useAssetRealtime,
    listContainer_topAssets: useTopAssetsRealtime,
    listContainer_watchlist: useWatchlistRealtime,
    portfolioInfoCard_main: useAssetPagePortfolioInfo,
    todayHighStat: useHighLowStatistics,
    todayLowStat: useHighLowStatistics,
    useUpdateWatchlist,
  },
  changes: {
    deletePriceAlert: askToDelete,
    ltpInfoBottomSheet: openItemSheet,
  },
});
