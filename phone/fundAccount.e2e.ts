import { test } from 'node:test';
import { BEGINNER, OTP } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('an account for funds asks who the user is, and for their bank account', async () => {
  const { signIn, open, press, sees, fill, type, isQuiet } = await startPhone();
  await signIn('Not now', BEGINNER);
  open('ovd://?navigation=MF_PROCEED');
  await press('Continue');
  await press('Single');
  await fill('Mother’s name', 'Lata Rao');
  // the lower one first
  await press('Select');
  await press('Savings');
  await press('Select');
  await press('Self-employed');
  await press('₹1–5 lakh');
  await press('Continue');
  await press('Not now');
  await sees('Continue without a nominee');
  await type(OTP);
  await press('Verify OTP');
  await sees('Account type');
  await press('Continue');
  await sees('Verify Signature');
  await isQuiet();
});
