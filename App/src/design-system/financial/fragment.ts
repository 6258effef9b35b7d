/*
 * Ties the names that nodes ask for to the components that draw them. One group is imported here
 * and is loaded along with this module. The other is a list of names handed to `later` with a
 * single dynamic import of `./widgets`. Both end up in one object, so a node is written the same
 * way for either group.
 */
import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { AssetAllocationCard } from './AssetAllocationCard';
import { AssetCard } from './AssetCard';
import { AssetGridCard } from './AssetGridCard';
import { CombinedNetWorth } from './CombinedNetWorth';
import { NetWorth } from './NetWorth';
import { UserInvestmentInfo } from './UserInvestmentInfo';
import { WalletBalanceCard } from './WalletBalanceCard';

/**
 * The late names are spread last, so a name that stood in both groups would take its late entry.
 */
export const financial = fragment({
  components: {
    // A function rather than the component itself, so the import is read when the entry is called.
    assetAllocationCard: () => AssetAllocationCard,
    assetCard: () => AssetCard,
    assetGridCard: () => AssetGridCard,
    combinedNetWorth: () => CombinedNetWorth,
    netWorth: () => NetWorth,
    // A second name for the component behind `assetCard`; a change to `AssetCard` shows under
    // both.
    rnAssetCard: () => AssetCard,
    rnWalletBalanceCard: () => WalletBalanceCard,
    // The small letter after "rn" is part of this key and of `rnnetWorth`, unlike in
    // `rnAssetCard`; object keys are matched letter by letter.
    rncombinedNetWorth: () => CombinedNetWorth,
    rnnetWorth: () => NetWorth,
    userInvestmentInfo: () => UserInvestmentInfo,
    walletBalanceCard: () => WalletBalanceCard,
    ...later(
      () => import('./widgets'),
      [
        'amountPayable',
        'assetChip',
        'assetExpCard',
        'assetGraphHeader',
        'assetNetWorthCard',
        'assetPerfCard',
        'assetReturnsCard',
        'assetTicker',
        'assetTile',
        'barChartDetails',
        'buySellText',
        'currentBalanceCard',
        'fundDescriptionCard',
        'genericAssetCard',
        'ieAssetPerfCard',
        'ieOrderHistoryCard',
        'messageBox',
        'mnfCard',
        'portfolioAssetCard',
        'portfolioInfoCard',
        'realtimeMarketDepth',
        'rnAssetTile',
        'stackedIcons',
        'staticRange',
        'tabSubHeader',
        'transactionHistoryCard',
        'walletBalanceFooter',
        'watchListChip',
      ],
    ),
  },
});
