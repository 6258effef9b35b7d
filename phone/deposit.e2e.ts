import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('money is announced by bank transfer, and the account to pay into is shown', async () => {
  const { signIn, press, sees, fill, isQuiet } = await startPhone();
  await signIn();
  await press('Deposit');
  await fill('How much?', '50');
  await sees('You cannot deposit less than ₹100');
  await press('+5,000');
  await press('Deposit ₹5,050');
  await press(/^Bank transfer/);
  await sees('Transfer Details');
  await press('How to');
  await sees('3. Send the money');
  await press('Account');
  await press('Done');
  await sees('Popular coins');
  await isQuiet();
});
