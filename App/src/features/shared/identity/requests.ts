import { isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { forThisUser } from '@/data/graphql/ask';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asUser } from '@/data/rest/tokenHeaders';
import type { KycProgress } from '@/data/store/kyc';
import { storeKycProgress } from '@/data/store/mirrored';

/** A call of the service that checks who the user is. Rejects only when they have signed out meanwhile. */
export const kycRequest = (method: 'GET' | 'POST' | 'PUT', path: string, data?: unknown) =>
  forThisUser()(fetchResponse({ url: clientApi(`v1/kyc/${path}`), method, headers: asUser, data }));

/** Whether the service through which the user shares the Aadhaar is working. */
export async function checkIsDigioAllowed(): Promise<boolean> {
  const { data } = await kycRequest('GET', 'is_digio_allowed');
  return isRecord(data) && data.digio_health_check === true;
}

/** Loads how far the checks are. What is known stays when no answer comes. */
export const digioProgressCheck = () =>
  attempt(async () => {
    const { success, data } = await kycRequest('GET', 'kyc_progress_status');
    if (success === true && isRecord(data)) storeKycProgress(data as KycProgress);
  });

/** The user has been through the pages outside: the backend hears of it, and tells how far the checks are now. */
export const setDigioProgress = () =>
  attempt(async () => {
    await kycRequest('POST', 'set_kyc_progress_status', { complete: 'True' });
    await digioProgressCheck();
  });
