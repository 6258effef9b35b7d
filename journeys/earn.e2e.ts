import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { COOL_OFF, stakesOf } from '../sandbox/world/stakes';
import { balanceOf } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

async function setOutAsAsha() {
  const journey = await setOut();
  const asha = journey.server.world.accounts.ofPhone(RETURNING.phone)!;
  const ethereum = () => [balanceOf(asha, 'eth'), balanceOf(asha, 'eth', 'staked')];
  assert.deepEqual([ethereum(), stakesOf(asha)], [[0.25, 0], []]);
  return { ...journey, asha, ethereum };
}

test('from the portfolio: half of a coin is locked, and released before its time', async () => {
  const { page, isQuiet, sees, press, arrived, signIn, asha, ethereum } = await setOutAsAsha();
  await signIn('/PORTFOLIO');
  await press('Earn on your coins');
  await sees('Let your coins earn up to');
  await keep(page, 'earn');
  await press('Get started');
  await sees('Before you start');
  await keep(page, 'earn-terms');
  await press('I Agree');
  await press(/^Ethereum/);
  await sees('Enter ETH Amount');
  await press('50%');
  await keep(page, 'earn-amount');
  await press('Preview Order');
  await sees('You lock');
  await keep(page, 'earn-check');
  await press('Lock 0.125 ETH');
  await sees('Your Ethereum is earning');
  await keep(page, 'earn-end');
  assert.deepEqual(ethereum(), [0.125, 0.125]);

  await press('See locked coins');
  await sees('Locked');
  await keep(page, 'earn-locked');
  await page.getByText('0.125 ETH').locator('visible=true').first().click();
  await press('Unlock Now');
  await sees('Unlock now?');
  await press('No');
  await page.getByText('0.125 ETH').locator('visible=true').first().click();
  await sees('Lockin End date');
  await keep(page, 'earn-stake');
  await press('Unlock Now');
  await press('Yes, Unlock');
  await sees('Unlock order initiated');
  await keep(page, 'earn-released');
  await press('Done');
  await sees('Cooling off');
  assert.deepEqual(ethereum(), [0.125, 0.125]);

  // it takes a while until the coins are back
  stakesOf(asha)[0]!.releasedAt! -= COOL_OFF;
  await press('Back');
  await press('Earn on your coins');
  await sees('Unlocked');
  assert.deepEqual(ethereum(), [0.25, 0]);
  assert.equal(arrived('getStakingFeedback').length, 1);
  assert.equal(arrived('unLockStakingItem').length, 1);
  isQuiet();
});

test('from the page of a coin: all of it is locked, and the way back leads there', async () => {
  const { page, isQuiet, sees, isGone, press, signIn, ethereum } = await setOutAsAsha();
  await signIn('/ASSET?symbol=eth');
  await page.getByText(/^Lock it for/).click();
  await sees('Enter ETH Amount');
  await press('Preview Order');
  await press('Lock 0.25 ETH');
  await sees('Your Ethereum is earning');
  assert.deepEqual(ethereum(), [0, 0.25]);
  await press('See locked coins');
  await sees('Locked');
  await press('Back');
  await sees('Ethereum Price');
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await sees('Your Ethereum Portfolio');
  await isGone(/^Lock it for/);
  isQuiet();
});

test('on the newer way a part of a coin is locked, and back does not return to the form', async () => {
  const { page, isQuiet, sees, press, signIn, ethereum } = await setOutAsAsha();
  await signIn('/STAKING_ONBOARDING');
  await press(/^Ethereum/);
  await sees('Earn with Ethereum');
  await page.getByPlaceholder('Amount').click();
  await page.keyboard.type('0.1');
  await keep(page, 'earn-newer-amount');
  await press('Continue');
  await sees('Check your stake');
  await keep(page, 'earn-newer-check');
  await press('Lock 0.1 ETH');
  await sees('Your Ethereum is earning');
  assert.deepEqual(ethereum(), [0.15, 0.1]);
  await page.goBack();
  await press('See locked coins');
  await sees('Locked');
  await press('Back');
  await sees('Choose a coin');
  isQuiet();
});

test('a user who lacks a coin buys it first, and then goes on to lock it', async () => {
  const { page, isQuiet, sees, dismiss, press, signIn, asha } = await setOutAsAsha();
  await signIn('/STAKING_HOME');
  await press('Get started');
  await press('I Agree');
  await press(/^Cardano/);
  await press('Buy Now');
  await sees('You need a minimum of 10 ADA to Earn');
  await page.getByRole('textbox').locator('visible=true').fill('2000');
  await press('Check your order');
  await press('Buy for ₹2,000.00');
  await dismiss(/How likely are you/);
  await keep(page, 'earn-bought');
  await press('Continue Earning');
  await press(/^Cardano/);
  await press('Preview Order');
  await press(/^Lock /);
  await sees('Your Cardano is earning');
  assert.equal(balanceOf(asha, 'ada'), 0);
  assert.ok(balanceOf(asha, 'ada', 'staked') > 0);
  isQuiet();
});
