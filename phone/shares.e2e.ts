import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { SYSTEM } from './native.mjs';
import { startPhone } from './phone.mjs';

test('a share is found in the home of Indian stocks, and bought', async () => {
  const { signIn, sees, press, fill, scrollTo, server, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  await scrollTo('Indian stocks');
  await press(/Indian stocks/);
  // iPhones get no pushes, so nobody is asked there
  if (SYSTEM !== 'ios') await press('Enable Now');
  await sees('Market');
  await press(/RELIANCE/);
  await press('Buy Reliance');
  await fill('Shares', '2');
  await press('Check your order');
  await press(/^Buy for about/);
  await sees('You bought Reliance');
  await isQuiet();
  assert.equal(server.requests.filter(({ name }) => name === 'placeShareOrder').length, 1);
});
