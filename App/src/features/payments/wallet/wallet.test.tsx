import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { store } from '@/data/store/store';
import { openAppSignedIn } from '@/testing/app';
import { openNames } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { spoil } from '@/testing/spoil';
import { press } from '@/testing/user';

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
});
afterEach(() => act(handleLogout));
afterEach(() => vi.restoreAllMocks());

test.each([
  ['home, after a deposit', true, ['DASHBOARD']],
  ['to the screen before', false, ['DASHBOARD', 'ORDERS']],
])('going back from the wallet leads %s', async (_, isUpi, left) => {
  act(() => navigate('ORDERS'));
  act(() => navigate('WALLET', { isUpi }));
  await screen.findByText('Deposits and withdrawals');
  await press('Back');
  await waitFor(() => expect(openNames()).toEqual(left));
  expect(store.getState().upi.isUpi).toBe(false);
});

test.each([
  ['WALLET', 'getWalletLayout'],
  ['TRANSACTION_HISTORY', 'getLayout'],
] as const)('%s shows its only tab, even if its key is unknown', async (page, operation) => {
  spoil(operation, (answer) => JSON.parse(JSON.stringify(answer).replaceAll('"key":"crypto"', '"key":null')));
  act(() => navigate(page));
  await screen.findAllByText(/^Deposit by /);
});

test('who has no coins sees what they have paid in', async () => {
  spoil('fetchPortfolioAPIv2', () => ({
    portfolio_balance: [],
    portfolio_summary: { inr_free_balance: 700, total_inr_deposit: 5100 },
  }));
  act(() => navigate('WALLET'));
  await press('Total deposits and withdrawals');
  await screen.findByText('₹5,100.00');
});
