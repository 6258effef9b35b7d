import { act } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { field, fill } from '@/testing/user';

afterEach(() => act(handleLogout));

test('a screen that is opened for another thing starts anew, and stays as it is for the same', async () => {
  await openAppSignedIn();
  const open = (currency: string, more = {}) =>
    act(() => navigate('ADD_WALLET_ADDRESS', { currency, ...more }));
  open('btc');
  await fill('BTC Wallet Name', 'My ledger');
  open('btc', { from: 'elsewhere' });
  expect((await field('BTC Wallet Name')).value).toBe('My ledger');
  open('eth');
  expect((await field('ETH Wallet Name')).value).toBe('');
});
