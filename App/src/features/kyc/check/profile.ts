import { isRecord } from '@/core/records';
import { updateUserProperties } from '@/core/telemetry/analytics';
import { GET_USER_KYC_DETAILS } from '@/data/catalogue/kyc';
import { ask } from '@/data/graphql/ask';
import { additionalUserDataAppend } from '@/data/rest/userProfile';
import { setEntries } from '@/data/store/entries';
import { storeProfile } from '@/data/store/mirrored';
import type { UserInfo } from '@/data/store/user';

/** Loads what the backend knows of the user after a step of a check. */
export async function loadProfile(): Promise<UserInfo | undefined> {
  const answer = await ask(GET_USER_KYC_DETAILS);
  if (!isRecord(answer)) return undefined;
  const profile = answer as UserInfo;
  storeProfile(profile);
  if (profile.phone_number) setEntries({ userPhoneNumber: profile.phone_number });
  updateUserProperties(additionalUserDataAppend(profile));
  return profile;
}
