import { calculatedENV } from '@/core/config/settings';
import { authState } from '@/data/session/session';
import { fetchResponse } from './fetchResponse';
import { asUser } from './tokenHeaders';

// What several areas ask of the REST services. Each area has a file of this name for what it alone asks.

/** An address of the service that most calls go to. */
export const clientApi = (path: string) => `${calculatedENV('OV_CLIENT_API_URL')}/api/${path}`;

/** What the analytics services learn of the user. */
export const getUserInfo = () =>
  fetchResponse({ url: clientApi('v1/custody-wallet-user/get-user-info'), headers: asUser });

/** Lets the backend send pushes to this device: they go to whoever has unlocked it last. */
export const updateFcmToken = (fcm_token = authState().fcmToken) =>
  fetchResponse({
    url: clientApi('v1/push_notification/register_fcm_token'),
    method: 'POST',
    headers: asUser,
    data: { fcm_token },
  });
