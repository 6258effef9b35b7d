import { type RootState, store } from '@/data/store/store';

/** Who asks for help. Nothing on a locked app, which anybody may hold in their hands. */
export function helpUser({ authReducer, user, phoneNumber }: RootState = store.getState()) {
  if (!authReducer.authState.access_token) return {};
  const { email, full_name } = user.userInfo;
  return { email, full_name, phoneNumber: phoneNumber.phoneNumber };
}
