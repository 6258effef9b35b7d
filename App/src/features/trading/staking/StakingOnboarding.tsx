import { useEffect, useEffectEvent } from 'react';
import { GET_STAKING_ONBOARDING_LAYOUT } from '@/data/catalogue/trading';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { useStakingData } from './stakingData';

const request = { document: GET_STAKING_ONBOARDING_LAYOUT, variables: { params: { version: 'v2' } } };

/** Explains staking. Layouts set an entry to have it loaded again. */
export function StakingOnboarding() {
  useStakingData();
  const page = useServerPage(request);
  const isOld = useStore((_, entry) => !!entry('stakingUpdateState'));
  const renew = useEffectEvent(() => {
    setEntries({ stakingUpdateState: false });
    void page.refresh('changed');
  });
  useEffect(() => {
    if (isOld) renew();
  }, [isOld]);
  return <PageView page={page} />;
}
