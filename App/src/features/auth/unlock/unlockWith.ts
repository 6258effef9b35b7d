import { calculatedENV } from '@/core/config/settings';
import type { AnyRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { authContextLogout, verifyUnlock } from '@/data/rest/calls';
import type { ApiCallData, RestEnvelope } from '@/data/rest/envelope';
import { setUserID } from '@/data/rest/userProfile';
import { brokerAppId } from '@/data/session/broker';
import { authState, sameSession, unlock } from '@/data/session/session';
import { isTokenExpired } from '@/data/session/tokens';
import { setIEUserID } from '@/data/store/authReducer';
import { updatePINRetriesLeftForUser } from '@/data/store/phoneNumber';
import { store } from '@/data/store/store';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { hideToast } from '@/design-system/sheets/toasts';
import { isSuccess } from '@/features/auth/signIn/requests';
import { getEnabledAssetClasses } from '@/features/shared/enabledAssetClasses';

type Call = 'verify/pin' | 'verify/biometric' | 'generate/biometric' | 'logout';

export const signInService = (call: Call): ApiCallData => ({
  url: `${calculatedENV('OV_AUTH_API_URL')}/api/v1/${call}`,
  method: 'POST',
});

/** How often the user may still be wrong, where an answer tells. */
function triesLeft({ err, data }: RestEnvelope): number | undefined {
  const left = data?.pin_retries_remaining ?? data?.errors?.[0]?.pin_retries_remaining;
  return left ?? (err === 'CODE_MAX_RETRY_EXCEEDED' ? 0 : undefined);
}

/** Sends the PIN, or what stands for it, along with the refresh token. When it is refused the user is told why. */
export async function prove(call: ApiCallData, proof: AnyRecord): Promise<RestEnvelope> {
  const isStillOurs = sameSession();
  const answer = await verifyUnlock({
    ...call,
    headers: { ...call.headers, 'X-Refresh-Token': 'SHOULD_SEND_REFRESH_TOKEN' },
    data: { ...(call.data as AnyRecord | undefined), ...proof },
  });
  const left = triesLeft(answer);
  if (left !== undefined && isStillOurs()) store.dispatch(updatePINRetriesLeftForUser(left));
  if (isSuccess(answer)) {
    hideToast();
    return answer;
  }
  const text = left === 0 ? 'Max number of retries exceeded, Please try Forgot PIN' : answer.msg;
  showNotificationToast('error', text, true);
  if (answer.err === 'CODE_INVALID_REFRESH_TOKEN') await authContextLogout(signInService('logout'));
  return answer;
}

/** The broker of Indian stocks knows the user by the same id. */
async function prepareBroker(userId: string) {
  const { isIndianEquitiesEnabled } = await getEnabledAssetClasses();
  if (isIndianEquitiesEnabled && (await brokerAppId())) store.dispatch(setIEUserID(userId));
}

const events = {
  pin: ['Login PIN entered successfully', 'Login PIN entered un-successfully'],
  biometric_string: ['Biometric Unlocked Successfully', 'Biometric Unlocked Unsuccessfully'],
} as const;

/** Unlocks the app when the proof is right: the signed-in pages then open by themselves. */
export async function unlockWith(
  call: ApiCallData,
  kind: keyof typeof events,
  proof: string,
): Promise<RestEnvelope> {
  const { refresh_token } = authState();
  const answer = await prove(call, { [kind]: proof });
  const { data, err, code = err, msg } = answer;
  const [succeeded, failed] = events[kind];
  if (!isSuccess(answer)) {
    logService({ name: failed, allProperties: { reason: code, message: msg } });
    return answer;
  }
  const access_token = String(data?.access_token ?? '');
  const userId = String(data?.firestore_identifier ?? '');
  if (unlock({ access_token, refresh_token, userId })) {
    logService({ name: succeeded });
    void setUserID(access_token);
    void attempt(() => prepareBroker(userId));
  } else if (isTokenExpired(access_token)) {
    showNotificationToast('error', 'Please check the date and time of your device, and try again.', true);
  }
  return answer;
}
