/*
 * Tests the sign-in from the phone number to the PIN page by typing and pressing as a user does,
 * against a sandbox backend. Most cases concern timing: answers that are held back, an app that
 * begins anew, or a page that loads slowly. Each test starts with a reset sandbox and a newly
 * opened app, and signs out afterwards.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, goBack } from '@/core/navigation/navigation';
import { authState, handleLogout } from '@/data/session/session';
import { entries, mergeEntry } from '@/data/store/entries';
import { openApp } from '@/testing/app';
import { typeKeys } from '@/testing/keypad';
import { sandbox } from '@/testing/sandbox';
import { sendAway } from '@/testing/screen';
import { press } from '@/testing/user';
import { returnToOtp } from './awaitedOtp';

beforeEach(async () => {
  await sandbox.reset();
  await openApp();
});
afterEach(() => act(handleLogout));

test('the OTP goes to the number that was checked, and a user who goes back meanwhile is not signed in', async () => {
  const check = sandbox.hold('pre-init/get-consent');
  await typeKeys('9876543210');
  await press('Verify Number');
  // While the check is held, these keys try to turn the number into 9876543211. The OTP must still
  // go to the number that was checked.
  fireEvent.keyDown(document.body, { key: 'Backspace' });
  await typeKeys('1');
  check();
  await screen.findByText('Enter OTP');
  const [sent] = await sandbox.arrived('/auth/api/v1/init/auth');
  expect(sent?.args.phone_number).toBe('+919876543210');

  const verify = sandbox.hold('verify/auth');
  await typeKeys('123456');
  await press('Verify OTP');
  act(() => goBack());
  // The request has to arrive before its answer is released, or the test would not cover an answer
  // that comes after going back.
  await waitFor(async () => expect(await sandbox.arrived('/auth/api/v1/verify/auth')).toHaveLength(1));
  verify();
  await act(() => sleep(50));
  expect(currentRoute()?.name).toBe('PHONE');
  expect(authState().refresh_token).toBeFalsy();
});

test('the message about a wrong OTP disappears with its page', async () => {
  await typeKeys('9876543210');
  await press('Verify Number');
  await screen.findByText('Enter OTP');
  await typeKeys('000000');
  await press('Verify OTP');
  await screen.findByText('Incorrect OTP. 2 tries left');
  await typeKeys('123456');
  await press('Verify OTP');
  await screen.findByText('Enter Your PIN');
  expect(screen.queryByText('Incorrect OTP. 2 tries left')).toBeNull();
});

// The two rows lie on either side of the 10 minutes of `PATIENCE` in `awaitedOtp.ts`.
test.each([
  [9, 'OTP'],
  [11, 'PHONE'],
])('%i minutes after the OTP was sent, the app begins anew with the page %s', async (minutes, page) => {
  await typeKeys('9876543210');
  await press('Verify Number');
  await screen.findByText('Enter OTP');
  const sentAt = Date.now();
  // the second time, the app has begun anew before
  for (const passed of [minutes / 2, minutes]) {
    // Only `Date` is faked, so the real timers behind `sleep` and the delayed navigation still
    // run. With 11 minutes the steps are 5.5 and 11: if the first return restarted the clock, the
    // second would seem only 5.5 minutes old and wrongly lead to the OTP.
    vi.useFakeTimers({ toFake: ['Date'], now: sentAt + passed * 60_000 });
    sendAway(true);
    act(() => goBack());
    returnToOtp();
    await act(() => sleep(50));
  }
  vi.useRealTimers();
  sendAway(false);
  expect(currentRoute()?.name).toBe(page);
});

test('consent to the terms counts only for the number that it was given for', async () => {
  await typeKeys('8123456789');
  await press('Verify Number');
  const agree = await screen.findByText('I Agree and Generate OTP');
  // Adds a ticked box that the page does not have, to show that sending the OTP empties the whole
  // list.
  act(() => mergeEntry('tosCheckBoxList', { 'a box that begins empty': true }));
  fireEvent.click(agree);
  await screen.findByText('Enter OTP');
  expect(entries().tosCheckBoxList).not.toHaveProperty('a box that begins empty');
  act(() => goBack());
  // One Backspace for each digit of the first number. The second number needs no consent, so the
  // token of the first must not go along with it.
  for (let i = 0; i < 10; i++) fireEvent.keyDown(document.body, { key: 'Backspace' });
  await typeKeys('9876543210');
  await press('Verify Number');
  await screen.findByText('Enter OTP');
  await typeKeys('123456');
  await press('Verify OTP');
  await screen.findByText('Enter Your PIN');
  const [sent] = await sandbox.arrived('/auth/api/v1/verify/auth');
  expect(sent?.headers).not.toHaveProperty('x-tos-token');
});

test('no typed digit is lost, neither in a focused field nor while the page still loads', async () => {
  const number = screen.getByPlaceholderText('10-digit number');
  for (const key of '9876543210') fireEvent.keyDown(number, { key });
  // the field shows the digits a moment later, once the page follows the store
  await screen.findByDisplayValue('9876543210');
  // The delay keeps the outline on screen while the OTP is typed. The check for a missing 'Enter
  // OTP' confirms that the page had not loaded by then.
  await sandbox.fault({ operation: 'getOTPLayout', kind: 'delay', ms: 500 });
  await press('Verify Number');
  await waitFor(() => expect(currentRoute()?.name).toBe('OTP'));
  await typeKeys('123456');
  expect(screen.queryByText('Enter OTP')).toBeNull();
  await screen.findByDisplayValue('123456');
});
