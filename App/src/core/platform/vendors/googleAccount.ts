import { Platform } from 'react-native';
import { googleSdk } from './googleSdk';

export interface GoogleAccount {
  user: { email: string };
}
interface ClientIds {
  web: string;
  ios: string;
}

export class NoGoogleSignIn extends Error {
  /** For the user. */
  readonly msg = 'Google sign-in is not available on this device';
}

/** In a browser, accounts come from the developer's console, and no other build has any. */
const standIn = (): Promise<GoogleAccount> =>
  __DEV__
    ? new Promise((chosen) => Object.assign(globalThis, { chooseGoogleAccount: chosen }))
    : Promise.reject(new NoGoogleSignIn('browsers do not sign in with Google'));

async function loadSdk({ web, ios }: ClientIds) {
  // an iPhone's SDK ends the app when it has no client id of its own
  if (!web || (Platform.OS === 'ios' && !ios))
    throw new NoGoogleSignIn('the build names no client of Google');
  try {
    return await googleSdk!.fetch();
  } catch (cause) {
    throw new NoGoogleSignIn('the app was built without the sign-in with Google', { cause });
  }
}

/** Lets the user choose a Google account, again also where they have chosen one before; nothing when they give up. */
export async function chooseGoogleAccount(ids: ClientIds): Promise<GoogleAccount | undefined> {
  if (!googleSdk) return standIn();
  const { GoogleSignin } = await loadSdk(ids);
  GoogleSignin.configure({ webClientId: ids.web, iosClientId: ids.ios });
  // else the last account is taken, and nobody is asked
  await GoogleSignin.signOut();
  const { data } = await GoogleSignin.signIn();
  return data ? { user: { email: data.user.email } } : undefined;
}

/** Signs out, and takes back what the account has allowed the app. */
export async function forgetGoogleAccount(): Promise<void> {
  await googleSdk?.content?.GoogleSignin.revokeAccess();
}
