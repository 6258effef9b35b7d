import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { SYSTEM } from './native.mjs';
import { startPhone } from './phone.mjs';

test('a voucher is redeemed, and the last card scratched', async () => {
  const { signIn, press, activate, sees, fill, scrollTo, server, isQuiet } = await startPhone();
  await signIn();
  await press('Rewards');
  await sees('Refer & earn ₹100 in Bitcoin');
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

test('a message that arrives while a card is open can be read: on iPhones once the card is closed', async () => {
  const { signIn, press, sees, fill, server, isQuiet } = await startPhone();
  await signIn();
  await press('Rewards');
  await fill('Redeem Voucher Input', 'WELCOME50');
  const answer = server.faults.hold('redeemVoucher');
  await press('Redeem Voucher Pill');
  await press('Scratch me');
  await sees('Scratch & Win');
  answer();
  const words = '₹50 in Bitcoin is in your portfolio.';
  if (SYSTEM === 'ios') {
    await sleep(1000);
    await press('Close');
  }
  await sees(words);
  await press('Close');
  await isQuiet();
});
