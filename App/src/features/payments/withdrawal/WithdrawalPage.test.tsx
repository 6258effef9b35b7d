import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { openNames } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { spoil } from '@/testing/spoil';
import { fill, press } from '@/testing/user';

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
});
afterEach(() => act(handleLogout));
afterEach(() => vi.restoreAllMocks());

test('a withdrawal cannot exceed the balance, and a user who does not confirm it returns to the amount', async () => {
  act(() => navigate('WITHDRAW'));
  await fill('How much?', '5,00,000');
  await screen.findByText('This amount is higher than your wallet balance');
  await fill('How much?', '250');
  await press('Withdraw ₹250');
  await screen.findByText('250 would be withdrawn to the below bank account');
  fireEvent.keyUp(document, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByText('Confirm your withdrawal')).toBeNull());
  await screen.findByRole('button', { name: 'Withdraw ₹250' });
});

test('a field without an amount looks empty when the user leaves it', async () => {
  act(() => navigate('WITHDRAW'));
  await fill('How much?', '.');
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'How much?' });
  fireEvent.blur(field);
  expect(field.value).toBe('');
});

test('a withdrawal that comes back without an id is told as failed, and confirms nothing', async () => {
  spoil('amountWithdrawPost', () => ({ success: true, data: {} }));
  act(() => navigate('WITHDRAW'));
  await fill('How much?', '250');
  await press('Withdraw ₹250');
  await screen.findByText('Something went wrong');
  expect(screen.queryByText('Is this right?')).toBeNull();
});

test('a reload after a withdrawal leads to the wallet, which lists it, and not to an empty form', async () => {
  // as the address tells it
  act(() => navigate<string>('WITHDRAW', { showSuccessBottomSheet: 'true', currency: 'inr' }));
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET']));
});
