import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('from the profile an investor sets up auto-pay, and comes to the page of the bank', async () => {
  const { signIn, open, press, sees, scrollTo, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=PROFILE');
  await scrollTo('Auto-pay');
  await press('Auto-pay');
  await press('Set up a new one');
  await press('Set up auto-pay');
  await sees('We ask your bank');
  await sees('Pay at your bank');
  await isQuiet();
});
