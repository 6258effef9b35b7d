import type { AnyRecord } from '@/core/records';
import { entries, setEntries } from './entries';
import type { KycProgress } from './kyc';
import { put } from './put';
import { store } from './store';
import type { BankAccount, UserInfo } from './user';

// Pages of the app read these in their slices, layouts in the component state: both must change together.

/** Who the user is and what was verified holds until the backend says otherwise. */
const LASTING = /^(id|user_uuid|phone_number|is_kyc_complete|is_pmla_done|is_verified_\w+)$/;

/** A record of the user with the news laid over it. Null takes a field away, unless it is a lasting one. */
export function renewed(known: unknown, news: AnyRecord): AnyRecord {
  const next = { ...(known as AnyRecord) };
  for (const [name, value] of Object.entries(news)) {
    if (value !== null) next[name] = value;
    else if (!LASTING.test(name)) delete next[name];
  }
  return next;
}

/** Adds to the user's profile. */
export function storeProfile(profile: Partial<UserInfo>) {
  put('user', { userInfo: renewed(store.getState().user.userInfo, profile) as UserInfo });
  setEntries({ userInfo: renewed(entries().userInfo, profile) });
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
