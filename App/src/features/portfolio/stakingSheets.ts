import { setPortfolioStakedBalanceBottomSheet, setStakingAgreement } from '@/data/store/localState';
import { store } from '@/data/store/store';

export const openStakingAgreement = () => void store.dispatch(setStakingAgreement(true));
export const openLockedDataInfo = () => void store.dispatch(setPortfolioStakedBalanceBottomSheet(true));
