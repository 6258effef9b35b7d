import { installedApps } from '@/core/platform/installedApps';
import { type AnyRecord, isRecord } from '@/core/records';
import { updateUserProperties } from '@/core/telemetry/analytics';
import { GET_USER_UNIFICATION_INTIAL_DATA, GET_USER_USECASE_DATA } from '@/data/catalogue/start';
import { ask } from '@/data/graphql/ask';
import { additionalUserDataAppend } from '@/data/rest/userProfile';
import { setEntries } from '@/data/store/entries';
import type { KycProgress } from '@/data/store/kyc';
import { storeBankAccount, storeKycProgress, storeProfile } from '@/data/store/mirrored';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';
import type { BankAccount, UserInfo } from '@/data/store/user';
import { loadHoldingsOf } from '@/features/shared/balances/holdings';
import { loadBankAccount } from '@/features/shared/bank/loadBankAccount';
import { onceKnown } from '@/sdui/kit/onceKnown';

/** What the backend knows of a user, for all asset classes together. */
interface UserRecord {
  kycProgressInfo?: KycProgress;
  userInfo?: UserInfo;
  userBankDetails?: { bankAccount?: BankAccount; isBankAccountVerified?: boolean };
  componentStateData?: AnyRecord;
}

/** Loads all that the backend knows of the user. The signal tells that newer data have been asked for. */
export async function loadUserData(signal?: AbortSignal): Promise<void> {
  const params = { invalidateCache: true };
  const [record, apps] = await Promise.all([
    ask(GET_USER_UNIFICATION_INTIAL_DATA, { params }, { tenant: 'CRYPTO' }),
    installedApps(),
  ]);
  if (!isRecord(record)) throw new Error('the backend has no data of the user');
  if (signal?.aborted) return;
  const { kycProgressInfo, userInfo, userBankDetails, componentStateData }: UserRecord = record;
  if (kycProgressInfo) storeKycProgress(kycProgressInfo);
  if (userInfo) storeProfile(userInfo);
  if (userBankDetails) {
    const { bankAccount = {}, isBankAccountVerified } = userBankDetails;
    storeBankAccount(bankAccount, isBankAccountVerified);
  }
  if (componentStateData) setEntries({ ...componentStateData, installedApps: apps });
  mergeField('authReducer', 'authState', { isUserKnown: true, hasUpdatedAssetStatus: true });
  // the bank account in these data lacks details, and has just replaced the full one
  void loadBankAccount();

  const { theme } = store.getState().settings;
  updateUserProperties({
    ...(userInfo && additionalUserDataAppend(userInfo)),
    darkMode: theme === 'dark',
    theme,
    earn_enabled: true,
    userInstalledApps: apps,
  });
}

/** Whether the app knows its user: unknown is not "unverified", nor "without a bank account". */
export const isUserKnown = ({ authReducer } = store.getState()) => authReducer.authState.isUserKnown;

/** Goes on with a press that depends on the user's data. */
export const onceUserIsKnown = (goOn: () => unknown) => onceKnown(isUserKnown(), loadUserData, goOn);

/** The user's profile, for what depends on it. While the app does not know it yet, it is loaded first. */
export async function knownProfile(): Promise<UserInfo> {
  if (!isUserKnown()) await loadUserData();
  return store.getState().user.userInfo;
}

/** Loads what has changed at the backend after a trade, a deposit or another use of the app. */
export async function loadUseCase(useCase: unknown, userID: string): Promise<void> {
  const answer = await ask(GET_USER_USECASE_DATA, { params: { useCase, userID } });
  if (!isRecord(answer) || !isRecord(answer.componentStateData)) return;
  setEntries({ ...answer.componentStateData, has_traded_successfully: true });
  // in any case, the balances on the screen are out of date now
  await loadHoldingsOf('CRYPTO');
}
