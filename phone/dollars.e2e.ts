import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('the user announces a transfer of dollars, and withdraws others to the bank', async () => {
  const { signIn, open, press, sees, fill, type, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=DEPOSIT&asset=USST');
  await fill('How much?', '500');
  await press('Deposit $500');
  await sees('Transfer Details');
  open('ovd://?navigation=DYNAMIC&pageName=US_TRANSFER');
  await press('Yes, I’ve Transferred');
  await fill('Amount Transferred', '500');
  await press('Submit');
  await sees('Thank You!');
  await press('Close');
  await press('Copy: Your bank will ask for this');
  await sees('Copied to clipboard');

  open('ovd://?navigation=DYNAMIC&pageName=US_WITHDRAWAL');
  await press('50%');
  await press('Withdraw $125');
  await fill('SWIFT code', 'HDFCINBB');
  await press('Withdraw $125');
  await sees('Enter your PIN');
  await type(INVESTOR.pin);
  await sees('$125.00 is on its way');
  await press('Done');
  await isQuiet();
});
