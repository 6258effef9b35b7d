import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, goBack } from '@/core/navigation/navigation';
import { authState, handleLogout } from '@/data/session/session';
import { openApp } from '@/testing/app';
import { typeKeys } from '@/testing/keypad';
import { sandbox } from '@/testing/sandbox';

const press = (name: string) => fireEvent.click(screen.getByText(name));
const late = (path: string) => sandbox.fault({ path: `/auth/api/v1/${path}`, kind: 'delay', ms: 300 });

beforeEach(async () => {
  await sandbox.reset();
  await openApp();
});
afterEach(() => act(handleLogout));

test('the OTP goes to the number that was checked, and signs in nobody who has gone back from it', async () => {
  await late('pre-init/get-consent');
  await typeKeys('9876543210');
  press('Verify Number');
  fireEvent.keyDown(document.body, { key: 'Backspace' });
  await typeKeys('1');
  await screen.findByText('Enter OTP');
  const [sent] = await sandbox.arrived('/auth/api/v1/init/auth');
  expect(sent?.args.phone_number).toBe('+919876543210');

  await late('verify/auth');
  await typeKeys('123456');
  press('Verify OTP');
  act(() => goBack());
  await vi.waitFor(async () => expect(await sandbox.arrived('/auth/api/v1/verify/auth')).toHaveLength(1));
  await act(() => sleep(500));
  expect(currentRoute()?.name).toBe('PHONE');
  expect(authState().refresh_token).toBeFalsy();
});

test('what was said of a wrong OTP goes with its page', async () => {
  await typeKeys('9876543210');
  press('Verify Number');
  await screen.findByText('Enter OTP');
  await typeKeys('000000');
  press('Verify OTP');
  await screen.findByText('Incorrect OTP. 2 tries left');
  // a button takes one press a second
  await act(() => sleep(1000));
  await typeKeys('123456');
  press('Verify OTP');
  await screen.findByText('Enter Your PIN');
  expect(screen.queryByText('Incorrect OTP. 2 tries left')).toBeNull();
});
