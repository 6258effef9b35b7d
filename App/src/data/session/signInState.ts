import type { SignInState } from '@/core/navigation/routes';
import type { AuthState } from '@/data/store/authReducer';
import { useStore } from '@/data/store/useStore';

export function signInState({ access_token, refresh_token, isNewUser }: AuthState): SignInState {
  if (!refresh_token) return 'signedOut';
  if (access_token) return 'signedIn';
  return isNewUser ? 'newUser' : 'locked';
}

export const useSignInState = () => useStore(({ authReducer }) => signInState(authReducer.authState));
