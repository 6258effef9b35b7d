import { pictureAt } from '../../parts';
import { type Area, type Caller, signedIn } from '../../server/area';
import { boostedOf } from '../../world/boosted';
import { changes } from '../../world/feed';
import { portfolioOf } from '../../world/wallet';
import { homeHeader, homePage, popularCoins } from './pages';
import { startPlan } from './plan';
import { homeStory, STORIES } from './story';
import { dayGain } from './worth';

/** The switches that decide which asset classes the user sees. */
const assetClasses = ({ account }: Caller) => {
  const hasAll = account?.hasFunds ?? false;
  return {
    isCryptoEnabled: true,
    isMutualFundsEnabled: hasAll,
    isIndianEquitiesEnabled: hasAll,
    isUSStockEnabled: hasAll,
    isFixedDepositEnabled: hasAll,
  };
};

/** The first page after the sign-in, and what is loaded for it beforehand. */
export const home: Area = {
  operations: {
    getAssetClassStatusDataV2: (_, caller) => assetClasses(caller),
    getHomeInitialLoadData: (_, caller) => ({
      portfolioData: portfolioOf(signedIn(caller), caller.origin),
      componentStateData: {
        isMutualFundsEnabled: assetClasses(caller).isMutualFundsEnabled,
        portfolioBoostData: { portfolio_summary: {}, portfolio_balance: boostedOf(signedIn(caller)) },
      },
    }),
    getHeaderLayout: (_, caller) => ({ headerPageLayout: { components: homeHeader(caller) } }),
    getHomeStoryBanners: (_, { origin }) => STORIES.map((_, i) => pictureAt(origin, `story_${i + 1}`)),
    getPopularCoins: (_, { origin }) => popularCoins(origin),
  },
  feeds: {
    fetchGainOfDay: (_, { account }, ended) => changes(() => (account ? dayGain(account) : {}), ended),
  },
  pages: { 'getMainHomeLayoutV5 Home': homePage, HOME_STORY: homeStory, START_PLAN: startPlan },
};
