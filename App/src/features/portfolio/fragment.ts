import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { openItemSheet } from '@/features/shared/sheets/itemSheet';
import { useMarketCapGrowthData, usePortfolioListRealtime } from './analysis/marketCap';
import { usePortfolioAssetCardListFilter, usePortfolioExploreCards } from './analysis/pills';
import { useBoostFuturesPricesSubscription, useCoinPricesSubscription, useNewHoldings } from './livePrices';
import { netWorthType } from './netWorthView';
import { routes } from './routes';
import { openLockedDataInfo, openStakingAgreement } from './stakingSheets';
import { useProfitStatement, useTaxCertificate } from './statements/periodButtons';
import { useCryptoAssetGridCardRealtime } from './summary/allocation';
import { usePortfolioDetailsBottomSheet, usePortfolioWithRealtimeRates } from './summary/cards';
import { usePortfolioAssetCardListRealtime } from './summary/holdingList';
import { usePortfolioTabSubHeaderRealtime } from './summary/subHeader';
import { useCryptoNetWorthRealtime, useUserInvestmentInfo, useWalletBalanceRealtime } from './summary/worth';

export const portfolio = fragment({
  routes,
  components: {
    ...later(
      () => import('./orders/widgets'),
      [
        'closedOrder',
        'ieOrderCard',
        'ieOrderHistory',
        'openOrder',
        'orders',
        'paginationListContainer',
        'usStockClosedOrder',
        'usStockOpenOrder',
      ],
    ),
    ...later(() => import('./statements/widgets'), ['reportForm', 'reportTab', 'tdsCertificateForm']),
    ...later(
      () => import('./widgets'),
      [
        'PortfolioCardLite',
        'fdInvestmentCard',
        'iePortfolioAssetCardLite',
        'newPortfolio',
        'portfolioAssetCardLite',
        'portfolioAssetCardLiteV2',
        'portfolioAssetCardPositions',
        'portfolioHackingComp',
        'portfolioSummaryCard',
        'simplePieChart',
        'tabViewHeaderCustomStyled',
      ],
    ),
  },
  actions: {
    netWorthType: { run: netWorthType, logs: false },
    openLockedDataInfo: { run: openLockedDataInfo, logs: false },
    openStakingAgreement: { run: openStakingAgreement, logs: false },
  },
  hooks: {
    assetAllocationCard_main: useCryptoAssetGridCardRealtime,
    combinedNetWorth_main: useUserInvestmentInfo,
    explore_portfolio_pill_funds: usePortfolioExploreCards,
    listContainer_portfolioAsset_assetCard_main: usePortfolioListRealtime,
    listContainer_portfolio_assetCard_main: usePortfolioAssetCardListRealtime,
    listContainer_portfolio_filter_main: usePortfolioAssetCardListFilter,
    netWorth_main: useCryptoNetWorthRealtime,
    plStatementButton_main: useProfitStatement,
    portfolioOrderDetailsBottomSheet: usePortfolioDetailsBottomSheet,
    portfolio_realtime_main: usePortfolioWithRealtimeRates,
    tabSubHeader_portfolio_main: usePortfolioTabSubHeaderRealtime,
    tdsDownloadButton_main: useTaxCertificate,
    updateMarketCapGrowthData_pa: useMarketCapGrowthData,
    walletBalanceFooter_main: useWalletBalanceRealtime,
  },
  changes: {
    portfolioAnalysisHelp: openItemSheet,
  },
  ownParts: {
    portfolioAssetCards_card_main: true,
  },
  live: {
    useBoostFuturesPricesSubscription,
    useCoinPricesSubscription,
    useNewHoldings,
  },
});
