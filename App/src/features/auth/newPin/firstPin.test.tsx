import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { calculatedENV } from '@/core/config/settings';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { handleLogout, signIn } from '@/data/session/session';
import { openApp } from '@/testing/app';
import { sandbox } from '@/testing/sandbox';

afterEach(() => act(handleLogout));

test('a new user takes part in experiments before the app has ever been locked', async () => {
  await sandbox.reset();
  const { data } = await fetchResponse({
    url: `${calculatedENV('OV_AUTH_API_URL')}/api/v1/verify/auth`,
    method: 'POST',
    data: { phone_number: '+918123456789', proof: '123456' },
  });
  await openApp();
  await act(() => signIn(data.refresh_token, true));
  await screen.findByText('Choose a 4 digit PIN');
  await waitFor(async () => expect(await sandbox.arrived('getXPServices')).toHaveLength(1));
});
