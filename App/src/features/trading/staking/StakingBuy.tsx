import { useEffect } from 'react';
import { replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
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

/** The screen for the form of a stake, and for its confirmation. */
export function StakingBuy({ route }: ScreenProps<'STAKING_BUY' | 'STAKING_PREVIEW_OLD'>) {
  useStakingFlow();
  const hasOffer = offerIn(route.params) !== undefined;
  useEffect(() => {
    if (!hasOffer) replace('STAKING_HOME');
  }, [hasOffer]);
  return hasOffer && <ServerPage request={request} isWhole />;
}
