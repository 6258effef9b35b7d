import { useEffect } from 'react';
import { readKeys } from '@/core/records';
import { ASSET_LAYOUT } from '@/data/catalogue/home';
import { client } from '@/data/graphql/client';
import { useStore } from '@/data/store/useStore';
import { useServerPage } from '@/sdui/page/useServerPage';

/** Whoever goes to and fro finds a page as he has left it. Later, its figures of today would be wrong. */
const A_MINUTE = 60_000;
let since = 0;

function forgetOldPages() {
  const now = Date.now();
  if (now - since < A_MINUTE) return;
  client.cache.evict({ fieldName: 'getAssetLayoutV6' });
  since = now;
}

/** What the backend has to say about an asset, to this user. */
export function useAssetPage(symbol: string, assetType: string | undefined) {
  useEffect(forgetOldPages, []);
  const isUserKnown = useStore(({ authReducer }) => authReducer.authState.hasUpdatedAssetStatus);
  const params = useStore(({ user }, entry) => ({
    symbol: [symbol],
    assetType,
    // who has sold all of it gets another page
    isInvested:
      (assetType === 'USST'
        ? readKeys(user.usPortfolioData.portfolio_balance, [symbol, 'symbol'])
        : entry(`portfolioData.portfolio_balance.${symbol}.symbol`)) === symbol,
    userInfo: {
      ...user.userInfo,
      skipKycValidation: true,
      isBankAccountVerified: user.isBankAccountVerified,
    },
    version: 'v7',
  }));
  return useServerPage({
    document: ASSET_LAYOUT,
    variables: { params },
    tenant: 'CRYPTO',
    isCached: true,
    // asked before, it would have to be asked again: the page depends on what the user may do
    skip: !isUserKnown,
  });
}
