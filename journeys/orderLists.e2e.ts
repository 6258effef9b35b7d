/*
 * Checks the lists of orders in two ways: a very long history of coin orders, scrolled from top to
 * bottom, and the separate lists of an investor who holds every class. The first test writes its
 * orders straight into the account before signing in and recognises rows by their time. The second
 * opens, cancels, changes and filters orders through the page.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR, RETURNING } from '../sandbox/world/accounts';
import { coinBySymbol } from '../sandbox/world/market';
import { CoinOrder, ordersOf } from '../sandbox/world/orders';
import { keep, setOut } from './support';

test('a long list shows each order once, and keeps only some of them on the page', async () => {
  const { page, server, isQuiet, signIn, until } = await setOut();
  const orders = ordersOf(server.world.accounts.ofPhone(RETURNING.phone)!);
  const terms = {
    coin: coinBySymbol.get('btc')!,
    isSale: false,
    type: 'INSTANT',
    rate: 5e6,
    fee: 1,
    tax: 0,
    amount: 500,
  } as const;
  const COUNT = 400;
  const MINUTE = 60_000;
  // Rows show their time only to the minute, so the orders are placed a full minute apart: 400 of
  // them reach back 6 hours and 40 minutes. Each time then stands for one order, which the check
  // for duplicates relies on.
  const first = Math.floor(Date.now() / MINUTE) * MINUTE;
  // Counting down while adding at the front leaves the newest first: many-400 goes in first and
  // many-1, a minute old, ends at the head.
  for (let i = COUNT; i > 0; i--)
    orders.unshift(
      new CoinOrder(
        { ...terms, pays: 500, gets: 0.0001 },
        { id: `many-${i}`, state: 'SUCCESS', paid: 500, got: 0.0001, placedAt: first - i * MINUTE },
      ),
    );
  await signIn('/ORDERS?activeTab=history');
  // Waits for the 21st row, so that scrolling starts on a filled list.
  await page
    .getByText(/^\d\d \w{3} \d\d, /)
    .nth(20)
    .waitFor();
  const times = () => page.getByText(/^\d\d \w{3} \d\d, \d\d:\d\d [AP]M$/).allTextContents();
  const seen = new Set<string>();
  let most = 0;
  // The wheel acts on whatever is under the pointer, so the pointer is put over the list first.
  await page.mouse.move(200, 500);
  // Coin orders that the account had before are counted too, so their times must also differ from
  // one another.
  const all = orders.filter((order) => order instanceof CoinOrder).length;
  // Each round reads the rows, fails if a time shows twice, and scrolls on. Rows leave the page
  // again, so seen gathers them across the rounds, and most keeps the largest number present at
  // once.
  await until(async () => {
    const shown = await times();
    assert.equal(new Set(shown).size, shown.length);
    for (const time of shown) seen.add(time);
    most = Math.max(most, shown.length);
    // less than a screen, so that no row is skipped
    await page.mouse.wheel(0, 500);
    return seen.size === all;
  });
  // With at least 400 orders in the list, fewer than 100 at once shows that rows out of sight are
  // taken off the page.
  assert.ok(most < 100, `${most} orders at once`);
  isQuiet();
});

test('with all asset classes, the orders of each are listed', async () => {
  const { page, isQuiet, sees, dismiss, press, signIn } = await setOut({ width: 360, height: 640 });
  await signIn('/ASSET_ORDERS', INVESTOR);
  await sees('Solana');
  await keep(page, 'orders-all');
  await press('US Stocks');
  await page.getByRole('button', { name: /^Apple/ }).click();
  await press('Cancel Order');
  await press('Yes, Cancel');
  await sees('Order Deleted Successfully');
  await press('Mutual Funds');
  await page.getByRole('button', { name: /^Banyan/ }).click();
  await dismiss('Order number');
  await press('Fixed Deposit');
  await sees('Godavari Finance');
  await page.getByRole('tab', { name: 'History' }).click();
  await sees('Matured');
  await keep(page, 'orders-deposits');

  await page.goto(new URL('/DYNAMIC?pageName=IE_ORDERS', page.url()).href);
  await sees('Enter Your PIN');
  await page.keyboard.type(INVESTOR.pin);
  await page.getByRole('button', { name: /^Infosys/ }).click();
  await press('Modify');
  await sees('5 shares of Infosys');
  await page.getByPlaceholder('Price').click();
  await page.keyboard.type('1800');
  await press('Change the price');
  await sees('₹1,800.00');
  await press('Cancel');
  await press('Yes, cancel');
  await sees('Your order is cancelled');
  await press('Orders Filter');
  await page.getByRole('radio', { name: 'Buy' }).click();
  await press('Apply Filters');
  // The Infosys order has just been cancelled, so the filter for Buy leaves nothing, and its
  // button counts one filter in use.
  await sees('No orders found');
  await sees('Orders Filter · 1');
  await keep(page, 'orders-shares');
  isQuiet();
});
