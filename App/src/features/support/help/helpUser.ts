import { type RootState, store } from '@/data/store/store';

/** Who asks for help. Empty while the app is locked, because anybody may hold the phone then. */
export function helpUser({ authReducer, user, phoneNumber }: RootState = store.getState()) {
  if (!authReducer.authState.access_token) return {};
  const { email, full_name } = user.userInfo;
  return { email, full_name, phoneNumber: phoneNumber.phoneNumber };
}
