import { calculatedENV } from '@/core/config/settings';
import type { AnyRecord } from '@/core/records';
import { type ApiCallData, failure, isSuccess, type RestEnvelope, reasonOf } from '@/data/rest/envelope';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asLockedUser } from '@/data/rest/tokenHeaders';
import type { MobileNumber } from '@/data/store/phoneNumber';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { hideToast } from '@/design-system/sheets/toasts';

/** What the sign-in pages say of a request. */
export interface SignInParams {
  api?: Partial<ApiCallData> & { data?: object };
}

export const withCountryCode = (digits: string): MobileNumber => `+91${digits}`;

/** The address on this build's sign-in service, whatever host and first folder a layout names. */
export const onSignInService = (url = '') =>
  url.replace(/^(https?:\/\/[^/]+)?\/[^/]+/, calculatedENV('OV_AUTH_API_URL'));

/** Sends what a sign-in page has asked for. Nothing when it is refused: the user has been told why. */
export async function submitSignIn(
  call: ApiCallData,
  refused?: (answer: RestEnvelope) => void,
): Promise<RestEnvelope | undefined> {
  const answer = await fetchResponse(call);
  if (isSuccess(answer)) {
    // what went wrong before does not belong to the next page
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
/** Where a PIN page of the backend sends its PIN, and tells that the session is over. */
export type PinCalls = Readonly<Partial<Record<PinCall, ApiCallData>>>;

/** Sends one of the calls that come with the refresh token: as a PIN page says, or else to the sign-in service. */
export async function sendPinCall(name: PinCall, data: AnyRecord, page?: PinCalls): Promise<RestEnvelope> {
  const own = { url: `${calculatedENV('OV_AUTH_API_URL')}/api/v1/${paths[name]}`, method: 'POST' };
  const call: ApiCallData | undefined = page ? page[name] : own;
  // a PIN that this page was to take is for nobody else
  if (!call) return failure();
  return fetchResponse(
    {
      ...call,
      headers: { ...call.headers, 'X-Refresh-Token': 'SHOULD_SEND_REFRESH_TOKEN' },
      data: { ...(call.data as AnyRecord | undefined), ...data },
    },
    'pinPage',
  );
}

/** Sets a new PIN, once: the check of the use case "RESET_PIN" allows it. */
export const sendNewPin = (phone_number: MobileNumber, pin: string, secure_action_id: string) =>
  fetchResponse({
    url: clientApi('v2/auth/update_pin'),
    method: 'POST',
    headers: asLockedUser,
    data: { phone_number, pin, secure_action_id },
  });
