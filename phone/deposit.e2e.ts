import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('money is announced by bank transfer, and the account to pay into is shown', async () => {
  const { signIn, press, sees, fill, typeInto, isQuiet } = await startPhone();
  await signIn();
  await press('Deposit');
  assert.equal(await typeInto('How much?', '1|2,345', '98'), '19,8|2,345');
  await fill('How much?', '12');
  // a tap in front of the 1, a 3 and a 4, before the app has come to its timers
  assert.equal(await typeInto('How much?', '3|12', '4'), '3,4|12');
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
