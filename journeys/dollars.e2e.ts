import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { hurryBanks } from '../sandbox/world/payments';
import { balanceOf } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

/** The wallet for dollars, of a user who has $250. */
async function begin() {
  const journey = await setOut();
  const { page, server, signIn, sees, press } = journey;
  const meera = server.world.accounts.ofPhone(INVESTOR.phone)!;
  await signIn('/WALLET', INVESTOR);
  await press('Dollars');
  await sees('$250');
  return {
    ...journey,
    dollars: () => balanceOf(meera, 'usd'),
    /** Lets the user's transfer arrive. */
    arrive: () => hurryBanks(meera),
    unlock: () => page.keyboard.type(INVESTOR.pin),
  };
}

test('dollars go to the bank once the user has named its code and proved who they are', async () => {
  const { page, server, isQuiet, isAt, sees, press, fill, unlock, arrived, dollars } = await begin();
  await keep(page, 'dollars-wallet');
  await press('Withdraw');
  await fill('How much?', '300');
  await sees('This amount is higher than your wallet balance');
  await press('50%');
  await keep(page, 'dollars-withdraw');
  await press('Withdraw $125');
  await sees('We will send $125 there. Your bank converts it to rupees.');
  await fill('SWIFT code', 'HDFCINBBX');
  const confirm = page.getByRole('dialog').getByRole('button', { name: /^Withdraw/ });
  assert.ok(await confirm.isDisabled());
  await keep(page, 'dollars-confirm');
  await page.keyboard.press('Backspace');
  await confirm.click();
  await sees('Enter your PIN');
  assert.equal(dollars(), 250);
  await unlock();
  await sees('$125.00 is on its way');
  const { params } = Object(arrived('getLayout').at(-1)?.args);
  assert.deepEqual([params.withdrawAmount, params.swiftNumber], [125, 'HDFCINBB']);
  await keep(page, 'dollars-withdrawn');
  await press('Done');
  await isAt('WALLET');
  await sees('$125');

  // the answer is lost: the user is told where to look, and has withdrawn once
  await press('Withdraw');
  await fill('How much?', '25');
  server.faults.add({ operation: 'getLayout', kind: 'drop', times: 1 });
  await press('Withdraw $25');
  await fill('SWIFT code', 'HDFCINBB');
  await confirm.click();
  await sees('Enter your PIN');
  await unlock();
  await sees('Your withdrawal is pending');
  await press('See your transactions');
  await isAt('TRANSACTION_HISTORY');
  await sees('$25.00');
  assert.equal(dollars(), 100);
  isQuiet();
});

test('dollars that the user sends arrive once, in the amount that they have entered', async () => {
  const { page, server, isQuiet, isAt, isGone, sees, press, fill, unlock, arrived, ...money } = await begin();
  await press('Deposit');
  await fill('How much?', '500');
  await press('Deposit $500');
  await isAt('BANK_VA');
  await sees('$500');
  const address = page.url();
  await press('Done');
  await press('How to send dollars');
  await sees('Have you transferred funds yet?');
  await keep(page, 'dollars-sent');
  await press('Yes, I’ve Transferred');
  await fill('Amount Transferred', '1500');
  await keep(page, 'dollars-sent-amount');
  server.faults.add({ operation: 'saveTransactionStarted', kind: 'fail', times: 1 });
  await press('Submit');
  await sees('We could not confirm that we noted your transfer. Please submit the amount again');
  await press('Close');
  await press('Submit');
  await sees('Thank You!');
  await keep(page, 'dollars-sent-thanks');
  await press('Close');
  await isGone('Thank You!');
  await keep(page, 'dollars-transfer');
  await press(/^Copy/);
  await sees('Copied to clipboard');
  await press('View Details');
  await isAt('BANK_VA');
  money.arrive();
  assert.equal(money.dollars(), 1750);

  // opening the page again does not send the dollars again
  await page.goto(address);
  await sees('Enter Your PIN');
  await unlock();
  await sees('$500');
  money.arrive();
  assert.equal(money.dollars(), 1750);
  assert.deepEqual(
    arrived('saveFeedbackLoop').map(({ args }) => args),
    [{ flag: false }],
  );
  isQuiet();
});
