import { calculatedENV } from '@/core/config/settings';
import type { ActionParams } from '@/core/layout';
import type { ApiCallData, RestEnvelope } from '@/data/rest/envelope';
import { fetchResponse } from '@/data/rest/fetchResponse';
import type { MobileNumber } from '@/data/store/phoneNumber';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { hideToast } from '@/design-system/sheets/toasts';

/** What the sign-in pages say of a request. */
export interface SignInParams extends ActionParams {
  api?: Partial<ApiCallData> & { data?: object };
}

export const withCountryCode = (digits: string): MobileNumber => `+91${digits}`;

/** The address on this build's sign-in service, whatever host and first folder a layout names. */
export const onSignInService = (url = '') =>
  url.replace(/^(https?:\/\/[^/]+)?\/[^/]+/, calculatedENV('OV_AUTH_API_URL'));

export const isSuccess = ({ status, err, success }: RestEnvelope) =>
  status === 'success' && !err && success !== false;

/** Sends a request. Nothing when it is refused: the user has been told why. */
export async function ask(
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
  const later = answer.err === 'CODE_TOO_MANY_REQUESTS' ? ' \n Please try after some time' : '';
  showNotificationToast('error', answer.msg && answer.msg + later, true);
  return undefined;
}
