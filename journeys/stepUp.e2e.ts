import assert from 'node:assert/strict';
import { test } from 'node:test';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { balanceOf } from '../sandbox/world/wallet';
import { keepKeypad } from './keypad';
import { keep, setOut } from './support';

/** A user who wants to see the orders that wait for them, and has come as far as the PIN. */
async function setOutLocked() {
  const journey = await setOut();
  const { page, press, signInLocked } = journey;
  await signInLocked('/DYNAMIC?page=STEP_UP');
  const type = (keys: string) => page.keyboard.type(keys);
  const sendOtp = async (otp: string) => {
    await type(otp);
    await press('Verify OTP');
  };
  return { ...journey, type, sendOtp };
}

test('a withdrawal is checked by PIN and OTP, and happens once', async () => {
  const { page, server, arrived, type, press, sees, sendOtp } = await setOutLocked();
  await type(RETURNING.pin);
  await sees('Confirm your orders');
  await keep(page, 'step-up-start');
  await press('Withdraw ₹25,000');
  await sees(/^Enter the secure PIN/);
  await press('Back');
  await press('Withdraw ₹25,000');

  await sees(/^Enter the secure PIN/);
  await type('9999');
  await sees('Incorrect PIN');
  await sees(/2 Attempts Remaining/);
  await keepKeypad(page, 'step-up-pin');
  await type(RETURNING.pin);

  await sees(/^The money goes to HDFC Bank/);
  await sendOtp('000000');
  await sees('Incorrect OTP. 2 tries left');
  await keepKeypad(page, 'step-up-mobile');
  const answer = server.faults.hold('/api/v1/secure-action/verify');
  await sendOtp(OTP);
  // the button takes no second press while the first one lasts, nor within a second
  await page.waitForTimeout(1000);
  await page.getByRole('button', { name: 'Verify OTP' }).click({ force: true });
  answer();
  await sees(/on its way to your bank account/);
  await keep(page, 'step-up-end');
  // two PINs and two OTPs
  assert.equal(arrived('/api/v1/secure-action/verify').length, 4);
  const account = server.world.accounts.ofPhone(RETURNING.phone)!;
  assert.equal(balanceOf(account, 'inr'), 75_000);

  // the pages of the check are gone
  await page.goBack();
  await sees('Hello, Asha');
});

test('a user who has forgotten the PIN proves who they are, chooses a new one and is in the app', async () => {
  const { page, press, type, sees, sendOtp } = await setOutLocked();
  await press('Forgot PIN?');
  await sees('Verify Mobile Number');
  await sendOtp(OTP);
  await sees('Email OTP Verification');
  await sees(RETURNING.email);
  await keepKeypad(page, 'step-up-email');
  await sendOtp(OTP);
  await sees('Choose a 4 digit PIN');
  await type('4321');
  await sees('Confirm 4 digit PIN');
  await type('4321');
  await sees('Confirm your orders');

  await page.reload();
  await sees('Forgot PIN?');
  await type('4321');
  await sees('Confirm your orders');
});
