import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('the portfolio shows what the user holds, and how that has done', async () => {
  const { signIn, sees, press, isQuiet } = await startPhone();
  await signIn();
  await sees('Popular coins');
  await press('Portfolio');
  await sees('Dogecoin');
  await press('Boosted');
  await sees('3X');
  await press('Performance');
  await sees('Your allocation');
  await press('Mid cap');
  await sees('You do not hold any of these yet.');
  await isQuiet();
});
