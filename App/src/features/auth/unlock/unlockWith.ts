import { parseAmount } from '@/core/money/parse';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { isSuccess, type RestEnvelope, reasonOf } from '@/data/rest/envelope';
import { greetUser } from '@/data/rest/userProfile';
import { brokerAppId } from '@/data/session/broker';
import { authState, handleLogout, sameSession, unlock } from '@/data/session/session';
import { isTokenExpired } from '@/data/session/tokens';
import { put } from '@/data/store/put';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { hideToast } from '@/design-system/sheets/toasts';
import { type PinCalls, sendPinCall } from '@/features/auth/requests';
import { askAssetClasses, knownAssetClasses } from '@/features/shared/user/enabledAssetClasses';

/** How many tries the user has left, if the answer says so. */
function triesLeft({ err, data }: RestEnvelope): number | undefined {
  const left = data?.pin_retries_remaining ?? data?.errors?.[0]?.pin_retries_remaining;
  return parseAmount(left) ?? (err === 'CODE_MAX_RETRY_EXCEEDED' ? 0 : undefined);
}

function reasonFor(answer: RestEnvelope, left: number | undefined): string | undefined {
  if (left === 0) return 'Max number of retries exceeded, Please try Forgot PIN';
  if (answer.err === 'CODE_INCORRECT_BIOMETRIC') return 'Max Retry Exceeded, Please try Forgot PIN';
  // the page itself says how many tries are left
  return answer.err === 'CODE_INCORRECT_PIN' ? 'Incorrect PIN' : reasonOf(answer);
}

/**
 * Ends the session, at the sign-in service too. That call is sent first, because it needs the token that the sign-out
 * deletes.
 */
async function endSession(page?: PinCalls) {
  const told = sendPinCall('logout', {}, page);
  await handleLogout();
  await told;
}

/** Sends the PIN, or the secret that a finger or face has released. When it is refused, the user is told why. */
export async function prove(...call: Parameters<typeof sendPinCall>): Promise<RestEnvelope> {
  const isStillOurs = sameSession();
  const answer = await sendPinCall(...call);
  const left = triesLeft(answer);
  if (left !== undefined && isStillOurs()) put('phoneNumber', { userPinRetriesRemaining: left });
  if (isSuccess(answer)) {
    hideToast();
    return answer;
  }
  showNotificationToast('error', reasonFor(answer, left), true);
  if (answer.err === 'CODE_INVALID_REFRESH_TOKEN') await endSession(call[2]);
  return answer;
}

/** The broker of Indian stocks knows the user by the same id, which the first pages already send. */
async function prepareBroker(userId: string) {
  const known = knownAssetClasses();
  const { isIndianEquitiesEnabled } = known?.isIndianEquitiesEnabled ? known : await askAssetClasses();
  if (isIndianEquitiesEnabled && (await brokerAppId())) put('authReducer', { ieUserID: userId });
}

const proofs = {
  pin: {
    call: 'verifyPin',
    events: ['Login PIN entered successfully', 'Login PIN entered un-successfully'],
  },
  biometric_string: {
    call: 'verifyBiometric',
    events: ['Biometric Unlocked Successfully', 'Biometric Unlocked Unsuccessfully'],
  },
} as const;

/** Unlocks the app when the proof is right: the signed-in pages then open by themselves. */
export async function unlockWith(
  kind: keyof typeof proofs,
  proof: string,
  page?: PinCalls,
): Promise<RestEnvelope> {
  const { refresh_token } = authState();
  const { call, events } = proofs[kind];
  const answer = await prove(call, { [kind]: proof }, page);
  const { data, err, code = err, msg } = answer;
  const [succeeded, failed] = events;
  if (!isSuccess(answer)) {
    logService({ name: failed, allProperties: { reason: code, message: msg } });
    return answer;
  }
  const access_token = String(data?.access_token ?? '');
  const userId = String(data?.firestore_identifier ?? '');
  if (unlock({ access_token, refresh_token, userId, firestore_token: data?.firestore_token })) {
    logService({ name: succeeded });
    greetUser();
    void attempt(() => prepareBroker(userId));
  } else if (isTokenExpired(access_token)) {
    showNotificationToast('error', 'Please check the date and time of your device, and try again.', true);
  }
  return answer;
}
