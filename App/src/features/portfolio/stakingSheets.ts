import { put } from '@/data/store/put';
import { onceUserIsKnown } from '@/features/shared/user/userData';

/** The sheet asks users without a verified identity for that, and all others to agree. */
export const openStakingAgreement = () =>
  onceUserIsKnown(() => put('localState', { stakingAgreement: true }));
export const openLockedDataInfo = () => put('localState', { portfolioStakBottomSheet: true });
