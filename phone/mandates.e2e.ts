import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('from the profile an investor sets up autopay, and comes to the page of the bank', async () => {
  const { signIn, open, press, sees, scrollTo, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=PROFILE');
  await scrollTo('Autopay');
  await press('Autopay');
  await press('Set up a new one');
  await press('Set up autopay');
  await sees('Checking with your bank');
  await sees('Your bank');
  await isQuiet();
});
