import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('the page of a coin draws its chart and all that the backend sends', async () => {
  const { signIn, press, sees, isQuiet } = await startPhone();
  await signIn();
  await press('BTC');
  await sees('Bitcoin Price');
  await sees(/^Price of Bitcoin, 1D/);
  await sees('Your Bitcoin Portfolio');
  await sees('About Bitcoin');
  await isQuiet();
});
