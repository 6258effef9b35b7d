import { inTurn, sleep } from '@/core/async';
import { device } from '@/core/platform/device';
import { credentials } from '@/core/storage/credentials';
import { Storage } from '@/core/storage/storage';
import { attempt } from '@/core/telemetry/attempt';
import { handleError } from '@/core/telemetry/errors';
import { visitStore } from '@/data/cloud/documentStore';
import type { AuthState } from '@/data/store/authReducer';
import { mergeField, put } from '@/data/store/put';
import { clearStore, store } from '@/data/store/store';
import { tellSession } from './events';
import { isTokenExpired } from './tokens';

export const authState = (): AuthState => store.getState().authReducer.authState;

/**
 * Returns a function that tells later whether the same user is still signed in. Call it before you use an answer that
 * took its time.
 */
export function sameSession(): () => boolean {
  const { refresh_token } = authState();
  return () => authState().refresh_token === refresh_token;
}

/**
 * Returns a function that tells later whether what was begun now may still be sent: not once the user has signed out, or
 * the app was locked. What was begun before the sign-in, or on a locked app, needs neither.
 */
export function openSession(): () => boolean {
  const { access_token, refresh_token } = authState();
  const isSame = sameSession();
  return () => (!refresh_token || isSame()) && (!access_token || !!authState().access_token);
}

/** Changes of the stored credentials run one after the other, so that the last one wins. */
const onDevice = inTurn();

/** The refresh token on the device: empty when there is none, undefined when the device does not let us read it. */
async function storedRefreshToken(): Promise<string | undefined> {
  // a phone's keystore may be busy just after the start
  for (const wait of [0, 300, 1000]) {
    await sleep(wait);
    try {
      return (await credentials.read('Refresh')) ?? '';
    } catch (error) {
      handleError(error);
    }
  }
  return undefined;
}

/** Brings back the session of the last launch. Draw the first screen when this has settled, as it always does. */
export async function getAuth(): Promise<void> {
  const stored = await storedRefreshToken();
  const isNewUser = Storage.getItem<boolean>('isNewUser');
  // an iPhone keeps the token of an app that was deleted, and nothing else of it
  const isOrphan = device.platform === 'ios' && isNewUser === undefined;
  const refresh_token = stored && !isOrphan && !isTokenExpired(stored) ? stored : '';
  // each session leaves this mark until the user signs out. Without it, this may be a visitor who has loaded the page again
  const hadSession = stored || isNewUser !== undefined;
  if (stored !== undefined && !refresh_token) {
    // the session is over: the next user must not find what it has left on the device
    if (hadSession) await handleLogout();
    // the number for which a visitor has asked an OTP
    else put('phoneNumber', { phoneNumber: '' });
  }
  mergeField('authReducer', 'authState', { isNewUser: !!refresh_token && isNewUser === true, refresh_token });
}

/** Begins a session with the refresh token that the OTP has brought. A new user has no PIN yet. */
export async function signIn(refresh_token: string, isNewUser: boolean): Promise<void> {
  await onDevice(() => credentials.write('Refresh', refresh_token));
  // a user who closes the app before they have set a PIN must not be asked for one at the next start
  Storage.setItem('isNewUser', isNewUser);
  mergeField('authReducer', 'authState', { isNewUser, refresh_token });
}

let lastUnlock: Promise<string> | undefined;

/** The access token of the last unlock, maybe of an earlier launch: good for pages that load ahead of the next. */
export function lastAccessToken(): Promise<string> {
  lastUnlock ??= credentials.read('prevAt').then(
    (token) => token ?? '',
    () => '',
  );
  return lastUnlock;
}

/**
 * Unlocks with the access token that the PIN or biometrics have brought; `firestore_token` came with it, and signs the
 * user in to the cloud documents. Give it the refresh token with which the check was sent. It returns false when the
 * user has signed out since then, or when the access token has expired.
 */
export function unlock(
  answer: Pick<AuthState, 'access_token' | 'refresh_token' | 'userId'> & { firestore_token?: string },
): boolean {
  const { access_token, refresh_token, userId, firestore_token } = answer;
  if (authState().refresh_token !== refresh_token || isTokenExpired(access_token)) return false;
  lastUnlock = Promise.resolve(access_token);
  void attempt(() => onDevice(() => credentials.write('prevAt', access_token)));
  Storage.setItem('isNewUser', false);
  // first, so that what follows the user's documents finds them signed in
  visitStore(userId, firestore_token);
  mergeField('authReducer', 'authState', { access_token, userId, isNewUser: false });
  return true;
}

/** A service refused this access token: the user must unlock again, unless there is a newer one. */
export function accessRefused(token: string | undefined): boolean {
  if (token !== authState().access_token) return false;
  mergeField('authReducer', 'authState', { access_token: '' });
  return true;
}

/**
 * The sign-in service refused a request with these header values. If a token of the session is among them, the user is
 * signed out.
 */
export function sessionRefused(sent: readonly string[]): void {
  const { access_token, refresh_token } = authState();
  if ([access_token, refresh_token].some((token) => token && sent.includes(token))) void handleLogout();
}

/** Signs the user out. The tokens go first, and a step that fails does not stop the others. */
export async function handleLogout(): Promise<void> {
  const steps: (() => unknown)[] = [
    () => mergeField('authReducer', 'authState', { access_token: '', refresh_token: '', isNewUser: false }),
    () => onDevice(() => credentials.clear().catch(credentials.clear)),
    () => Storage.clear(),
    clearStore,
    () => tellSession('ended'),
  ];
  lastUnlock = Promise.resolve('');
  await Promise.all(steps.map((step) => attempt(step)));
}
