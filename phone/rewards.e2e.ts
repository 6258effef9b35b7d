import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('a voucher is redeemed, and the last card scratched', async () => {
  const { signIn, press, activate, sees, fill, scrollTo, server, isQuiet } = await startPhone();
  await signIn();
  await press('Rewards');
  await sees('Refer & Earn ₹100 BTC');
  await fill('Redeem Voucher Input', 'WELCOME50');
  await press('Redeem Voucher Pill');
  await sees('₹50 in Bitcoin is in your portfolio.');
  await press('Close');
  await scrollTo('Holi');
  await press('Scratch me');
  await activate('Scratch card. Press to see your reward');
  await press('Close');
  await scrollTo('₹30 in Bitcoin');
  const names = server.requests.map(({ name }) => name);
  assert.equal(names.filter((name) => name === 'getScratchCardReward').length, 1);
  await isQuiet();
});
