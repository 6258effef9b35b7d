import { fragment } from '@/core/layout';
import { useCryptoNetWorthRealtime, useUserInvestmentInfo, useWalletBalanceRealtime } from './worth';

export const portfolio = fragment({
  hooks: {
    combinedNetWorth_main: useUserInvestmentInfo,
    netWorth_main: useCryptoNetWorthRealtime,
    walletBalanceFooter_main: useWalletBalanceRealtime,
  },
});
