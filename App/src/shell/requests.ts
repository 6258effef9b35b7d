import { calculatedENV } from '@/core/config/settings';
import { fetchResponse } from '@/data/rest/fetchResponse';

const ask = (path: string) =>
  fetchResponse({ url: `${calculatedENV('SUPERAPP_BASE_URL')}/graphql/api/env/${path}` });

/** The asset classes that have analytics accounts. */
export async function getAnalyticsKeys(): Promise<readonly unknown[]> {
  const answer: unknown = await ask('get-analytics-keys');
  if (!Array.isArray(answer)) throw new Error('the service does not tell who has analytics accounts');
  return answer;
}

export const getLiveAdjustSDKTenant = () => ask('get-live-adjust-sdk-tenant');
