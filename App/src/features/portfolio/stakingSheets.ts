import { put } from '@/data/store/put';

export const openStakingAgreement = () => put('localState', { stakingAgreement: true });
export const openLockedDataInfo = () => put('localState', { portfolioStakBottomSheet: true });
