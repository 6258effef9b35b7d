import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('the wallet leads to the list of all payments, down to the first deposit', async () => {
  const { signIn, sees, press, scrollTo, isQuiet } = await startPhone();
  await signIn();
  await press('Wallet Balance');
  await press('Total deposits and withdrawals');
  await sees('Total Withdrawals');
  await press('Close');
  await press('Where is my money?');
  await sees('Refund Status');
  await press('Close');
  await press('All transactions');
  await sees('₹9,999.00');
  await scrollTo('₹100.00');
  await press('₹100.00');
  await sees('Reference ID');
  await isQuiet();
});
