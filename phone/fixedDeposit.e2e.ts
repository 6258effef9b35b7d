import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('a deposit is ordered, and a user who loses the page of the bank is told where to find it', async () => {
  const { signIn, open, press, sees, fill, lookAway, webPage, lookBack, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=FD_HOME');
  await press('Open a fixed deposit with Sahyadri Small Finance Bank');
  await fill('How much?', '4000');
  await sees('Minimum allowed amount is 5000');
  await fill('How much?', '7000');
  await press('24 Months @8.25%');
  await press('Confirm');
  await press('I agree');
  await press('Continue');
  await sees('A few questions');
  await press('Continue');
  await sees('Check your deposit');
  await press('Continue');
  await press('Pay ₹7,000');
  await sees('Payment');
  await webPage('loads');
  lookAway();
  await webPage('ends');
  lookBack();
  await sees('We could not confirm this. Please check your orders before you try again');
  await isQuiet();
});
