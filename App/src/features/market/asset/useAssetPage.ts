import { useEffect } from 'react';
import { ASSET_LAYOUT } from '@/data/catalogue/home';
import { client } from '@/data/graphql/client';
import { stockIn } from '@/data/store/portfolioRecord';
import { useStore } from '@/data/store/useStore';
import { useUserPage } from '@/features/shared/user/useUserPage';

/**
 * Milliseconds for which pages are kept, so that a user who goes back and forth finds them as they left them. Later
 * their figures would be out of date.
 */
const A_MINUTE = 60_000;
let since = 0;

function forgetOldPages() {
  const now = Date.now();
  if (now - since < A_MINUTE) return;
  client.cache.evict({ fieldName: 'getAssetLayoutV6' });
  since = now;
}

/** The backend's page about an asset. It depends on what the user holds and may do. */
export function useAssetPage(symbol: string, assetType: string | undefined) {
  useEffect(forgetOldPages, []);
  const params = useStore(({ user }, entry) => ({
    symbol: [symbol],
    assetType,
    // a user who has sold all of this asset gets another page
    isInvested:
      assetType === 'USST'
        ? stockIn(user.usPortfolioData, symbol) !== undefined
        : entry(`portfolioData.portfolio_balance.${symbol}.symbol`) === symbol,
    userInfo: {
      ...user.userInfo,
      skipKycValidation: true,
      isBankAccountVerified: user.isBankAccountVerified,
    },
    version: 'v7',
  }));
  const request = { document: ASSET_LAYOUT, variables: { params }, tenant: 'CRYPTO', isCached: true };
  return useUserPage(request, { comesAnyway: true });
}
