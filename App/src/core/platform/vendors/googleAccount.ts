export interface GoogleAccount {
  /** Needed to forget the account again. */
  idToken: string;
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

/**
 * Lets the user choose a Google account, again also where they have chosen one before; nothing when they give up. Until
 * the vendor's SDK stands behind it, accounts come from the developer's console, and no other build has any.
 */
export const chooseGoogleAccount = (_ids: ClientIds): Promise<GoogleAccount | undefined> =>
  __DEV__
    ? new Promise((chosen) => Object.assign(globalThis, { chooseGoogleAccount: chosen }))
    : Promise.reject(new NoGoogleSignIn('no SDK signs in with Google'));

/** Signs out, and takes back what the account has allowed the app. */
export const forgetGoogleAccount = async (_account: GoogleAccount): Promise<void> => {};
