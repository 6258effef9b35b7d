import { act, screen, waitFor, within } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { sandbox, signInAs } from '@/testing/sandbox';
import { fill, press, pressOn } from '@/testing/user';

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
  await act(handleLogout);
  await act(() => signInAs('9876543212'));
});
afterEach(() => act(handleLogout));

test('a confirmed withdrawal of dollars can no longer be cancelled in vain, and ends when its amount changes', async () => {
  act(() => navigate('DYNAMIC', { page: 'US_WITHDRAWAL' }));
  await fill('How much?', '50');
  await press('Withdraw $50');
  await fill('SWIFT code', 'HDFCINBB');
  const release = sandbox.hold('/api/v2/secure-action/init');
  await pressOn(within(screen.getByRole('dialog')).getByText('Withdraw $50'));
  await waitFor(() => expect(screen.queryByText('Cancel')).toBeNull());
  await fill('How much?', '20');
  screen.getByRole('button', { name: 'Withdraw $20', busy: true });
  release();
  await screen.findByRole('button', { name: 'Withdraw $20', busy: false });
  expect(screen.queryByText('Enter your PIN')).toBeNull();
});
