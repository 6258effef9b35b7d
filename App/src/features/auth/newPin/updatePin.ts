import { calculatedENV } from '@/core/config/settings';
import { navigateAndReset } from '@/core/navigation/navigation';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { setUserID } from '@/data/rest/userProfile';
import { loginToIndianStocks } from '@/data/session/broker';
import { authState, unlock } from '@/data/session/session';
import { setForgotPinError } from '@/data/store/authReducer';
import { type MobileNumber, updatePINRetriesLeftForUser } from '@/data/store/phoneNumber';
import { store } from '@/data/store/store';

/**
 * Sets a new PIN, which the check `secureActionUUID` of the use case "RESET_PIN" allows, and unlocks the app. When that
 * fails, `forgotPinError` says so.
 */
export async function updatePin(
  phone_number: MobileNumber,
  pin: string,
  secureActionUUID: string,
): Promise<boolean> {
  const { refresh_token } = authState();
  const { success, data } = await fetchResponse({
    url: `${calculatedENV('OV_CLIENT_API_URL')}/api/v2/auth/update_pin`,
    method: 'POST',
    headers: { 'X-Auth-Key': 'SHOULD_SEND_REFRESH_TOKEN' },
    data: { phone_number, pin, secure_action_id: secureActionUUID },
  });
  const access_token = String(data?.token ?? '');
  const userId = String(data?.firestore_identifier ?? '');
  if (success !== true || !unlock({ access_token, refresh_token, userId })) {
    store.dispatch(setForgotPinError('Something went wrong! Please try again after some time.'));
    return false;
  }
  store.dispatch(updatePINRetriesLeftForUser(0));
  void setUserID(access_token);
  void loginToIndianStocks(access_token, userId);
  navigateAndReset('DASHBOARD');
  return true;
}
