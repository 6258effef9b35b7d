import { setAuthPin, setOTP } from './authReducer';
import type { StoreAction } from './slice';
import { setHeaderToaster, setUserPhoneNumber } from './user';

/** Where the keypad of a layout may write what is typed, by the name that the layout gives. */
export const keyToReduxActionMap: Readonly<Record<string, (typed: string) => StoreAction>> = {
  authOTP: setOTP,
  authPin: setAuthPin,
  headerToaster: setHeaderToaster,
  userPhoneNumber: setUserPhoneNumber,
};
