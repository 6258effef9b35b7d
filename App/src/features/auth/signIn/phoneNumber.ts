import type { Action } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { onSignInService, type SignInParams, submitSignIn, withCountryCode } from '@/features/auth/requests';
import { runAction } from '@/sdui/kit/runAction';
import { keepAwaitedOtp } from './awaitedOtp';

const typedDigits = () => store.getState().user.phoneNumber;

/** The buttons of the page show that a request is under way, and take no press meanwhile. */
async function whileBusy(work: () => Promise<unknown>) {
  put('authReducer', { authPhoneButtonLoadingProgress: 99 });
  try {
    await work();
  } finally {
    put('authReducer', { authPhoneButtonLoadingProgress: 0 });
  }
}

/** Has an OTP sent to the number. */
export const handlePhoneVerify: Action<SignInParams> = ({ params: { api } }) =>
  whileBusy(async () => {
    const phone_number = withCountryCode(typedDigits());
    const answer = await submitSignIn({
      ...api,
      url: onSignInService(api?.url),
      data: { phone_number, ...api?.data },
    });
    // the owner of another number has to tick the terms themselves
    setEntries({ showTOSBottomSheet: false, tosCheckBoxList: {} });
    if (!answer) return;
    put('phoneNumber', { phoneNumber: phone_number });
    setEntries({ userPhoneNumber: phone_number });
    navigate('OTP');
    keepAwaitedOtp();
  });

/**
 * Asks whether the owner of the number has to agree to terms, and shows them if so. With a POST it tells the service
 * that they have agreed. When no terms are left, it sends the OTP as `params.params` say.
 */
export const handleTOS: Action<SignInParams & { params?: SignInParams }> = ({
  params: { api, params: sendOtp },
}) =>
  whileBusy(async () => {
    const isAgreed = api?.method === 'POST';
    const digits = typedDigits();
    const phone_number = withCountryCode(digits);
    const answer = await submitSignIn({
      ...api,
      url: onSignInService(api?.url).replace(':id', digits),
      data: isAgreed ? { ...api.data, phone_number } : undefined,
    });
    if (!answer) return;
    if (isAgreed) setEntries({ authTOSToken: answer.data?.tos_token, authTOSNumber: phone_number });
    else if (answer.data?.authTos) return setEntries({ showTOSBottomSheet: true });
    await runAction('verifyPhone', { params: sendOtp });
  });
