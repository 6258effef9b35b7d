/*
 * Follows coin orders of a returning user through their life: a limit order placed and deleted, a
 * boosted coin sold, and a monthly plan paused, resumed and cancelled. The page is driven as a
 * user would, while balances and sales are read from the sandbox's world to check that the money
 * agrees with what the screen says.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { add } from '@/core/money/decimal';
import { RETURNING } from '../sandbox/world/accounts';
import { type Sold, soldOf } from '../sandbox/world/boosted';
import { coinBySymbol, rupees } from '../sandbox/world/market';
import { place, quote } from '../sandbox/world/orders';
import { balanceOf } from '../sandbox/world/wallet';
import { type Journey, keep, setOut } from './support';

const btc = coinBySymbol.get('btc')!;
const accountOf = ({ server }: Journey) => server.world.accounts.ofPhone(RETURNING.phone)!;

test('a new order is in the list at once, and still there after a restart; when it is deleted, its money comes back', async () => {
  const journey = await setOut();
  const { page, isQuiet, sees, press, until, arrived, signIn } = journey;
  await signIn('/ASSET?symbol=btc');
  await sees('About Bitcoin');
  // Reads the balance anew at each call, so it can be compared with the fixed value taken before
  // the order.
  const free = () => balanceOf(accountOf(journey), 'inr');
  const before = free();
  await press('Buy');
  await page.getByRole('textbox').locator('visible=true').fill('5000');
  await press('Limit');
  await press('Set your price');
  await press('Check your order');
  await press(/^Buy for/);
  await press('My orders');
  await sees('Bitcoin');
  // The order is still pending, yet its ₹5,000 has already left the free balance. Deleting it must
  // give back exactly that much.
  assert.equal(free(), before - 5000);

  // After a reload the page has no memory of the order, so finding it in the list shows that it
  // came from the server.
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  // A locator is looked up afresh at each use. The same one opens the order now and later waits
  // for it to leave the list of pending ones.
  const waiting = page.getByRole('button', { name: /^Bitcoin.*Pending/ });
  await waiting.click();
  await sees('Limit price');
  await keep(page, 'order');
  await press('Delete Order');
  await press('Yes, Delete');
  await sees('Order Deleted Successfully');
  await waiting.waitFor({ state: 'detached' });
  assert.equal(free(), before);

  await page.getByRole('tab', { name: 'History' }).click();
  await page
    .getByRole('button', { name: /^Bitcoin.*Cancelled/ })
    .first()
    .waitFor();
  await keep(page, 'orders');
  await page
    .getByRole('button', { name: /Sold for/ })
    .first()
    .click();
  await sees('TDS (1%)');
  await keep(page, 'order-sale');
  await page.keyboard.press('Escape');
  // The details of the sale must be closed first, which the Escape above does.
  await page
    .getByRole('button', { name: /Completed/ })
    .first()
    .click();
  await press('Download Invoice');
  await press('Yes, Download');
  // The download is judged by its request, which may come a little after the press, so it is
  // polled for.
  await until(() => arrived('/invoice').length === 1);
  isQuiet();
});

test('a boosted coin is sold for what the user was told, after tax', async () => {
  const journey = await setOut({ width: 360, height: 640 });
  const { page, isQuiet, sees, press, signIn } = journey;
  const account = accountOf(journey);
  const before = balanceOf(account, 'inr');
  await signIn('/ORDERS');
  await press('Boosted');
  await page.getByRole('button', { name: 'Sell' }).first().click();
  await sees('TDS (1%)');
  await sees(/^Sell for about/);
  await keep(page, 'boosted-question');
  await press(/^Sell for about ₹/);
  await sees('You received');
  await keep(page, 'boosted-sold');
  // Takes the first sale and treats it as the only one, so the account should start with none.
  const [{ got, tax }] = soldOf(account) as [Sold];
  // The sum is made in decimals, since adding as floating point could differ in the last digit
  // (0.1 + 0.2 is not 0.3). What was got is already after tax, so the tax is not taken off again.
  assert.equal(balanceOf(account, 'inr'), Number(add(before, got)));
  await sees(rupees(got));
  await sees(rupees(tax));
  isQuiet();
});

test('a plan is paused, goes on, and ends', async () => {
  const journey = await setOut();
  const { page, isQuiet, sees, press, signIn } = journey;
  const account = accountOf(journey);
  // The plan is quoted and then placed by the quote's id, directly in the world and before signing
  // in. Its day, 5, is what the page later shows as the 5th of every month.
  place(account, quote(account, { coin: btc, isSale: false, type: 'SIP', amount: 700, day: 5 }).id);
  await signIn('/ORDERS');
  // Finds the plan by the state in its button's name, so each call also checks what the one before
  // left: Active, Paused, then Active again. The three calls cannot be reordered.
  const change = async (state: string, action: string, confirm: string, told: string) => {
    await page.getByRole('button', { name: new RegExp(`^Bitcoin.*${state}`) }).click();
    await sees('5th of every month');
    await press(action);
    await press(confirm);
    await sees(told);
  };
  await change('Active', 'Pause SIP', 'Yes, Pause', 'SIP has been paused successfully');
  await change('Paused', 'Activate SIP', 'Yes, Activate', 'SIP has been resumed successfully');
  await change('Active', 'Cancel', 'Yes, Cancel', 'SIP has been cancelled successfully');
  isQuiet();
});
