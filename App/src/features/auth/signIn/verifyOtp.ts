import type { ActionDescriptor } from '@/core/layout';
import { engagement } from '@/core/platform/vendors/engagement';
import { toAccount } from '@/core/telemetry/analytics';
import { logEvent, logService } from '@/core/telemetry/log';
import { signIn } from '@/data/session/session';
import { setIsResendBtn, setOTP, setOTPResetCounter } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { componentState, getLocalState, updateLocalState } from '@/sdui/kit/componentState';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { ask, type SignInParams } from './requests';

const RESENDS = 3;

/** Signs in with the typed OTP. The page that follows, for the PIN or for a new one, opens by itself. */
export async function handleOTPVerify({ params = {} }: ActionDescriptor) {
  const { api, eventDetails } = params as SignInParams;
  logEvent(eventDetails);
  const { authReducer, phoneNumber } = store.getState();
  const { otp, referralInformation } = authReducer;
  if (!/^\d{6}$/.test(otp)) return showNotificationToast('error', 'OTP Submit Rejected', true);
  // an OTP that comes by SMS is sent by itself, and the user may be as quick
  if (componentState().buttonLoadingProgress) return undefined;

  const consent = getLocalState('authTOSToken');
  const referral_additional_data = referralInformation.refInfo;
  logService({ name: 'OTP Api Request Body', allProperties: { referral_additional_data } });
  updateLocalState('buttonLoadingProgress', 99);
  const screen = thisScreen();
  try {
    const answer = await ask(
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
      // only a code that was wrong is counted as a try: another one must be typed
      ({ data }) => data?.errors && store.dispatch(setOTP('')),
    );
    // whoever has gone back wants to sign in with another number
    if (!answer || !screen.isInFront()) return undefined;
    const { refresh_token, phone_number: Phone, user_uuid: Identity, pin_exists } = answer.data ?? {};
    if (!refresh_token) return showNotificationToast('error', answer.msg, true);
    toAccount('crypto', (account) => engagement.login(account, { Phone, Identity }));
    logEvent({ screen_name: 'Login OTP', event_name: 'Entered Successfully' });
    return await signIn(refresh_token, pin_exists !== true);
  } catch (error) {
    // the phone did not keep the session
    showNotificationToast('error', undefined, true);
    throw error;
  } finally {
    updateLocalState('buttonLoadingProgress', 0);
  }
}

export const handleTimerCompletion = ({ params }: ActionDescriptor) =>
  void store.dispatch(setIsResendBtn(params?.isResendBtn === true));

/** Has the OTP sent again, or told in a call. The countdown to the next time starts in any case. */
export async function handleOTPResend(descriptor: ActionDescriptor) {
  const { api, isCall } = (descriptor.params ?? {}) as SignInParams;
  handleTimerCompletion(descriptor);
  const { authReducer, phoneNumber } = store.getState();
  if (authReducer.otpResetCounter >= RESENDS)
    return showNotificationToast('error', 'You have exceeded maximum resend limit', true);
  store.dispatch(setOTPResetCounter(authReducer.otpResetCounter + 1));
  store.dispatch(setOTP(''));
  const { phoneNumber: phone_number } = phoneNumber;
  const answer = await ask({ ...api, url: api?.url ?? '', data: { phone_number, ...api?.data } });
  if (answer)
    showNotificationToast(
      'action',
      isCall ? 'You will receive OTP over call shortly.' : 'OTP sent successfully!',
    );
  return undefined;
}
