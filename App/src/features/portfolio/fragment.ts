import { fragment } from '@/core/layout';
import { openItemSheet } from '@/features/shared/itemSheet';
import { useBoostFuturesPricesSubscription, useCoinPricesSubscription } from './livePrices';
import { netWorthType } from './netWorthView';
import { PortfolioCardLite } from './PortfolioCardLite';
import { openLockedDataInfo, openStakingAgreement } from './stakingSheets';
import { TabViewHeaderCustomStyled } from './TabViewHeaderCustomStyled';
import { useCryptoNetWorthRealtime, useUserInvestmentInfo, useWalletBalanceRealtime } from './worth';

export const portfolio = fragment({
  components: {
    PortfolioCardLite: () => PortfolioCardLite,
    tabViewHeaderCustomStyled: () => TabViewHeaderCustomStyled,
  },
  actions: {
    netWorthType: { run: netWorthType, logs: false },
    openLockedDataInfo: { run: openLockedDataInfo, logs: false },
    openStakingAgreement: { run: openStakingAgreement, logs: false },
  },
  hooks: {
    combinedNetWorth_main: useUserInvestmentInfo,
    netWorth_main: useCryptoNetWorthRealtime,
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
  },
});
