import assert from 'node:assert/strict';
import { test } from 'node:test';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { balanceOf } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

async function openAt(address: string) {
  const journey = await setOut();
  const { page, server, press, sees, signIn, fill } = journey;
  // lets the test skip the wait for an answer that never comes
  await page.clock.install();
  await signIn(address);
  const asha = server.world.accounts.ofPhone(RETURNING.phone)!;
  return {
    ...journey,
    rupees: () => balanceOf(asha, 'inr'),
    enter: (amount: string) => fill('How much?', amount),
    prove: async (amount: string) => {
      await sees('Enter your PIN');
      await page.keyboard.type(RETURNING.pin);
      await sees(`Withdraw ${amount}`);
      await sees('The money goes to HDFC Bank ··5678.');
      await keep(page, 'withdraw-otp');
      await page.keyboard.type(OTP);
      await press('Verify OTP');
    },
  };
}

test('a share of the wallet goes to the bank once the user has proved who they are', async () => {
  const { page, isQuiet, sees, isAt, press, rupees, enter, prove } = await openAt('/WALLET');
  await sees('₹1,00,000');
  await press('Withdraw');
  await sees('Min: ₹100 | Max: ₹2,00,000');
  await enter('100000.5');
  await sees('This amount is higher than your wallet balance');
  await keep(page, 'withdraw-too-much');
  await press('25%');
  await keep(page, 'withdraw');
  await press('Withdraw ₹25,000');
  await sees('25000 would be withdrawn to the below bank account');
  await keep(page, 'withdraw-confirm');
  await press('Withdraw ₹25,000.00');
  await prove('₹25,000');
  await sees('Successful');
  await sees('₹25,000');
  await keep(page, 'withdraw-end');
  assert.equal(rupees(), 75_000);

  await press('Check Status');
  await isAt('WALLET');
  await sees('₹75,000');
  await sees('Processing');
  await sees('₹25,000.00');
  await page.goBack();
  await sees('Hello, Asha');
  isQuiet();
});

test('a refused or lost request withdraws nothing, and neither does an address', async () => {
  const { page, arrived, until, sees, isAt, isGone, press, rupees, enter, prove } = await openAt(
    '/WITHDRAW?showSuccessBottomSheet=true',
  );
  // where the user can look for a withdrawal that the address claims
  await isAt('WALLET');
  await press('Withdraw');
  await enter('103');
  await press('Withdraw ₹103');
  await sees('Your bank is not accepting payments today');
  await enter('104');
  // the button takes one press a second, whatever its title
  await page.waitForTimeout(1000);
  await press('Withdraw ₹104');
  await until(() => arrived('amountWithdrawPost').length === 2);
  await page.clock.fastForward(31_000);
  await sees('We got no response. Nothing was withdrawn. Please try again');
  assert.equal(await page.getByText('Confirm your withdrawal').locator('visible=true').count(), 0);
  assert.equal(rupees(), 100_000);

  await enter('250');
  await press('Withdraw ₹250');
  await press('Withdraw ₹250.00');
  await prove('₹250');
  await sees('Successful');
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await isAt('WALLET');
  await sees('₹99,750');
  await sees('₹250.00');
  await isGone('Successful');
  assert.equal(rupees(), 99_750);
});
