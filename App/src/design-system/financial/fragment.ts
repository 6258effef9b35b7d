import { fragment } from '@/core/layout';
import { AssetCard } from './AssetCard';
import { AssetChip } from './AssetChip';
import { AssetGridCard } from './AssetGridCard';
import { Banner } from './Banner';
import { CombinedNetWorth } from './CombinedNetWorth';
import { ImageBanner } from './ImageBanner';
import { NetWorth } from './NetWorth';
import { StoryCarousel } from './StoryCarousel';
import { StoryIcon } from './StoryIcon';
import { UserInvestmentInfo } from './UserInvestmentInfo';
import { WalletBalanceCard } from './WalletBalanceCard';
import { WalletBalanceFooter } from './WalletBalanceFooter';

export const financial = fragment({
  components: {
    assetCard: () => AssetCard,
    assetChip: () => AssetChip,
    assetGridCard: () => AssetGridCard,
    bannerCard: () => Banner,
    combinedNetWorth: () => CombinedNetWorth,
    imageBanner: () => ImageBanner,
    netWorth: () => NetWorth,
    rnAssetCard: () => AssetCard,
    rnBannerCard: () => Banner,
    rnWalletBalanceCard: () => WalletBalanceCard,
    rncombinedNetWorth: () => CombinedNetWorth,
    rnnetWorth: () => NetWorth,
    storyCarousel: () => StoryCarousel,
    storyIcon: () => StoryIcon,
    userInvestmentInfo: () => UserInvestmentInfo,
    walletBalanceCard: () => WalletBalanceCard,
    walletBalanceFooter: () => WalletBalanceFooter,
  },
});
