import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Route } from 'playwright-core';
import { add, subtract } from '@/core/money/decimal';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { boostedOf, paidFor } from '../sandbox/world/boosted';
import type { Fault } from '../sandbox/world/faults';
import { rupees as inRupees } from '../sandbox/world/market';
import { coinOrdersOf } from '../sandbox/world/orders';
import { paymentsOf, totalOf } from '../sandbox/world/paymentList';
import { hurryBanks, requestWithdrawal, withdrawalOf } from '../sandbox/world/payments';
import { balanceOf } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

async function begin(address: string) {
  const journey = await setOut();
  const { page, context, server, press, sees, signIn } = journey;
  await signIn(address);
  const asha = server.world.accounts.ofPhone(RETURNING.phone)!;
  /** Leaves the app, or comes back. The browser of journeys never covers its first page by itself. */
  const cover = (state: 'hidden' | 'visible') =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  return {
    ...journey,
    asha,
    cover,
    type: (amount: string) => page.getByRole('textbox').locator('visible=true').fill(amount),
    /** From the amount to the payment app, which here is a page of the browser. */
    toApp: async (amount: string) => {
      await press(`Deposit ${amount}`);
      await sees('How do you want to pay?');
      await page.getByText('UPI', { exact: true }).locator('visible=true').click();
      await sees('Pay by UPI');
      const opened = context.waitForEvent('page');
      await press(`Pay ${amount}`);
      const app = await opened;
      await cover('hidden');
      return app;
    },
    /** From the amount of a withdrawal to its last code. */
    toLastCode: async (amount: string) => {
      await page.getByLabel('How much?').locator('visible=true').fill(amount);
      await press(/^Withdraw ₹/);
      await sees('Confirm your withdrawal');
      await page
        .getByRole('button', { name: /^Withdraw ₹.*\.\d\d$/ })
        .locator('visible=true')
        .last()
        .click();
      await sees('Enter your PIN');
      await page.keyboard.type(RETURNING.pin);
      await sees(/^The money goes to HDFC Bank/);
      await page.keyboard.type(OTP);
    },
  };
}

test('rupees come from the bank, buy and sell a coin, and go back to the bank: none is lost on the way', async () => {
  const { page, isQuiet, asha, sees, dismiss, press, cover, type, toApp, toLastCode } =
    await begin('/ASSET?symbol=btc');
  /** The free rupees. Checks first that all payments and trades add up to what the wallet holds. */
  const rupees = () => {
    const [paidIn, paidOut] = (['DEPOSIT', 'WITHDRAWAL'] as const).map((each) => totalOf(asha, each, 'inr'));
    const traded = coinOrdersOf(asha).map(({ terms, paid, got }) => (terms.isSale ? -got : paid));
    const held = add(balanceOf(asha, 'inr'), balanceOf(asha, 'inr', 'inOrders'));
    const boosted = Object.values(boostedOf(asha)).map(paidFor);
    assert.equal(subtract(paidIn, add(paidOut, ...traded, ...boosted)), held);
    return balanceOf(asha, 'inr');
  };
  const settle = () => hurryBanks(asha);
  await sees('About Bitcoin');
  // most of it is at the bank
  withdrawalOf(asha, requestWithdrawal(asha, { currency: 'inr', amount: 95_000 }))!.carryOut();
  settle();
  assert.equal(rupees(), 5000);

  await press('Buy');
  await sees('₹5,000');
  await type('7500.5');
  await press('Recharge Wallet');
  const app = await toApp('₹2,501');
  await app.getByRole('button', { name: 'Pay' }).click();
  await page.bringToFront();
  await cover('visible');
  await sees('₹2,501 is in your wallet');
  assert.equal(rupees(), 7501);
  await press('Done');

  await press('Check your order');
  await press('Buy for ₹7,500.50');
  await sees('You bought Bitcoin');
  assert.equal(rupees(), 0.5);
  const bought = coinOrdersOf(asha)[0]!.got;
  await dismiss(/How likely are you/);
  await press('Close');

  await press('Sell');
  await type(String(bought));
  await press('Check your order');
  await sees('TDS (1%)');
  await keep(page, 'sale-preview');
  await press(`Sell ${bought} BTC`);
  await sees('You sold Bitcoin');
  const left = rupees();
  const [sale] = coinOrdersOf(asha);
  assert.equal(left, Number(add(0.5, sale!.got)));
  await sees(inRupees(sale!.terms.tax));
  await keep(page, 'sale-result');
  await press('Close');

  await page.goBack();
  await page.getByText('Wallet Balance').click();
  await press('Withdraw');
  await toLastCode(String(left));
  await press('Verify OTP');
  await sees('Successful');
  assert.equal(rupees(), 0);
  await press('Check Status');
  await sees('Processing');
  settle();
  assert.equal(rupees(), 0);
  await press('Refresh');
  await sees('₹0');
  await keep(page, 'rupees-gone');
  isQuiet();
});

test('a withdrawal happens once and is reported correctly, even if the answer to its last code is lost', async () => {
  const { page, server, asha, sees, press, cover, isGone, toLastCode } = await begin('/WITHDRAW');
  const earlier = paymentsOf(asha).length;
  const sent = () => paymentsOf(asha).length - earlier;
  const code = { path: '/api/v1/secure-action/verify', times: 1 };
  const troubles: Omit<Fault, 'path'>[] = [
    { kind: 'drop' },
    { kind: 'status', status: 500, acts: true },
    { kind: 'empty' },
  ];
  for (const [i, trouble] of troubles.entries()) {
    await toLastCode('250');
    server.faults.add({ ...code, ...trouble });
    await press('Verify OTP');
    await sees('We could not confirm this. Please check your transactions before you try again');
    await press('Verify OTP');
    await sees('Successful');
    assert.deepEqual([sent(), balanceOf(asha, 'inr')], [i + 1, 100_000 - 250 * (i + 1)]);
    await page.keyboard.press('Escape');
    await isGone('Successful');
  }

  // the app is locked before the answer comes: after the unlock the user is told about the money
  const late = async (route: Route) => {
    const response = await route.fetch();
    await sees('Enter Your PIN');
    await route.fulfill({ response });
  };
  await toLastCode('250');
  await page.route(`**${code.path}`, late, { times: 1 });
  const told = page.waitForResponse(`**${code.path}`);
  await press('Verify OTP');
  server.faults.add({ path: '/auth/api/v1/new_access_token', kind: 'status', status: 400 });
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 700_000;
  });
  await cover('hidden');
  await cover('visible');
  await told;
  server.faults.clear();
  await page.keyboard.type(RETURNING.pin);
  await sees(/^We will credit the withdrawn amount/);
  assert.equal(sent(), 4);
});

test('a user who is about to pay again is told that the first payment has arrived', async () => {
  const { page, asha, isQuiet, sees, press, cover, type, toApp } = await begin('/DEPOSIT');
  await sees('How much?');
  await type('500');
  const app = await toApp('₹500');
  await cover('visible');
  await sees('Waiting for ₹500');
  await page.goBack();
  await sees('Your payment is pending');
  await press('Try again');
  await sees('Pay by UPI');
  await app.getByRole('button', { name: 'Pay' }).click();
  await sees('₹500 is in your wallet');
  await keep(page, 'rupees-told');
  assert.equal(balanceOf(asha, 'inr'), 100_500);
  isQuiet();
});
