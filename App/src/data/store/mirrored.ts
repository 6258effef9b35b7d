import type { AnyRecord } from '@/core/records';
import { mergeEntry, setEntries } from './entries';
import type { KycProgress } from './kyc';
import { mergeField, put } from './put';
import { store } from './store';
import type { BankAccount, UserInfo } from './user';

// Pages of the app read these in their slices, layouts in the component state: both must change together.

const LASTING =
  /^(id|user_uuid|phone_number|is_kyc_complete|is_pmla_done|is_ready_for_trade|is_verified_\w+)$/;

/**
 * What the backend tells of a user, for a record that holds what was known before. Who they are and what was verified
 * holds until the backend says otherwise: there null says nothing. All other empty fields empty those that are known.
 */
export const newsOf = (user: AnyRecord): AnyRecord =>
  Object.fromEntries(
    Object.entries(user).filter(([name, value]) => value !== undefined || !LASTING.test(name)),
  );

/** Adds to the user's profile. */
export function storeProfile(profile: Partial<UserInfo>) {
  const fields = newsOf(profile);
  mergeField('user', 'userInfo', fields);
  mergeEntry('userInfo', fields);
}

export function storeKycProgress(kycProgressStatus: KycProgress) {
  put('kyc', { kycProgressStatus });
  setEntries({ kycProgressStatus });
}

/** Stores the bank account. Without the second argument, `isBankAccountVerified` stays as it was. */
export function storeBankAccount(
  bankAccount: BankAccount,
  isBankAccountVerified = store.getState().user.isBankAccountVerified,
) {
  put('user', { bankAccount, isBankAccountVerified });
  setEntries({ isBankAccountVerified });
}

/** The amount of a deposit of rupees, as typed. */
export function storeDepositAmount(depositInputVal: string) {
  put('localState', { depositInputVal });
  setEntries({ state_deposit_input_value_main: depositInputVal });
}

/** Whether the user allows notifications. */
export function storeNotifications(isAllowed: boolean) {
  put('user', { notificationEnabled: isAllowed });
  setEntries({ isNotificationEnabled: isAllowed });
}
