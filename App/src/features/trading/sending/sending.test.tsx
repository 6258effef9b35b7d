/*
 * Runs the sending pages inside the whole signed-in app against a sandbox backend, and checks what
 * the user sees as well as which requests arrived. The sandbox can fail, drop or hold an
 * operation, while spoil changes the answer that the app gets. The first tests cover saving,
 * choosing and deleting addresses; the later ones start at the preview through transfer() and make
 * sure that one transfer is announced once, whatever the user or the network does meanwhile.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { currentRoute, dispatch, goBack, navigate, rootState } from '@/core/navigation/navigation';
import { receiveSms } from '@/core/platform/sms';
import { ADD_CRYPTO_WALLET, GET_CRYPTO_WALLET } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { send } from '@/data/graphql/send';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { typeKeys } from '@/testing/keypad';
import { sandbox } from '@/testing/sandbox';
import { spoil } from '@/testing/spoil';
import { fill, press, pressOn } from '@/testing/user';
import type { WalletAddress } from './addresses';

// the app fetches them when they are first shown, for which a busy machine takes its time
beforeAll(() => import('@/features/trading/screens'));

// The sandbox is reset before the app opens, so that the app loads fresh data and the counts of
// arrived requests start at nothing.
beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
});
// The mocks go first, so that the logout runs against the real functions; the returned promise
// makes the runner wait for it.
afterEach(() => {
  vi.restoreAllMocks();
  return act(handleLogout);
});

/**
 * The label sits in an element inside the button, so the search climbs to the button itself, which
 * carries the disabled state.
 */
const button = async (name: string) => (await screen.findByText(name)).closest('button')!;
const isOff = (element: HTMLElement) => element.getAttribute('aria-disabled') === 'true';

const BITCOIN = 'bc1q5x7k2v9m3t8r4w6y0n2p5s7d9f3g6h8j4l0z2c';
const ETHEREUM = '0x52908400098527886E0F7030069857D2E4169EE7';

test('an address is saved for the coin that the user has come from, and for no other', async () => {
  // after a reload the parameter has this name
  act(() => navigate('ADD_WALLET_ADDRESS', { symbol: 'ETH' } as object));
  await fill('ETH Wallet Name', 'Ledger');
  // a phone that corrects the address sends the coins to nobody
  expect(screen.getByPlaceholderText('Add ETH Address').getAttribute('autocorrect')).toBe('off');
  await fill('ETH Wallet Address', BITCOIN);
  // The fault holds for one request: the first press gets no usable verdict and asks for another
  // try, and the second gets a real one, which refuses this address for ETH.
  await sandbox.fault({ operation: 'validateAddress', kind: 'empty', times: 1 });
  await press('Save');
  await screen.findByText('We could not check the address. Please try again');
  await press('Save');
  await screen.findByText('Please Enter Valid Address');

  // An answer without a verdict must not count as a valid address: the form is emptied, and no
  // request to add the address may arrive.
  spoil('validateAddress', () => ({ data: {} }));
  await fill('ETH Wallet Name', 'Ledger');
  await fill('ETH Wallet Address', ETHEREUM);
  await press('Save');
  await waitFor(() => expect(screen.getByPlaceholderText('Add ETH Address')).toHaveProperty('value', ''));
  expect(await sandbox.arrived('addCryptoWalletAddress')).toHaveLength(0);
  vi.restoreAllMocks();

  // These entries are left unsaved on purpose. Moving to another coin must not carry them over, or
  // an ETH address could be saved for BTC.
  await fill('ETH Wallet Name', 'Ledger');
  await fill('ETH Wallet Address', ETHEREUM);
  act(() => navigate('ADD_WALLET_ADDRESS', { currency: 'btc' }));
  expect(await screen.findByPlaceholderText('Add BTC Address')).toHaveProperty('value', '');

  act(() => navigate('ADD_WALLET_ADDRESS', { currency: 'eth' }));
  await fill('ETH Wallet Name', 'A name that is much too long');
  await fill('ETH Wallet Name', 'Ledger');
  // The blank and the line break stand for a careless paste; the request below has to hold the
  // bare address.
  await fill('ETH Wallet Address', ` ${ETHEREUM}\n`);
  await fill('ETH Wallet Tag', '4711');
  await press('Save');
  await screen.findByText('Address Added Succesfully');
  // The second name, not the overlong first one, has to arrive, along with the tag and the coin in
  // lower case.
  const [added] = await sandbox.arrived('addCryptoWalletAddress');
  const wallet = { currency: 'eth', address: ETHEREUM, addressTag: '4711', userLabel: 'Ledger' };
  expect(added?.args).toMatchObject(wallet);
});

test('a list of addresses that fails is not shown as empty; a new address cannot be used yet', async () => {
  // Just the first request fails, so "Try again" has to lead to a real answer.
  await sandbox.fault({ operation: 'getCryptoWalletDetails', kind: 'fail', times: 1 });
  act(() => navigate('SEND_CRYPTO', { currency: 'eth' }));
  await press('Try again');
  await screen.findByText('ETH Wallet Address');

  // The address is added behind the back of the open page, which learns of it only by loading
  // again. Going to the orders and back brings that about.
  await send(ADD_CRYPTO_WALLET, { address: ETHEREUM, userLabel: 'Ledger', currency: 'eth' });
  act(() => navigate('ORDERS'));
  act(() => goBack());
  await fill('Enter amount', '0.1');
  await screen.findByText('The wallet address will be activated in 24 hrs.');
  expect(isOff(await button('Next'))).toBe(true);
});

