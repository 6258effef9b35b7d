import type { AuthState } from '@/data/store/authReducer';
import { useStore } from '@/data/store/useStore';

/**
 * - signedOut: the phone number and its OTP are asked for
 * - newUser: signed in with a number that has no PIN yet
 * - locked: the PIN or biometrics are asked for
 */
export type SignInState = 'signedOut' | 'newUser' | 'locked' | 'signedIn';

export function signInState({ access_token, refresh_token, isNewUser }: AuthState): SignInState {
  if (!refresh_token) return 'signedOut';
  if (access_token) return 'signedIn';
  return isNewUser ? 'newUser' : 'locked';
}

export const useSignInState = () => useStore(({ authReducer }) => signInState(authReducer.authState));
