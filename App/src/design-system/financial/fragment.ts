import { fragment } from '@/core/layout';
import { AmountPayable } from './AmountPayable';
import { AssetCard } from './AssetCard';
import { AssetChip } from './AssetChip';
import { AssetGridCard } from './AssetGridCard';
import { BuySellText } from './BuySellText';
import { CombinedNetWorth } from './CombinedNetWorth';
import { NetWorth } from './NetWorth';
import { UserInvestmentInfo } from './UserInvestmentInfo';
import { WalletBalanceCard } from './WalletBalanceCard';
import { WalletBalanceFooter } from './WalletBalanceFooter';

export const financial = fragment({
  components: {
    amountPayable: () => AmountPayable,
    assetCard: () => AssetCard,
    assetChip: () => AssetChip,
    assetGridCard: () => AssetGridCard,
    buySellText: () => BuySellText,
    combinedNetWorth: () => CombinedNetWorth,
    netWorth: () => NetWorth,
    rnAssetCard: () => AssetCard,
    rnWalletBalanceCard: () => WalletBalanceCard,
    rncombinedNetWorth: () => CombinedNetWorth,
    rnnetWorth: () => NetWorth,
    userInvestmentInfo: () => UserInvestmentInfo,
    walletBalanceCard: () => WalletBalanceCard,
    walletBalanceFooter: () => WalletBalanceFooter,
  },
});
