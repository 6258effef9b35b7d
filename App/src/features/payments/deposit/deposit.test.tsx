import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { goBack, navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { entries, setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { loadUserData } from '@/features/shared/user/userData';
import { openAppSignedIn } from '@/testing/app';
import { openNames, topParams } from '@/testing/navigation';
import { sandbox, signInAs } from '@/testing/sandbox';
import { spoil } from '@/testing/spoil';
import { fill, press } from '@/testing/user';

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
});
afterEach(() => {
  vi.restoreAllMocks();
  return act(handleLogout);
});

const open = (...[name, params]: Parameters<typeof navigate>) => act(() => navigate(name, params as never));
const button = (name: string | RegExp) => screen.findByRole<HTMLButtonElement>('button', { name });
const type = (value: string) => fill('How much?', value);
const ways = () => screen.getAllByLabelText(/possible$/).map((icon) => icon.getAttribute('aria-label'));
const stored = () => store.getState().localState.depositInputVal;

test('the amount in the field decides whether it can be deposited, whether typed, added or given', async () => {
  open('DEPOSIT', { depositAmount: 10_00_500 });
  await screen.findByText('You cannot deposit more than ₹10,00,000');
  await type('99.5');
  await screen.findByText('You cannot deposit less than ₹100');
  expect((await button('Deposit ₹99.50')).disabled).toBe(true);

  await press('+500');
  expect((await button('Deposit ₹599.50')).disabled).toBe(false);
  expect(screen.queryByText(/^You cannot/)).toBeNull();
  await type('10,00,000');
  expect((await button('Deposit ₹10,00,000')).disabled).toBe(false);
  expect(ways()).toEqual(['UPI: not possible', 'Bank transfer: possible']);
  await press('+500');
  await screen.findByText('You cannot deposit more than ₹10,00,000');
  expect((await button('Deposit ₹10,00,500')).disabled).toBe(true);
  await type('');
  expect((await button('Deposit')).disabled).toBe(true);
  expect(screen.queryByText(/^You cannot/)).toBeNull();
  expect(ways()).toEqual(['UPI: possible', 'Bank transfer: possible']);
});

test('a user who comes back from the identity check can deposit at once', async () => {
  const prove = async (isRecheckDue: boolean) => {
    await sandbox.identify('9876543210', { isRecheckDue });
    await act(loadUserData);
  };
  await prove(true);
  open('DEPOSIT', {});
  await screen.findByText('Verify your identity first');
  await prove(false);
  await screen.findByText('How much?');
});

test('an amount can be entered although the backend sends no limits', async () => {
  spoil('getAddMoneyLayout', (page) =>
    JSON.parse(JSON.stringify(page), (key, value) => (key === 'wallet' ? null : value)),
  );
  open('DEPOSIT');
  await type('500');
  expect((await button('Deposit ₹500')).disabled).toBe(false);
});

test('the amount of the page for paying is used by all ways to pay', async () => {
  open('GATEWAY', { depositAmount: '12500.5' });
  await screen.findByText('₹12,500.50');
  expect(stored()).toBe('12,500.5');
  open('GATEWAY', {});
  await screen.findByText('How much?');
  expect(openNames()?.at(-1)).toBe('DEPOSIT');
});

test('the first bank transfer creates an account to pay into, and a double press announces it once', async () => {
  open('GATEWAY', { depositAmount: '5000' });
  const way = await button(/^Bank transfer/);
  fireEvent.click(way);
  fireEvent.click(way);
  await screen.findByText('Transfer Details');
  const sent = (await sandbox.arrived('amountDepositPostV2')).map(({ args }) => args);
  const transfer = {
    amount: 5000,
    currency: 'inr',
    gateway_name: 'IDBI',
    gateway_account_type: 'BANK_ACCOUNT',
  };
  expect(sent).toEqual([transfer, { ...transfer, generate_account: true }]);
  await screen.findByLabelText('Amount ₹5,000');
});

test('a transfer that is refused or not answered opens no page, and can be tried again', async () => {
  open('GATEWAY', { depositAmount: '103' });
  await press(/^Bank transfer/);
  await screen.findByText('This amount is not possible by bank transfer');
  open('GATEWAY', { depositAmount: '500' });
  await screen.findByText('₹500');
  await sandbox.fault({ operation: 'amountDepositPostV2', kind: 'drop', times: 1 });
  await press(/^Bank transfer/);
  await screen.findByText('We got no response. You have not paid anything. Please try again');
  expect(openNames()?.at(-1)).toBe('GATEWAY');
  await press(/^Bank transfer/);
  await screen.findByText('Transfer Details');
});

test.each([
  ['leaves what led to the deposit, too', ['WALLET', 'DEPOSIT'], {}, [], false],
  ['leaves one page of an order, which keeps its own', ['TRADE', 'DEPOSIT'], {}, ['TRADE'], true],
  ['leaves one page of a deposit', ['WALLET', 'DEPOSIT', 'BANK_VA'], {}, ['WALLET', 'DEPOSIT'], true],
  [
    'leads to the check that the user has just passed',
    ['WALLET', 'DEPOSIT'],
    { routedFromDigio: true },
    ['WALLET', 'KYC_MAIN'],
    true,
  ],
])('after a declaration, going back %s', async (_, names, deposit, left, isRemembered) => {
  const trade = { pageQuery: 'TradeInput', assetCoinSymbol: 'btc', mode: 'buy' };
  const signs = { TRADE: 'Order type', DEPOSIT: 'How much?', BANK_VA: 'Transfer Details' };
  for (const name of names) {
    open(name, name === 'TRADE' ? trade : name === 'DEPOSIT' ? deposit : undefined);
    if (name in signs) await screen.findByText(signs[name as keyof typeof signs]);
  }
  act(() => setEntries({ is_pmla_form_open: true }));
  await act(async () => goBack());
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', ...left]));
  expect(entries().is_pmla_form_open).toBe(isRemembered);
});

test('an amount in dollars is not stored with the rupees, and is shown beside the account to pay into', async () => {
  open('DEPOSIT', { asset: 'USST' });
  await screen.findByText('Open an account first');
  await act(handleLogout);
  await screen.findByText('Enter your Mobile Number');
  await act(() => signInAs('9876543212'));
  open('DEPOSIT', { asset: 'USST', depositAmount: 50 });
  await screen.findByText('Deposit USD');
  await type('9');
  await screen.findByText('You cannot deposit less than $10');
  await type('1,575.5');
  await press('Deposit $1,575.50');
  await screen.findByText('Transfer Details');
  expect(topParams()).toEqual({ depositAmount: '1575.5', asset: 'USST' });
  await screen.findByText('$1,575.50');
  expect(stored()).toBe('');
});
