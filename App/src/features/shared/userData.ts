import { type InstalledApps, installedApps } from '@/core/platform/installedApps';
import { type AnyRecord, isRecord } from '@/core/records';
import { updateUserProperties } from '@/core/telemetry/analytics';
import { GET_USER_UNIFICATION_INTIAL_DATA, GET_USER_USECASE_DATA } from '@/data/catalogue/start';
import { client } from '@/data/graphql/client';
import { additionalUserDataAppend } from '@/data/rest/userProfile';
import { sameSession } from '@/data/session/session';
import { updateAssetClassStatusFlag } from '@/data/store/authReducer';
import type { KycProgress } from '@/data/store/kyc';
import { storeKycProgress, storeProfile } from '@/data/store/profile';
import { store } from '@/data/store/store';
import { type BankAccount, setUserBankDetails, type UserInfo } from '@/data/store/user';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';
import { loadCoins } from './holdings';

/** What the backend knows of a user, for all asset classes together. */
interface UserRecord {
  kycProgressInfo?: KycProgress;
  userInfo?: UserInfo;
  userBankDetails?: { bankAccount: BankAccount; isBankAccountVerified?: boolean };
  componentStateData?: AnyRecord;
}

export async function fetchUserData() {
  const [{ data }, apps] = await Promise.all([
    client.query({
      query: GET_USER_UNIFICATION_INTIAL_DATA,
      variables: { params: { invalidateCache: true } },
      context: { tenant: 'CRYPTO' },
      fetchPolicy: 'no-cache',
    }),
    installedApps(),
  ]);
  const record = data?.getUserUnificationInitialData;
  if (!isRecord(record)) throw new Error('the backend has no data of the user');
  return { record: record as UserRecord, apps };
}

export function applyUserData({ record, apps }: { record: UserRecord; apps: InstalledApps }): void {
  const { kycProgressInfo, userInfo, userBankDetails, componentStateData } = record;
  if (kycProgressInfo) store.dispatch(storeKycProgress(kycProgressInfo));
  if (userInfo) store.dispatch(storeProfile(userInfo));
  if (userBankDetails) store.dispatch(setUserBankDetails(userBankDetails));
  if (componentStateData) modifyMultipleLocalState({ ...componentStateData, installedApps: apps });
  store.dispatch(updateAssetClassStatusFlag(true));

  const { theme } = store.getState().settings;
  updateUserProperties({
    ...(userInfo && additionalUserDataAppend(userInfo)),
    darkMode: theme === 'dark',
    theme,
    earn_enabled: true,
    userInstalledApps: apps,
  });
}

/** Takes over what a trade, a deposit or another use of the app has changed at the backend. */
export async function loadUseCase(useCase: unknown, userID: string): Promise<void> {
  const isStillOurs = sameSession();
  const { data } = await client.query({
    query: GET_USER_USECASE_DATA,
    variables: { params: { useCase, userID } },
    fetchPolicy: 'no-cache',
  });
  const answer = data?.getUserUsecaseData;
  if (!isRecord(answer) || !isRecord(answer.componentStateData) || !isStillOurs()) return;
  modifyMultipleLocalState({ ...answer.componentStateData, has_traded_successfully: true });
  // whatever it was, the balances that the user sees are old now
  await loadCoins();
}
