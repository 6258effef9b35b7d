import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { calculatedENV } from '@/core/config/settings';
import { navigate } from '@/core/navigation/navigation';
import { credentials } from '@/core/storage/credentials';
import { Storage } from '@/core/storage/storage';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { authState, handleLogout, signIn } from '@/data/session/session';
import { mergeField } from '@/data/store/put';
import { openApp } from '@/testing/app';
import { typeKeys } from '@/testing/keypad';
import { sandbox } from '@/testing/sandbox';

vi.mock('@/core/platform/biometrics', () => ({ biometrics: async () => 'face' }));

const VERIFY = '/auth/api/v1/verify/biometric';
const home = () => screen.findByRole('tab', { name: 'Home' });
const lock = () => act(async () => mergeField('authReducer', 'authState', { access_token: '' }));

/** Signs in, and accepts the offer that comes before the first PIN. */
async function turnOn() {
  await sandbox.reset();
  const { data } = await fetchResponse({
    url: `${calculatedENV('OV_AUTH_API_URL')}/api/v1/verify/auth`,
    method: 'POST',
    data: { phone_number: '+919876543210', proof: '123456' },
  });
  await openApp();
  await act(() => signIn(data.refresh_token, false));
  fireEvent.click(await screen.findByText('Turn on'));
  await screen.findByText('Enter Your PIN');
  await typeKeys('1234');
  await home();
  await waitFor(() => expect(authState().isBioFlagEnabled).toBe('TRUE'));
  // for the next start
  expect(Storage.getItem('bioFlag')).toBe('TRUE');
}

beforeEach(turnOn);
afterEach(async () => {
  vi.restoreAllMocks();
  await act(handleLogout);
});

test('a finger or face unlocks the app until the user turns that off with the PIN', async () => {
  await lock();
  await home();

  act(() => navigate('BIO_PERM'));
  await screen.findByText('Please confirm it is you.');
  await typeKeys('9999');
  await screen.findByText('Incorrect PIN');
  expect(await credentials.read('bioToken')).toBeTruthy();
  await typeKeys('1234');
  await waitFor(() => expect(authState().isBioFlagEnabled).toBe('FALSE'));
  expect(await credentials.read('bioToken')).toBeNull();
});

const read = () => vi.spyOn(credentials, 'read');
const refusal = { kind: 'fail', status: 403, message: 'Not from here' };
const RETRIES = 'Max Retry Exceeded, Please try Forgot PIN';
test.each([
  ['the service no longer knows', () => sandbox.reset(), RETRIES],
  ['the service refuses', () => sandbox.fault({ path: VERIFY, ...refusal }), refusal.message],
  ['is gone, as after another finger', () => read().mockResolvedValueOnce(null), 'Please use your PIN.'],
])('the secret that %s is deleted, and the user unlocks with the PIN', async (_, happens, words) => {
  await happens();
  await lock();
  await screen.findByText(words);
  await waitFor(async () => expect(await credentials.read('bioToken')).toBeNull());
  expect(authState().isBioFlagEnabled).toBe('FALSE');
  await typeKeys('1234');
  await home();
});

test('a user whose session the service has ended signs in anew', async () => {
  await act(async () => mergeField('authReducer', 'authState', { access_token: '', refresh_token: 'ended' }));
  await screen.findByText('Enter your Mobile Number');
});

test('a user who does not show a finger or face unlocks with the PIN, and is asked again the next time', async () => {
  const asked = read().mockRejectedValueOnce(new Error('declined'));
  await lock();
  await waitFor(() => expect(asked).toHaveBeenCalled());
  await typeKeys('1234');
  await home();
  await lock();
  await home();
});
