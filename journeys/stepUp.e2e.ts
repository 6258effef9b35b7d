import assert from 'node:assert/strict';
import { test } from 'node:test';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

/** A user who wants to see the orders that wait for him, and has come as far as the PIN. */
async function setOutLocked() {
  const { page, server } = await setOut();
  const type = (keys: string) => page.keyboard.type(keys);
  const press = (button: string) => page.getByRole('button', { name: button }).click();
  const see = (text: string) => page.getByText(text).locator('visible=true').first().waitFor();
  const sendOtp = async (otp: string) => {
    await type(otp);
    await press('Verify OTP');
  };

  await page.goto(`http://127.0.0.1:${server.port}/DYNAMIC?page=STEP_UP`);
  await see('Enter your Mobile Number');
  await type(RETURNING.phone);
  await press('Verify Number');
  await see('Enter OTP');
  await sendOtp(OTP);
  await see('Forgot PIN?');
  return { page, server, type, press, see, sendOtp };
}

test('a withdrawal is checked by PIN and OTP, and happens once', async () => {
  const { page, server, type, press, see, sendOtp } = await setOutLocked();
  await type(RETURNING.pin);
  await see('Confirm your orders');
  await keep(page, 'step-up-start');
  await press('Withdraw ₹25,000');

  await see('Enter the secure PIN');
  await type('9999');
  await see('Incorrect PIN. 2 tries left');
  await see('2 Attempts Remaining');
  await keep(page, 'step-up-pin');
  await type(RETURNING.pin);

  await see('Verify Mobile Number');
  await sendOtp('000000');
  await see('Incorrect OTP. 2 tries left');
  await keep(page, 'step-up-mobile');
  for (const _ of OTP) await page.keyboard.press('Backspace');
  // a button takes one press a second
  await page.waitForTimeout(1000);
  await sendOtp(OTP);
  await see('on its way to your bank account');
  await keep(page, 'step-up-end');
  assert.equal(server.requests.filter(({ name }) => name === 'carryOutOrder').length, 1);

  // the pages of the check are gone
  await page.goBack();
  await see('Hello, Asha');
});

test('who has forgotten the PIN proves who he is, chooses a new one and is in the app', async () => {
  const { page, press, type, see, sendOtp } = await setOutLocked();
  await press('Forgot PIN?');
  await see('Verify Mobile Number');
  await sendOtp(OTP);
  await see('Email OTP Verification');
  await see(RETURNING.email);
  await keep(page, 'step-up-email');
  await sendOtp(OTP);
  await see('Choose a 4 digit PIN');
  await type('4321');
  await see('Confirm 4 digit PIN');
  await type('4321');
  await see('Confirm your orders');

  await page.reload();
  await see('Forgot PIN?');
  await type('4321');
  await see('Confirm your orders');
});
