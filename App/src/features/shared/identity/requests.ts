import { isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { forThisUser } from '@/data/graphql/ask';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asUser } from '@/data/rest/tokenHeaders';
import type { KycProgress } from '@/data/store/kyc';
import { storeKycProgress } from '@/data/store/mirrored';

/** Sends a request to the identity service. It only rejects when the user has signed out meanwhile. */
export const kycRequest = (method: 'GET' | 'POST' | 'PUT', path: string, data?: unknown) =>
  forThisUser()(fetchResponse({ url: clientApi(`v1/kyc/${path}`), method, headers: asUser, data }));

/** Whether the service through which the user shares the Aadhaar is working. */
export async function checkIsDigioAllowed(): Promise<boolean> {
  const { data } = await kycRequest('GET', 'is_digio_allowed');
  return isRecord(data) && data.digio_health_check === true;
}

/** Loads the progress of the identity checks. Without an answer, the known progress stays. */
export const digioProgressCheck = () =>
  attempt(async () => {
    const { success, data } = await kycRequest('GET', 'kyc_progress_status');
    if (success === true && isRecord(data)) storeKycProgress(data as KycProgress);
  });

/** Tells the backend that the user has finished the outside pages, and stores how far the checks are now. */
export const setDigioProgress = () =>
  attempt(async () => {
    await kycRequest('POST', 'set_kyc_progress_status', { complete: 'True' });
    await digioProgressCheck();
  });
