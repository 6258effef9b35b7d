import { put } from './put';

/** Where the keypad of a layout may write what is typed, by the name that the layout gives. */
export const keyToReduxActionMap: Readonly<Record<string, (typed: string) => void>> = {
  authOTP: (otp) => put('authReducer', { otp }),
  authPin: (authPin) => put('authReducer', { authPin }),
  headerToaster: (toasterError) => put('user', { toasterError }),
  userPhoneNumber: (phoneNumber) => put('user', { phoneNumber }),
};
