import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('the market lists its coins, and shows others when the user asks for them', async () => {
  const { signIn, sees, has, press, scrollTo, isQuiet } = await startPhone();
  await signIn();
  await sees('Popular coins');
  await press('Market');
  await sees(/^Market is /);
  await press('All');
  await sees('Solana');
  // to open quickly, the list only draws the rows that the user scrolls to
  assert.ok(!has('Tezos'));
  await scrollTo('Tezos');
  await press('Sorted by Market cap');
  // the dearest coins are not the largest
  await sees('yearn.finance');
  await press('Watchlist');
  await press('Sort by');
  await press('Price: low to high');
  await isQuiet();
});
