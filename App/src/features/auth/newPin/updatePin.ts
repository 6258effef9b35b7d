import { leaveFlow } from '@/core/navigation/flow';
import { navigateAndReset } from '@/core/navigation/navigation';
import { isSuccess } from '@/data/rest/envelope';
import { greetUser } from '@/data/rest/userProfile';
import { loginToIndianStocks } from '@/data/session/broker';
import { authState, sameSession, unlock } from '@/data/session/session';
import { userOfToken } from '@/data/session/tokens';
import type { MobileNumber } from '@/data/store/phoneNumber';
import { put } from '@/data/store/put';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { sendNewPin } from '@/features/auth/requests';

const UNCONFIRMED = 'We could not confirm your new PIN. Please try to unlock with it.';
const WRONG_CLOCK = 'Your new PIN is set. Please check the date and time of your device, and unlock with it.';

/**
 * Sets a new PIN and unlocks the app. `secureActionUUID` is the id of the identity check (use case "RESET_PIN") that
 * allows it. A refusal is shown by `forgotPinError`. When the new PIN is or may be in force, but the app could not be
 * unlocked, the user is led back to unlock with it.
 */
export async function updatePin(
  phone_number: MobileNumber,
  pin: string,
  secureActionUUID: string,
): Promise<void> {
  const { refresh_token } = authState();
  const isStillOurs = sameSession();
  const answer = await sendNewPin(phone_number, pin, secureActionUUID);
  const isSet = isSuccess(answer);
  if (!isStillOurs()) return;
  if (!isSet && !answer.isUnconfirmed) {
    put('authReducer', { forgotPinError: 'Something went wrong! Please try again after some time.' });
    return;
  }
  put('phoneNumber', { userPinRetriesRemaining: 0 });
  const access_token = String(answer.data?.token ?? '');
  const userId = userOfToken(access_token) ?? '';
  const { firestore_token, firestore_identifier = userId } = answer.data ?? {};
  if (isSet && unlock({ access_token, refresh_token, userId, firestore_token })) {
    greetUser();
    void loginToIndianStocks(access_token, String(firestore_identifier));
    navigateAndReset('DASHBOARD');
  } else {
    showNotificationToast('error', isSet ? WRONG_CLOCK : UNCONFIRMED, true);
    leaveFlow('newPin');
  }
}
