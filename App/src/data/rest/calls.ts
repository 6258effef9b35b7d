import { calculatedENV } from '@/core/config/settings';
import type { AnyRecord } from '@/core/records';
import { authState, handleLogout } from '@/data/session/session';
import type { ApiCallData, RestEnvelope } from './envelope';
import { fetchResponse } from './fetchResponse';

/** For calls on behalf of the signed-in user. */
export const asUser = { 'X-Auth-Key': 'SHOULD_SEND_TOKEN' };

const client = (path: string) => `${calculatedENV('OV_CLIENT_API_URL')}/api/v1/${path}`;
const start = (path: string) => `${calculatedENV('SUPERAPP_BASE_URL')}/graphql/api/env/${path}`;
const post = (path: string, data: AnyRecord) =>
  fetchResponse({ url: client(path), method: 'POST', headers: asUser, data });

/** The asset classes that have analytics accounts; none when the service does not tell. */
export async function getAnalyticsKeys(): Promise<readonly unknown[]> {
  const answer: unknown = await fetchResponse({ url: start('get-analytics-keys') });
  return Array.isArray(answer) ? answer : [];
}

export const getLiveAdjustSDKTenant = () => fetchResponse({ url: start('get-live-adjust-sdk-tenant') });

/** What the analytics services learn of the user whom an access token names. */
export const getUserAmplitudeSuperData = (accessToken: string) =>
  fetchResponse({
    url: client('custody-wallet-user/get-user-info'),
    headers: { 'X-Auth-Key': accessToken },
  });

export const toggleWatchListNotification = (action: 'enable' | 'disable') =>
  post('enable-disable-watchlist', { action });

/** Turns the alerts for the watchlist off when they are on, and on when they are off; true when that worked. */
export async function toggleWatchListPNAlert(isActive: boolean): Promise<boolean> {
  const { success } = await toggleWatchListNotification(isActive ? 'disable' : 'enable');
  return success === true;
}

export const onNudgeClick = (reward_uuid: string) => post('nudge-user', { reward_uuid });

export const submitNpsRating = (rating: AnyRecord) => post('in_app_rating/create', rating);

export const getNpsRatingReasons = () => fetchResponse({ url: client('rating_reasons') });

/** Lets the backend send pushes to this device. */
export const updateFcmToken = (fcm_token: string, accessToken: string) =>
  fetchResponse({
    url: client('push_notification/register_fcm_token'),
    method: 'POST',
    headers: { 'X-Auth-Key': accessToken },
    data: { fcm_token },
  });

/** Checks the PIN or the biometric text. Pushes for the device then go to whoever has unlocked it. */
export async function verifyUnlock(call: ApiCallData): Promise<RestEnvelope> {
  const answer = await fetchResponse(call);
  const accessToken = answer.data?.access_token;
  const { fcmToken } = authState();
  if (fcmToken && accessToken) void updateFcmToken(fcmToken, accessToken);
  return answer;
}

/** Signs the user out when the sign-in service no longer takes the refresh token, and tells the service so. */
export async function authContextLogout(call: ApiCallData): Promise<void> {
  const { refresh_token } = authState();
  await handleLogout();
  await fetchResponse({ ...call, headers: { ...call.headers, 'X-Refresh-Token': refresh_token } });
}
