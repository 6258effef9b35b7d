/*
 * Drives the signed-in app through `navigate` and checks what typed text survives when a screen
 * that is already open is opened again. Logging out after each test ends the session that the test
 * began.
 */
import { act } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { openNames } from '@/testing/navigation';
import { field, fill, press } from '@/testing/user';

afterEach(() => act(handleLogout));

test('a screen that is opened for another thing starts anew, and stays as it is for the same', async () => {
  await openAppSignedIn();
  const open = (currency: string, more = {}) =>
    act(() => navigate('ADD_WALLET_ADDRESS', { currency, ...more }));
  open('btc');
  await fill('BTC Wallet Name', 'My ledger');
  // `from` is not part of the key that `MainStack` makes for a screen, so the typed name stays.
  // `currency` is part of it, so `eth` below begins with an empty field.
  open('btc', { from: 'elsewhere' });
  expect((await field('BTC Wallet Name')).value).toBe('My ledger');
  open('eth');
  expect((await field('ETH Wallet Name')).value).toBe('');
});

test('the page for a withdrawal stays after it, and still leads back past the check before it', async () => {
  await openAppSignedIn();
  act(() => navigate('WALLET'));
  act(() => navigate<string>('KYC_MAIN'));
  act(() => navigate('WITHDRAW', { routedFromDigio: true }));
  await fill('How much?', '250');
  act(() => navigate('WITHDRAW', { currency: 'inr' }));
  expect((await field('How much?')).value).toBe('250');
  // `KYC_MAIN` was opened between the two pages but is no longer in the stack, so going back ends
  // at `WALLET`.
  await press('Back');
  await vi.waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET']));
});
