import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('a returning user signs in and sees the home, where prices move', async () => {
  const { signIn, sees, isQuiet } = await startPhone();
  await signIn();
  await sees('Popular coins');
  // the gain of today comes with the first live prices
  await sees(/^[+-]₹/);
  await isQuiet();
});
