import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('a coin is bought, from its page to the result, and back', async () => {
  const { signIn, press, sees, fill, hears, isQuiet } = await startPhone();
  await signIn();
  await press('BTC');
  await sees('About Bitcoin');
  await press('Buy');
  await fill(/^For how much/, '50');
  await hears('You cannot buy less than ₹100');
  await fill(/^For how much/, '500');
  await press('Check your order');
  await press('Buy for ₹500.00');
  await sees('Placing your order');
  await sees('You bought Bitcoin');
  await hears('You bought Bitcoin');
  await sees(/How likely are you/);
  await press('9');
  await press('Submit');
  await press('Not now');
  await press('Close');
  await sees('About Bitcoin');
  await isQuiet();
});
