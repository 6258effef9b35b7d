import { mergeEntry, setEntries } from './entries';
import type { KycProgress } from './kyc';
import { mergeField, put } from './put';
import type { UserInfo } from './user';

// Pages of the app read these in their slices, layouts in the component state: both must change together.

/** Adds to the user's profile. */
export function storeProfile(userInfo: Partial<UserInfo>) {
  mergeField('user', 'userInfo', userInfo);
  mergeEntry('userInfo', userInfo);
}

export function storeKycProgress(kycProgressStatus: KycProgress) {
  put('kyc', { kycProgressStatus });
  setEntries({ kycProgressStatus });
}

/** The amount of a deposit of rupees, as typed. */
export function storeDepositAmount(depositInputVal: string) {
  put('localState', { depositInputVal });
  setEntries({ state_deposit_input_value_main: depositInputVal });
}
