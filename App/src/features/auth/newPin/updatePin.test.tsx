import { act, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asLockedUser } from '@/data/rest/tokenHeaders';
import { handleLogout } from '@/data/session/session';
import { mergeField, put } from '@/data/store/put';
import { openAppSignedIn } from '@/testing/app';
import { typeKeys } from '@/testing/keypad';
import { sandbox } from '@/testing/sandbox';

const post = (path: string, data: object) =>
  fetchResponse({ url: clientApi(path), method: 'POST', headers: asLockedUser, data });

/** The user has proved who they are, and may choose a new PIN. */
async function passCheck(): Promise<string> {
  const begun = await post('v2/secure-action/init', { use_case: 'RESET_PIN' });
  const { secure_action_id } = begun.data;
  for (const verification_entity of ['MOBILE', 'EMAIL'])
    await post('v1/secure-action/verify', {
      secure_action_id,
      verification_entity,
      verification_code: '123456',
    });
  return secure_action_id;
}

afterEach(async () => {
  vi.useRealTimers();
  await act(handleLogout);
});

const path = '/api/v2/auth/update_pin';
test.each([
  [
    'whose answer is lost',
    () => sandbox.fault({ path, kind: 'drop' }),
    'We could not confirm your new PIN. Please try to unlock with it.',
    '4321',
  ],
  [
    'on a phone whose clock runs fast',
    () => vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3_600_000 }),
    /^Your new PIN is set/,
    '4321',
  ],
  [
    'that is refused',
    () => sandbox.fault({ path, kind: 'fail', status: 400 }),
    'Something went wrong! Please try again after some time.',
    undefined,
  ],
])(
  'a new PIN %s: the message is true, and the PIN in force unlocks the app',
  async (_, happens, words, pin) => {
    await sandbox.reset();
    await openAppSignedIn();
    act(() => {
      put('phoneNumber', { phoneNumber: '+919876543210' });
      mergeField('authReducer', 'authState', { access_token: '' });
    });
    await screen.findByText('Enter Your PIN');
    const secureActionUUID = await passCheck();
    act(() => navigate('RESET_ACTIVITY_PIN', { secureActionUUID }));
    await screen.findByText('Choose a 4 digit PIN');
    await typeKeys('4321');
    await screen.findByText('Confirm 4 digit PIN');
    await happens();
    await typeKeys('4321');
    await screen.findByText(words);
    vi.useRealTimers();
    if (!pin) return void screen.getByText('Confirm 4 digit PIN');
    expect(screen.queryByText('Confirm 4 digit PIN')).toBeNull();
    await typeKeys(pin);
    await screen.findByRole('tab', { name: 'Home' });
  },
);
