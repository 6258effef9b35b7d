import { calculatedENV } from '@/core/config/settings';
import type { AnyRecord } from '@/core/records';
import { type ApiCallData, failure, isSuccess, type RestEnvelope, reasonOf } from '@/data/rest/envelope';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asLockedUser } from '@/data/rest/tokenHeaders';
import type { MobileNumber } from '@/data/store/phoneNumber';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { hideToast } from '@/design-system/sheets/toasts';

/** The request that a button of a sign-in page sends, as its layout describes it. */
export interface SignInParams {
  api?: Partial<ApiCallData> & { data?: object };
}

export const withCountryCode = (digits: string): MobileNumber => `+91${digits}`;

/** The address on this build's sign-in service, whatever host and first folder a layout names. */
export const onSignInService = (url = '') =>
  url.replace(/^(https?:\/\/[^/]+)?\/[^/]+/, calculatedENV('OV_AUTH_API_URL'));

/** Sends the request of a sign-in page. When it is refused, tells the user why and returns nothing. */
export async function submitSignIn(
  call: ApiCallData,
  refused?: (answer: RestEnvelope) => void,
): Promise<RestEnvelope | undefined> {
  const answer = await fetchResponse(call);
  if (isSuccess(answer)) {
    // an earlier error message does not belong on the next page
    hideToast();
    return answer;
  }
  refused?.(answer);
  const reason = reasonOf(answer);
  const later = answer.err === 'CODE_TOO_MANY_REQUESTS' ? ' \n Please try after some time' : '';
  showNotificationToast('error', reason && reason + later, true);
  return undefined;
}

const paths = {
  verifyPin: 'verify/pin',
  verifyBiometric: 'verify/biometric',
  generateBiometric: 'generate/biometric',
  logout: 'logout',
};
type PinCall = keyof typeof paths;
/** The requests that a PIN page of the backend defines: to check the PIN, to turn on biometrics, to sign out. */
export type PinCalls = Readonly<Partial<Record<PinCall, ApiCallData>>>;

/**
 * Sends a request with the refresh token: as the backend's PIN page defines it, or without such a page to the sign-in
 * service.
 */
export async function sendPinCall(name: PinCall, data: AnyRecord, page?: PinCalls): Promise<RestEnvelope> {
  const own = { url: `${calculatedENV('OV_AUTH_API_URL')}/api/v1/${paths[name]}`, method: 'POST' };
  const call: ApiCallData | undefined = page ? page[name] : own;
  // the page names no address for this call, and its PIN must not go to another one
  if (!call) return failure();
  return fetchResponse(
    {
      ...call,
      headers: { ...call.headers, 'X-Refresh-Token': 'SHOULD_SEND_REFRESH_TOKEN' },
      data: { ...(call.data as AnyRecord | undefined), ...data },
      isSignOut: name === 'logout',
    },
    'pinPage',
  );
}

/** Sets a new PIN. `secure_action_id` is the id of the identity check (use case "RESET_PIN") that allows this once. */
export const sendNewPin = (phone_number: MobileNumber, pin: string, secure_action_id: string) =>
  fetchResponse({
    url: clientApi('v2/auth/update_pin'),
    method: 'POST',
    headers: asLockedUser,
    data: { phone_number, pin, secure_action_id },
  });
