import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('a US stock is bought for dollars, and one share is offered for sale at a limit', async () => {
  const { signIn, open, press, sees, fill, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=ASSET&symbol=AAPL&assetType=USST');
  await press('Buy');
  await fill(/^For how much/, '50');
  await press('Check your order');
  await press('Buy for $50.00');
  await sees('You bought Apple');
  await press('Close');
  await press('Sell');
  await press('Limit');
  await press('1 share');
  await press('Set your price');
  await press('+5%');
  await press('Check your order');
  await press('Sell 1 share');
  await sees('Your limit order is placed');
  await isQuiet();
});
