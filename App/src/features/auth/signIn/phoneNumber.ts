import type { ActionDescriptor } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { logEvent } from '@/core/telemetry/log';
import { setAuthPhoneButtonLoadingProgress } from '@/data/store/authReducer';
import { setMobileNumber } from '@/data/store/phoneNumber';
import { store } from '@/data/store/store';
import { updateLocalState } from '@/sdui/kit/componentState';
import { ask, onSignInService, type SignInParams, withCountryCode } from './requests';

const typedDigits = () => store.getState().user.phoneNumber;

/** The buttons of the page show that a request is under way, and take no press meanwhile. */
async function whileBusy(work: () => Promise<unknown>) {
  store.dispatch(setAuthPhoneButtonLoadingProgress(99));
  try {
    await work();
  } finally {
    store.dispatch(setAuthPhoneButtonLoadingProgress(0));
  }
}

/** Has an OTP sent to the number. */
export const handlePhoneVerify = ({ params = {} }: ActionDescriptor) =>
  whileBusy(async () => {
    const { api, eventDetails } = params as SignInParams;
    logEvent(eventDetails);
    const phone_number = withCountryCode(typedDigits());
    const answer = await ask({
      ...api,
      url: onSignInService(api?.url),
      data: { phone_number, ...api?.data },
    });
    updateLocalState('showTOSBottomSheet', false);
    if (!answer) return;
    store.dispatch(setMobileNumber(phone_number));
    navigate('OTP');
  });

/**
 * Asks whether the owner of the number must agree to terms first, which the page then shows, or (with a POST) tells
 * that he has. When nothing more is to be agreed to, the OTP is sent as `params.params` say.
 */
export const handleTOS = ({ params = {} }: ActionDescriptor) =>
  whileBusy(async () => {
    const { api, params: sendOtp } = params as SignInParams & { params?: SignInParams };
    const isAgreed = api?.method === 'POST';
    const digits = typedDigits();
    const answer = await ask({
      ...api,
      url: onSignInService(api?.url).replace(':id', digits),
      data: isAgreed ? { ...api.data, phone_number: withCountryCode(digits) } : undefined,
    });
    if (!answer) return;
    if (isAgreed) updateLocalState('authTOSToken', answer.data?.tos_token);
    else if (answer.data?.authTos) return updateLocalState('showTOSBottomSheet', true);
    await handlePhoneVerify({ params: sendOtp });
  });
