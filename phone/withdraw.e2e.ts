import { test } from 'node:test';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { times } from '../sandbox/world/times';
import { startPhone } from './phone.mjs';

test('money goes to the bank, and then to another account', async () => {
  const { signIn, sees, press, fill, type, open, isQuiet } = await startPhone();
  // so that the withdrawal is still on its way when the user looks
  times.bank = 3_600_000;
  await signIn();
  open('ovd://?navigation=WITHDRAW');
  await press('50%');
  await press('Withdraw ₹50,000');
  await press('Withdraw ₹50,000.00');
  await sees('Enter your PIN');
  await type(RETURNING.pin);
  await sees('The money goes to HDFC Bank ··5678.');
  await type(OTP);
  await press('Verify OTP');
  await press('Check Status');
  await sees('Processing');

  open('ovd://?navigation=BANK_DETAILS');
  await press('Edit');
  await fill('Account number', '50200087654321');
  await fill('Confirm account number', '50200087654321');
  await press('Submit');
  await sees('Add HDFC Bank ··4321');
  await type(OTP);
  await press('Verify OTP');
  await press('Done');
  await sees('Hello, Asha');
  await isQuiet();
});
