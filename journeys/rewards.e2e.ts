import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { RETURNING } from '../sandbox/world/accounts';
import { balanceOf } from '../sandbox/world/wallet';
import { type Journey, keep, setOut } from './support';

/** Bitcoin that the returning user owns. */
const bitcoin = ({ server }: Journey) => balanceOf(server.world.accounts.ofPhone(RETURNING.phone)!, 'btc');

/** Takes a picture of a sheet, once it has risen. */
async function keepRisen(page: Page, name: string) {
  await page.waitForTimeout(600);
  await keep(page, name);
}

/** Rubs a finger over the card, from side to side. */
async function scratch({ page, context }: Journey) {
  const { x, y, width, height } = (await page.getByRole('dialog').locator('svg').first().boundingBox())!;
  const finger = await context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: x + 20, y: y + 20 });
  for (let down = 20; down < height - 20; down += 10)
    await touch('touchMove', { x: x + (down % 20 ? 20 : width - 20), y: y + down });
  await touch('touchEnd');
}

test('a scratched card gives its coins once, though the answer was lost', async () => {
  const journey = await setOut();
  const { page, server, sees, isGone, press, arrived, signIn, isQuiet } = journey;
  await signIn('/REWARDS');
  await sees('Refer & earn ₹100 in Bitcoin');
  await keep(page, 'rewards');
  const last = page.getByRole('button', { name: 'Scratch me' }).nth(3);
  while (!(await last.isVisible())) await page.mouse.wheel(0, 400);
  await last.click();
  await sees('Scratch & Win');
  await keepRisen(page, 'reward-covered');

  const before = bitcoin(journey);
  server.faults.add({ operation: 'getScratchCardReward', kind: 'drop', times: 1 });
  await scratch(journey);
  await sees(/We could not confirm this/);
  await page.getByRole('button', { name: /^Scratch card/ }).waitFor({ state: 'attached' });
  await scratch(journey);
  await sees('₹30');
  await page.getByRole('button', { name: /^Scratch card/ }).waitFor({ state: 'detached' });
  await keep(page, 'reward-won');
  assert.equal(arrived('getScratchCardReward').length, 2);
  const after = bitcoin(journey);
  assert.ok(after > before);

  await press('Close');
  await isGone('Scratch & Win');
  await sees('₹30 in Bitcoin');
  await keep(page, 'rewards-end');
  await page.getByRole('tab', { name: 'Portfolio' }).click();
  await sees(String(after));
  isQuiet();
});

test('a voucher can be redeemed only once', async () => {
  const journey = await setOut({ width: 360, height: 640 });
  const { page, sees, isGone, press, arrived, signIn, isQuiet } = journey;
  await signIn('/REWARDS');
  const field = page.getByRole('textbox', { name: 'Redeem Voucher Input' });
  const redeem = async (code: string) => {
    await field.click();
    await page.keyboard.insertText(code);
    await press('Redeem Voucher Pill');
  };
  await redeem('');
  await sees('Please Enter Code.');
  await redeem('much too long for a code');
  assert.equal(await field.inputValue(), '');
  await redeem('OLD 50');
  await sees('This voucher has expired');
  await keep(page, 'voucher-refused');
  await field.clear();
  await isGone('This voucher has expired');

  const before = bitcoin(journey);
  await redeem('welcome50');
  await sees('₹50 in Bitcoin is in your portfolio.');
  await keepRisen(page, 'voucher-redeemed');
  const after = bitcoin(journey);
  assert.ok(after > before);
  await press('Go to Portfolio');
  await sees(String(after));
  await page.getByRole('tab', { name: 'Rewards' }).click();
  await redeem('WELCOME50');
  await sees('You have already used this voucher');
  assert.equal(bitcoin(journey), after);
  assert.deepEqual(
    arrived('redeemVoucher').map(({ args }) => args.code),
    ['OLD50', 'welcome50', 'WELCOME50'],
  );
  isQuiet();
});

test('the button of a reward reminds a friend only once, or opens the offer that it names', async () => {
  const { page, context, sees, isAt, press, arrived, signIn, isQuiet } = await setOut({
    width: 360,
    height: 640,
  });
  await signIn('/REWARDS');
  await press(/Diya Kapoor/);
  await press('Send a Reminder');
  await sees('Reminder Sent');
  await keep(page, 'reward-locked');
  await press('Reminder Sent');
  assert.equal(arrived('/api/v1/nudge-user').length, 1);
  await press('Close');

  // a partner's gift, by keyboard: its button waits for the scratch
  await page.getByRole('button', { name: 'Scratch me' }).nth(1).click();
  await page.getByRole('button', { name: 'See the offer', disabled: true }).waitFor();
  await page.getByRole('button', { name: /^Scratch card/ }).press('Enter');
  const offer = context.waitForEvent('page');
  await press('See the offer');
  await (await offer).waitForURL(/\/articles\/blockchain$/);
  await (await offer).close();

  await press(/Meera Joshi/);
  await sees('Yayy! You Won');
  await keepRisen(page, 'reward-redeemed');
  await press('See Bitcoin');
  await isAt('ASSET');
  await page.goBack();
  await isAt('REWARDS');
  await press('Reward terms');
  await isAt('REWARDTERMS');
  await page.frameLocator('iframe').getByText('We reward you once for each friend').waitFor();
  await keep(page, 'reward-terms');
  isQuiet();
});