test('coins go to the chosen one of several addresses, and all of them but the fee of the network', async () => {
  // The second address copies the first except for its id, label and text, so a mix-up shows in
  // the id that is sent. The numeric label checks that a label which is not a string is still
  // shown as "2024".
  spoil('getCryptoWalletDetails', ({ data: [first] }: { data: object[] }) => ({
    data: [first, { ...first, crypto_withdraw_address_uuid: 'other', user_label: 2024, address: 'bc1other' }],
  }));
  act(() => navigate('SEND_CRYPTO', { currency: 'btc' }));
  fireEvent.click(await screen.findByText('Change Address'));
  fireEvent.click(await screen.findByRole('radio', { name: '2024' }));
  // the balance has loaded
  await screen.findByText('0.01');
  for (const name of ['100%', 'Next']) await press(name);
  await fill('Purpose of Withdrawal', 'Savings');
  for (const name of ['Continue', 'I Agree']) await press(name);
  // Within this test the name hides the imported send function.
  const send = await button('Send btc');
  // on the form, and on the page that asks once more
  expect(screen.getAllByText('bc1other')).toHaveLength(2);
  await pressOn(send);
  await waitFor(async () => expect(await sandbox.arrived('withdrawCryptoV1')).toHaveLength(1));
  const [sent] = await sandbox.arrived('withdrawCryptoV1');
  // The whole balance is 0.01 and the network fee 0.000007, so 0.01 - 0.000007 = 0.009993 is sent.
  expect(sent?.args).toMatchObject({ user_crypto_withdrawal_address_uuid: 'other', amount: 0.009993 });
});

test('of several addresses only the chosen one is deleted', async () => {
  const other = { crypto_withdraw_address_uuid: 'other', user_label: 'Exchange', address: 'bc1other' };
  // The extra address is put in front, so the last "Delete" belongs to "My hardware wallet"; the
  // question that follows confirms that the right one was hit.
  spoil('getCryptoWalletDetails', ({ data }: { data: object[] }) => ({ data: [other, ...data] }));
  act(() => navigate('MANAGE_ADDRESS', { currency: 'btc' }));
  await screen.findByText('My hardware wallet');
  await pressOn(screen.getAllByText('Delete').at(-1)!);
  await screen.findByText('Are you sure you want to delete the "My hardware wallet" address?');
  await press('Yes');
  await screen.findByText('Wallet Address Deleted Successfully');
  await waitFor(() => expect(screen.queryByText('My hardware wallet')).toBeNull());
  screen.getByText('Exchange');
});

/**
 * Opens the preview directly, without the form, and answers with its send button. The id comes
 * from the backend's own list, so that the withdrawal names an address it knows.
 */
async function transfer() {
  const { data } = (await ask(GET_CRYPTO_WALLET, { currency: 'btc' })) as { data: [WalletAddress] };
  const payload = {
    currency: 'btc',
    amount: 0.002,
    expectedWithdrawalFee: '0.000007',
    userCryptoWithdrawalAddressUuid: data[0].crypto_withdraw_address_uuid,
    purposeOfWithdrawal: 'Savings',
  };
  act(() => navigate('SEND_CRYPTO_PREVIEW', { payload }));
  return button('Send btc');
}
const isChecked = () => waitFor(() => expect(currentRoute()?.name).toBe('SECURE_ACTION_VERIFY_PIN'));

test('a user who comes back from the check goes on with the same transfer', async () => {
  await pressOn(await transfer());
  await isChecked();
  // Going back shows the preview with the same payload object. The preview remembers the announced
  // id by that object, so the second press starts the check without announcing again.
  act(() => goBack());
  await press('Send btc');
  await isChecked();

  // the browser's forward button brings the page once more
  act(() => goBack());
  // The state is taken while the preview is in front, and it keeps the same payload object.
  // Restoring it later mounts the page anew, yet the remembered id is found; a copied payload
  // would be announced as a new transfer.
  const { routes, index, key } = rootState()!;
  const again = { type: 'RESET', payload: { routes, index }, target: key } as const;
  act(() => goBack());
  await waitFor(() => expect(screen.queryByText('Send btc')).toBeNull());
  act(() => dispatch(again));
  await press('Send btc');
  await isChecked();
  expect(await sandbox.arrived('withdrawCryptoV1')).toHaveLength(1);
  const checks = await sandbox.arrived('/api/v2/secure-action/init');
  // The arguments of the checks collapse to one entry in the set, so each check was for the same
  // withdrawal id.
  expect(new Set(checks.map(({ args }) => JSON.stringify(args))).size).toBe(1);
});

test('a user who goes back while the last code is checked cannot send the same coins again', async () => {
  await pressOn(await transfer());
  await isChecked();
  await typeKeys('1234');
  await screen.findByText(/^The coins go to/);
  // The answer is held back from here on, which leaves time to go back before the last code is
  // accepted.
  const answer = sandbox.hold('/api/v1/secure-action/verify');
  act(() => receiveSms('123456 is your OTP'));
  await waitFor(async () => expect(await sandbox.arrived('/api/v1/secure-action/verify')).toHaveLength(2));
  act(() => goBack());
  act(() => goBack());
  await button('Send btc');
  // Letting the answer go ends the check while the preview is in front again. Its onEnd marks the
  // transfer as sent, and the button has to change without a press.
  answer();
  await button('Go to Orders');
  expect(screen.queryByText('Send btc')).toBeNull();
});

test('a transfer whose result is unknown is not sent again', async () => {
  // The request arrives but its answer is lost, so the preview never gets an id to continue with.
  // What prevents a second announcement is that an unconfirmed result counts as sent.
  await sandbox.fault({ operation: 'withdrawCryptoV1', kind: 'drop' });
  await pressOn(await transfer());
  await screen.findByText(/^We could not confirm this/);
  await button('Go to Orders');
  expect(screen.queryByText('Send btc')).toBeNull();
  expect(await sandbox.arrived('withdrawCryptoV1')).toHaveLength(1);
});
