import { Platform } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { chooseGoogleAccount } from './googleAccount';

const GoogleSignin = vi.hoisted(() => ({
  configure: vi.fn(),
  signOut: vi.fn(),
  signIn: async () => ({ data: { user: { email: 'asha@gmail.test' } } }),
}));
vi.mock('./googleSdk', () => ({ googleSdk: { fetch: async () => ({ GoogleSignin }) } }));
afterEach(() => {
  Platform.OS = 'web';
});

test.each([
  ['ios', { web: 'web', ios: 'ios' }, 'chosen'],
  // the SDK would end the app
  ['ios', { web: 'web', ios: '' }, 'Google sign-in is not available on this device'],
  ['android', { web: 'web', ios: '' }, 'chosen'],
  ['android', { web: '', ios: 'ios' }, 'Google sign-in is not available on this device'],
] as const)('on %s with the clients %j: %s', async (system, ids, outcome) => {
  Platform.OS = system as typeof Platform.OS;
  const found = chooseGoogleAccount(ids).then(
    () => 'chosen',
    ({ msg }) => msg,
  );
  expect(await found).toBe(outcome);
});
