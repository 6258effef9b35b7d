import { test } from 'node:test';
import { BEGINNER } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('a first deposit asks about the user, their bank account and their nominee', async () => {
  const { signIn, open, press, sees, fill, isQuiet } = await startPhone();
  await signIn('Not now', BEGINNER);
  open('ovd://?navigation=FD_HOME');
  await sees('FD calculator');
  await press('Open a fixed deposit with Sahyadri Small Finance Bank');
  await sees('For how long?');
  await press('I agree');
  await press('Continue');
  // the lowest one first
  for (const answer of ['Married', 'Male', 'Self-employed']) {
    await press('Select');
    await press(answer);
  }
  await press('₹5–10 lakh');
  await press('Mother');
  await fill("Mother's Name", 'Lata Rao');
  await press('Continue');
  await press('Use this account');
  await fill('Account Number', '123456789');
  await fill('Confirm Account Number', '123456789');
  await press('Submit');
  await press('Add a nominee');
  await fill('Name', 'Asha Rao');
  await press('Spouse');
  await press('Date of birth: DD/MM/YYYY');
  await press('Confirm');
  await fill('Nominee’s address', '4 Hill Road, Pune');
  await fill('Nominee’s PIN code', '411001');
  await press('Save');
  await sees('Asha Rao (Spouse)');
  await isQuiet();
});
