import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, goBack, rootState } from '@/core/navigation/navigation';
import { receiveSms } from '@/core/platform/sms';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { typeKeys } from '@/testing/keypad';
import { sandbox } from '@/testing/sandbox';
import type { FinalPage, UseCase } from './check';
import { initSecureAction } from './initSecureAction';

const VERIFY = '/api/v1/secure-action/verify';
const stack = () => rootState()?.routes.map(({ name }) => name);
const isAt = (route: string) => waitFor(() => expect(currentRoute()?.name).toBe(route));
const start = (useCase: UseCase, final: FinalPage, data?: object) =>
  act(() => initSecureAction(useCase, data as never, final));

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
});
afterEach(() => act(handleLogout));

test('a withdrawal needs the PIN and an OTP, and happens once however often the OTP is sent', async () => {
  const withdraw = vi.fn(() => stack());
  await start('WITHDRAWAL', { callbackAction: withdraw }, { withdrawal_uuid: 'w1' });
  await isAt('SECURE_ACTION_VERIFY_PIN');
  await typeKeys('9999');
  await screen.findByText('Incorrect PIN. 2 tries left');
  await screen.findByText(/^2 Attempts Remaining/);
  await typeKeys('1234');
  await isAt('SECURE_ACTION_VERIFY_MOBILE');

  await typeKeys('000000');
  fireEvent.click(screen.getByText('Verify OTP'));
  await screen.findByText('Incorrect OTP. 2 tries left');
  expect(withdraw).not.toHaveBeenCalled();

  // an answer that takes its time, while the user goes back and comes again
  await sandbox.fault({ path: VERIFY, kind: 'delay', ms: 1500, times: 1 });
  act(() => receiveSms('123456 is your OTP'));
  await waitFor(async () => expect(await sandbox.arrived(VERIFY)).toHaveLength(4));
  act(() => goBack());
  await typeKeys('1234');
  await isAt('SECURE_ACTION_VERIFY_MOBILE');
  act(() => {
    receiveSms('123456 is your OTP');
    receiveSms('123456 is your OTP');
  });
  await waitFor(() => expect(withdraw).toHaveBeenCalled());
  // the pages of the check are closed by then
  expect(withdraw).toHaveReturnedWith(['DASHBOARD']);
  await sleep(1500);
  expect(withdraw).toHaveBeenCalledOnce();
  expect(await sandbox.arrived(VERIFY)).toHaveLength(6);
});

test('whoever goes back while the last code is checked withdraws nothing', async () => {
  const withdraw = vi.fn();
  await start('WITHDRAWAL', { callbackAction: withdraw }, { withdrawal_uuid: 'w1' });
  await isAt('SECURE_ACTION_VERIFY_PIN');
  await typeKeys('1234');
  await isAt('SECURE_ACTION_VERIFY_MOBILE');
  await sandbox.fault({ path: VERIFY, kind: 'delay', ms: 300 });
  act(() => receiveSms('123456 is your OTP'));
  await waitFor(async () => expect(await sandbox.arrived(VERIFY)).toHaveLength(2));
  act(() => goBack());
  await sleep(500);
  expect(withdraw).not.toHaveBeenCalled();
  expect(currentRoute()?.name).toBe('SECURE_ACTION_VERIFY_PIN');
});

test.each([
  ['1234', 'Success', 'Your bank account verification has been successfully initiated.'],
  ['1230', 'Failure', 'Your bank account verification has been failed.'],
])('bank account %s ends with %s', async (bank_account_number, title, message) => {
  const final = { route: 'BANK_FEEDBACK', params: { title: 'Added', from: 'KYC' } };
  await start('BANK_ACCOUNT_ADD', final, { bank_account_number });
  await isAt('SECURE_ACTION_VERIFY_MOBILE');
  act(() => receiveSms('Your OTP is 123456'));
  await isAt('BANK_FEEDBACK');
  expect(currentRoute()?.params).toMatchObject({ title, message, from: 'KYC' });
});

test('who invests in a fund reads what he agrees to before an OTP is sent by itself', async () => {
  const invest = vi.fn();
  const params = { consentPage: 'TRADE_BUY', secureActionAutoSubmitTimerInterval: 1000 };
  await start('MUTUAL_FUND_TRADE', { asset: 'MUTUAL_FUNDS', callbackAction: invest, params });
  await screen.findByText('Confirm your investment');
  screen.getByText(/^By providing the OTP, I give my consent/);
  act(() => receiveSms('Your OTP is 123456'));
  await screen.findByText('Auto Submitting in 1');
  expect(await sandbox.arrived('/mf/api/v1/secure-action/verify')).toEqual([]);
  await waitFor(() => expect(invest).toHaveBeenCalledOnce(), { timeout: 3000 });
});

test('a check that cannot be started says so, and one that lacks its own texts takes the usual ones', async () => {
  const final = { asset: 'MUTUAL_FUNDS', onStateChange: vi.fn(), callbackAction: vi.fn() };
  await sandbox.fault({ path: '/mf/api/v1/secure-action/init', kind: 'fail', times: 1 });
  await start('MUTUAL_FUND_TRADE', final);
  await screen.findByText('Service Temporarily Unavailable. Please try again later');
  expect(stack()).toEqual(['DASHBOARD']);

  await sandbox.fault({ operation: 'getMFSecureActionTextData', kind: 'fail' });
  await start('MUTUAL_FUND_TRADE', final);
  await screen.findByText('Verify Mobile Number');
  expect(final.onStateChange.mock.calls).toEqual([['error'], ['success']]);
});
