import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, goBack, navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { put } from '@/data/store/put';
import { openAppSignedIn } from '@/testing/app';
import { openNames } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { press } from '@/testing/user';
import { pageTells } from '@/testing/webPage';
import { loadMandates, mandates } from './mandates';
import { createMandate } from './setup';

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
  put('user', { mfHome: { is_ready_for_trade: true } });
  await act(loadMandates);
  act(() => navigate('WALLET'));
});
afterEach(() => act(handleLogout));

const isAtBank = () => waitFor(() => expect(currentRoute()?.name).toBe('GENERIC_PAYMENT_GATEWAY'));
const sent = async (name: string) => (await sandbox.arrived(name)).length;

async function agreeAtBank() {
  const { paymentURL, callbackURL } = currentRoute()!.params as Record<string, string>;
  await fetch(`${paymentURL}?choice=Pay`);
  await pageTells(`${callbackURL}?status=SUCCESS`);
}

test('a mandate is created once, however often its authorisation fails; then it pays for a new plan', async () => {
  put('user', { mfPaymentRTARoute: true });
  act(() => navigate('MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2', {}));
  await sandbox.fault({ operation: 'createMandate', kind: 'empty', times: 1 });
  await press('Set up autopay');
  await screen.findByText('We could not confirm this. Please check your autopay before you try again');
  await sandbox.fault({ operation: 'authorizeMandate', kind: 'drop', times: 1 });
  await press('Set up autopay');
  await screen.findByText('Authorise mandate failed! Please try again.');
  await press('Set up autopay');
  await isAtBank();
  expect(await sent('createMandate')).toBe(2);

  await agreeAtBank();
  await screen.findByText('You approved autopay');
  await waitFor(async () => expect(await sent('updateMandateCallback')).toBe(1));
  await press('Done');
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET']));

  await act(loadMandates);
  act(() => navigate('MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN', { scheme: 'NIFTY50', amount: 5000 }));
  await press('Start with ₹5,000');
  await screen.findByText('Your SIP has started');
  await press('Done');
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET', 'MF_MANAGE_SIP']));

  // a user who goes back while the plan is sent does not read that it has not started
  const answer = sandbox.hold('payByMandate');
  act(() => navigate('MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN', { scheme: 'NIFTY50', amount: 6000 }));
  await press('Start with ₹6,000');
  await press('Back');
  await waitFor(() => expect(currentRoute()?.name).toBe('MF_MANAGE_SIP'));
  answer();
  await screen.findByText(/^Your last order was sent/);
});

test('for an order, the page only asks for the mandate, and opens the bank as soon as it is ready', async () => {
  const open = () =>
    act(() =>
      navigate('MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN', { calledFrom: 'MUTUAL_FUNDS_PAYMENT_MODE_SCREEN' }),
    );
  open();
  await screen.findByText('Unable to process your autopay mandate. Please try again later.');
  expect(currentRoute()?.name).toBe('WALLET');
  await act(loadMandates);
  expect(mandates()).toMatchObject([{ mandate_id: 0 }]);

  await act(() => createMandate({ params: {}, button: undefined }));
  open();
  await press('Set up autopay');
  await screen.findByText('Checking with your bank');
  await isAtBank();
  expect(await sent('createMandate')).toBe(1);
});

test('who turns to another page meanwhile is taken to the bank only when they come back', async () => {
  act(() => navigate('MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN', { timeRemaining: 1 }));
  const answer = sandbox.hold('authorizeMandate');
  await press('Set up autopay');
  await screen.findByText('Checking with your bank');
  act(() => navigate('ORDERS'));
  await waitFor(async () => expect(await sent('authorizeMandate')).toBe(1));
  answer();
  await act(() => sleep(50));
  expect(currentRoute()?.name).toBe('ORDERS');
  act(goBack);
  await isAtBank();
});
