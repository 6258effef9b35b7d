import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('a coin is found, and an alert for its price set and deleted', async () => {
  const { signIn, sees, press, fill, isQuiet } = await startPhone();
  await signIn();
  await press('Search');
  await sees('Popular searches');
  await fill('Name or symbol', 'doge');
  await sees('Dogecoin');
  await fill('Name or symbol', '');
  await press('Your price alerts');
  await press('New price alert');
  await press('Bitcoin');
  await fill('Which coin?', 'doge');
  await press('Dogecoin');
  await sees(/^Current price of DOGE ₹/);
  await fill('Price', '20');
  await press('Set price alert');
  await sees('Press an alert to delete it.');
  await press('Dogecoin');
  await press('Yes');
  await sees('No price alerts yet');
  await isQuiet();
});
