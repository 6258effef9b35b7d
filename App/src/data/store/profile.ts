import { type KycProgress, setKycProgress } from './kyc';
import { createComponentState, updateComponentState } from './localState';
import type { Dispatch } from './slice';
import { setUserInfo, type UserInfo } from './user';

// Pages of the app read these records in their slices, layouts in the component state: both must change together.

/** Adds to the user's profile. */
export const storeProfile = (userInfo: Partial<UserInfo>) => (dispatch: Dispatch) => {
  dispatch(setUserInfo(userInfo));
  dispatch(createComponentState({ key: 'userInfo', value: userInfo }));
};

export const storeKycProgress = (progress: KycProgress) => (dispatch: Dispatch) => {
  dispatch(setKycProgress(progress));
  dispatch(updateComponentState({ key: 'kycProgressStatus', value: progress }));
};
