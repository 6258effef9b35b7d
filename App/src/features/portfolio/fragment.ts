import { fragment } from '@/core/layout';
import { netWorthType } from './netWorthView';
import { PortfolioCardLite } from './PortfolioCardLite';
import { useCryptoNetWorthRealtime, useUserInvestmentInfo, useWalletBalanceRealtime } from './worth';

export const portfolio = fragment({
  components: {
    PortfolioCardLite: () => PortfolioCardLite,
  },
  actions: {
    netWorthType,
  },
  hooks: {
    combinedNetWorth_main: useUserInvestmentInfo,
    netWorth_main: useCryptoNetWorthRealtime,
    walletBalanceFooter_main: useWalletBalanceRealtime,
  },
});
