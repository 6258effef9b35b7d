import assert from 'node:assert/strict';
import { test } from 'node:test';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { keepKeypad } from './keypad';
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
  /** A button takes one press a second. */
  const pause = () => page.waitForTimeout(1000);
  return { page, server, type, press, see, sendOtp, pause };
}

test('a withdrawal is checked by PIN and OTP, and happens once', async () => {
  const { page, server, type, press, see, sendOtp, pause } = await setOutLocked();
  await type(RETURNING.pin);
  await see('Confirm your orders');
  await keep(page, 'step-up-start');
  await press('Withdraw ₹25,000');
  await see('Enter the secure PIN');
  await press('Back');
  await pause();
  await press('Withdraw ₹25,000');

  await see('Enter the secure PIN');
  await type('9999');
  await see('Incorrect PIN. 2 tries left');
  await see('2 Attempts Remaining');
  await keepKeypad(page, 'step-up-pin');
  await type(RETURNING.pin);

  await see('Verify Mobile Number');
  await sendOtp('000000');
  await see('Incorrect OTP. 2 tries left');
  await keepKeypad(page, 'step-up-mobile');
  server.faults.add({ path: '/api/v1/secure-action/verify', kind: 'delay', ms: 1500, times: 1 });
  await pause();
  await sendOtp(OTP);
  await pause();
  await page.getByRole('button', { name: 'Verify OTP' }).click({ force: true });
  await see('on its way to your bank account');
  await keep(page, 'step-up-end');
  const count = (sent: string) => server.requests.filter(({ name }) => name === sent).length;
  // two PINs and two OTPs
  assert.equal(count('/api/v1/secure-action/verify'), 4);
  assert.equal(count('carryOutOrder'), 1);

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
  await keepKeypad(page, 'step-up-email');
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
