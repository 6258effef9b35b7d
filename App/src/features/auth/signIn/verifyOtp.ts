import type { Action } from '@/core/layout';
import { engagement } from '@/core/platform/vendors/engagement';
import { toAccount } from '@/core/telemetry/analytics';
import { attempt } from '@/core/telemetry/attempt';
import { logEvent, logService } from '@/core/telemetry/log';
import { signIn } from '@/data/session/session';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { type SignInParams, submitSignIn } from '@/features/auth/requests';
import { loadBiometricChoice } from '@/features/auth/unlock/biometrics';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { keepAwaitedOtp } from './awaitedOtp';

const RESENDS = 3;

interface ResendParams extends SignInParams {
  isCall?: boolean;
  isResendBtn?: boolean;
}

/** Signs in with the typed OTP. The page that follows, for the PIN or for a new one, opens by itself. */
export const handleOTPVerify: Action<SignInParams> = async ({ params: { api } }) => {
  const { authReducer, phoneNumber } = store.getState();
  const { otp, referralInformation } = authReducer;
  if (!/^\d{6}$/.test(otp)) return showNotificationToast('error', 'OTP Submit Rejected', true);
  // an OTP from an SMS is submitted automatically, and the user may press the button at the same moment
  if (entries().buttonLoadingProgress) return undefined;

  const { authTOSToken, authTOSNumber } = entries();
  // the stored consent may belong to another number
  const consent = authTOSNumber === phoneNumber.phoneNumber && authTOSToken;
  const referral_additional_data = referralInformation.refInfo;
  logService({ name: 'OTP Api Request Body', allProperties: { referral_additional_data } });
  setEntries({ buttonClicked: true, buttonLoadingProgress: 99 });
  const screen = thisScreen();
  try {
    const answer = await submitSignIn(
      {
        ...api,
        url: api?.url ?? '',
        headers: { ...api?.headers, ...(consent ? { 'X-Tos-Token': String(consent) } : {}) },
        data: {
          phone_number: phoneNumber.phoneNumber,
          proof: otp,
          referral_additional_data,
          ...api?.data,
        },
      },
      // the answer has `errors` only if the code was wrong: the field is cleared for another one
      ({ data }) => data?.errors && put('authReducer', { otp: '' }),
    );
    // a user who has gone back wants to sign in with another number
    if (!answer || !screen.isInFront()) return undefined;
    const { refresh_token, phone_number: Phone, user_uuid: Identity, pin_exists } = answer.data ?? {};
    if (!refresh_token) return showNotificationToast('error', answer.msg, true);
    toAccount('crypto', (account) => engagement.login(account, { Phone, Identity }));
    logEvent({ screen_name: 'Login OTP', event_name: 'Entered Successfully' });
    // new users skip the unlock page, which would load this
    void attempt(loadBiometricChoice);
    return await signIn(refresh_token, pin_exists !== true);
  } catch (error) {
    // the device could not store the session
    showNotificationToast('error', undefined, true);
    throw error;
  } finally {
    setEntries({ buttonClicked: false, buttonLoadingProgress: 0 });
  }
};

export const handleTimerCompletion: Action<{ isResendBtn?: boolean }> = ({ params }) =>
  put('authReducer', { isResendBtn: params.isResendBtn === true });

/** Sends the OTP again, by SMS or by a phone call. The countdown to the next try starts even if this fails. */
export const handleOTPResend: Action<ResendParams> = async ({ params }) => {
  const { api, isCall } = params;
  handleTimerCompletion({ params });
  const { authReducer, phoneNumber } = store.getState();
  if (authReducer.otpResetCounter >= RESENDS)
    return showNotificationToast('error', 'You have exceeded maximum resend limit', true);
  put('authReducer', { otpResetCounter: authReducer.otpResetCounter + 1, otp: '' });
  const { phoneNumber: phone_number } = phoneNumber;
  const answer = await submitSignIn({ ...api, url: api?.url ?? '', data: { phone_number, ...api?.data } });
  if (!answer) return undefined;
  keepAwaitedOtp();
  return showNotificationToast(
    'action',
    isCall ? 'You will receive OTP over call shortly.' : 'OTP sent successfully!',
  );
};
