import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { openItemSheet } from '@/features/shared/itemSheet';
import { askToDelete } from './alerts/deletion';
import { useAssetPagePortfolioInfo } from './asset/holding';
import { PageCallBackActions } from './asset/PageCallBackActions';
import { useHighLowStatistics } from './highLow';
import { routes } from './routes';

export const market = fragment({
  routes,
  components: {
    pageCallBackActions: () => PageCallBackActions,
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
        'filterDynamic',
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
  hooks: {
    portfolioInfoCard_main: useAssetPagePortfolioInfo,
    todayHighStat: useHighLowStatistics,
    todayLowStat: useHighLowStatistics,
  },
  changes: {
    deletePriceAlert: askToDelete,
    ltpInfoBottomSheet: openItemSheet,
  },
});
