import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import {
  useAuthNumberInput,
  useAuthNumberVerify,
  useAuthOTPInput,
  useAuthOTPNumber,
  useAuthOTPResendBtn,
  useAuthOTPResendTimer,
  useAuthOTPVerify,
  useAuthPinAttempts,
  useAuthPinInput,
  useAuthPinLogo,
  useAuthPinLottie,
  useTOSBottomSheet,
  useTOSButton,
  useTOSCheckBox,
} from './hooks';
import { handleInputUpdate } from './keypad';
import { routes } from './routes';
import { handlePhoneVerify, handleTOS } from './signIn/phoneNumber';
import { handleOTPResend, handleOTPVerify, handleTimerCompletion } from './signIn/verifyOtp';
import { handleAllowBiometric, handleSkipBiometric } from './unlock/biometrics';
import { handleForgotPin } from './unlock/forgotPin';
import { useExperiments } from './unlock/warmUp';

export const auth = fragment({
  routes,
  components: {
    ...later(() => import('./widgets'), ['fullScreenCarousel', 'onboardingCarouselSlide']),
  },
  actions: {
    allowBiometric: handleAllowBiometric,
    forgotPin: handleForgotPin,
    resendOTP: { run: handleOTPResend, logs: false },
    skipBiometric: handleSkipBiometric,
    timerCompletion: { run: handleTimerCompletion, logs: false },
    tos: { run: handleTOS, logs: false },
    updateInput: { run: handleInputUpdate, logs: false },
    verifyOTP: handleOTPVerify,
    verifyPhone: handlePhoneVerify,
  },
  live: { useExperiments },
  hooks: {
    auth_numberInput_main: useAuthNumberInput,
    auth_numberVerify_main: useAuthNumberVerify,
    auth_otpInput_main: useAuthOTPInput,
    auth_otpNumber_main: useAuthOTPNumber,
    auth_otpResendBtn_main: useAuthOTPResendBtn,
    auth_otpResendTimer_main: useAuthOTPResendTimer,
    auth_otpVerify_main: useAuthOTPVerify,
    auth_pinAttempts_main: useAuthPinAttempts,
    auth_pinInput_main: useAuthPinInput,
    auth_pinLogo_main: useAuthPinLogo,
    auth_pinLottie_main: useAuthPinLottie,
    tos_bottomSheet_main: useTOSBottomSheet,
    tos_button_main: useTOSButton,
    tos_checkBox_main: useTOSCheckBox,
  },
});
