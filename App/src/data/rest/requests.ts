import { calculatedENV } from '@/core/config/settings';
import { authState } from '@/data/session/session';
import { fetchResponse } from './fetchResponse';
import { asUser } from './tokenHeaders';

// REST calls that several areas need. Calls that only one area needs are in a file of this name in its folder.

/** An address of the service that most calls go to. */
export const clientApi = (path: string) => `${calculatedENV('OV_CLIENT_API_URL')}/api/${path}`;

/** Fetches what the analytics services are told about the user. */
export const getUserInfo = () =>
  fetchResponse({ url: clientApi('v1/custody-wallet-user/get-user-info'), headers: asUser });

/** Lets the backend send pushes to this device: they are for the user who has unlocked it last. */
export const updateFcmToken = (fcm_token = authState().fcmToken) =>
  fetchResponse({
    url: clientApi('v1/push_notification/register_fcm_token'),
    method: 'POST',
    headers: asUser,
    data: { fcm_token },
  });
