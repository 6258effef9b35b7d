import { test } from 'node:test';
import { BEGINNER } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('an account for US stocks is opened by a declaration', async () => {
  const { signIn, open, press, sees, fill, isQuiet } = await startPhone();
  await signIn('Not now', BEGINNER);
  open('ovd://?navigation=PORTFOLIO&asset=USST');
  await press('Buy US stocks');
  await press('Get Started');
  await fill('Address', '7, Marina Road');
  await fill('PIN Code', '600004');
  await sees('Chennai, Tamil Nadu');
  await press('Continue');
  await press('Submit');
  await sees('Account Under review');
  await isQuiet();
});

test('the broker of US stocks gets its answers step by step', async () => {
  const { signIn, open, press, sees, fill, scrollTo, isQuiet } = await startPhone();
  await signIn('Not now', BEGINNER);
  open('ovd://?navigation=PERSONALDETAILS');
  await press('Female');
  await press('Single');
  await fill('Address Line 1', '7, Marina Road');
  await fill('Address Line 2', 'Mylapore');
  await fill('Postal Code', '600004');
  await scrollTo('Select Your City');
  await press('Select Your State');
  await fill('Search', 'Tamil');
  await press('Tamil Nadu');
  await press('Submit');
  await press('Select Your City');
  await fill('Search', 'Chennai');
  await press('Chennai');
  await press('Submit');
  await press('Proceed to Financial details');
  await press('Select your employment status');
  await press('Private Sector');
  await sees('Company Name');
  await isQuiet();
});
