import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';

afterEach(() => act(handleLogout));

test('a screen that is opened for another thing starts anew, and stays as it is for the same', async () => {
  await openAppSignedIn();
  const open = (currency: string, more = {}) =>
    act(() => navigate('ADD_WALLET_ADDRESS', { currency, ...more }));
  const name = (coin: string) => screen.findByLabelText<HTMLInputElement>(`${coin} Wallet Name`);
  open('btc');
  fireEvent.change(await name('BTC'), { target: { value: 'My ledger' } });
  open('btc', { from: 'elsewhere' });
  expect((await name('BTC')).value).toBe('My ledger');
  open('eth');
  expect((await name('ETH')).value).toBe('');
});
