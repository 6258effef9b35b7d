import { useEffect } from 'react';
import { replace } from '@/core/navigation/navigation';
import { STAKING_BUY_LAYOUT } from '@/data/catalogue/trading';
import { ServerPage } from '@/sdui/page/ServerPage';
import { useStakingFlow } from './flow';
import { type OfferParams, offerIn } from './offer';

declare module '@/core/navigation/routes' {
  interface Routes {
    STAKING_BUY: OfferParams;
    STAKING_PREVIEW_OLD: OfferParams;
  }
}

const request = { document: STAKING_BUY_LAYOUT, variables: {}, isCached: true };

/** Around the form for a stake, and again around what the user has entered there. */
export function StakingBuy({ route }: { route: { params?: OfferParams } }) {
  useStakingFlow();
  const hasOffer = offerIn(route.params) !== undefined;
  useEffect(() => {
    if (!hasOffer) replace('STAKING_HOME');
  }, [hasOffer]);
  return hasOffer && <ServerPage request={request} isWhole />;
}
