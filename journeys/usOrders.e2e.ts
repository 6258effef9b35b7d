/*
 * Buys and sells a US share and holds each page against the backend's own figures for dollars,
 * shares and orders. `begin` signs the investor in and returns these figures as functions, so each
 * call reads the state of that moment. The tests run each order from the share's page and come
 * back there with `close`, and their sums build on one another: every order starts from what the
 * one before has left. Lost and late answers are brought about on purpose, to see that an order is
 * placed once.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { usPortfolio } from '../sandbox/world/portfolios';
import { stockOrdersOf } from '../sandbox/world/stockOrders';
import { balanceOf } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

/** The home of the US stocks, and what the user has there at the backend. */
async function begin() {
  const journey = await setOut();
  const { page, server, signIn, sees, press } = journey;
  const meera = server.world.accounts.ofPhone(INVESTOR.phone)!;
  await signIn('/ASSETHOME?asset=USST', INVESTOR);
  await sees('Companies');
  return {
    ...journey,
    dollars: () => balanceOf(meera, 'usd'),
    // The `!` holds only while the portfolio still lists the share; the second test reads it
    // before selling the last one.
    apples: () => usPortfolio(meera).portfolio_balance.find(({ symbol }) => symbol === 'AAPL')!,
    orders: () => stockOrdersOf(meera, 'USST'),
    type: (amount: string) => page.getByRole('textbox').locator('visible=true').fill(amount),
    openApple: async () => {
      await page.getByRole('button', { name: /Apple/ }).first().click();
      await sees('Your Apple');
    },
    /** Closes the result, which leads back to where the order began. */
    close: async () => {
      await press('Close');
      await sees('Your Apple');
    },
  };
}

test('Apple for dollars: the order costs and brings what it says, and what is missing can be deposited', async () => {
  const {
    page,
    server,
    isQuiet,
    isAt,
    isGone,
    sees,
    dismiss,
    press,
    type,
    openApple,
    close,
    arrived,
    ...backend
  } = await begin();
  const { dollars, apples, orders } = backend;
  await keep(page, 'us-home');
  await openApple();
  await keep(page, 'us-stock');
  await press('Buy');
  await sees('$250.00');
  await type('50');
  await keep(page, 'us-order');
  await press('Check your order');
  await sees('You get about');
  await keep(page, 'us-order-check');
  await press('Buy for $50.00');
  await sees('You bought Apple');
  await keep(page, 'us-order-done');
  const [order] = orders();
  // $250 less $50 leaves $200, and the shares are the 3 from the start and what was bought. The
  // sum is rounded to six decimals, because adding fractions in floating point can leave a tiny
  // remainder that would fail an exact comparison.
  assert.deepEqual([dollars(), apples().main_balance], [200, Number((3 + order!.quantity).toFixed(6))]);
  await close();
  await sees(String(apples().main_balance));

  // the answer is lost: the user is led to the orders, and buys once
  server.faults.add({ operation: 'createUSStockTrade', kind: 'drop', times: 1 });
  await press('Buy');
  await type('20');
  await press('Check your order');
  await press('Buy for $20.00');
  await sees(/^We could not confirm your order/);
  // The first press did buy, so this one must lead to the orders without buying again. The check
  // below shows it: $200 less one $20 is $180, and two trades have arrived in all, the one for $50
  // and the one for $20.
  await press('Buy for $20.00');
  await press('Go to Orders');
  await isAt('ASSET_ORDERS');
  await page
    .getByRole('button', { name: /^Apple.*Completed/ })
    .first()
    .click();
  await dismiss('Order number');
  await keep(page, 'us-orders');
  assert.deepEqual([dollars(), arrived('createUSStockTrade').length], [180, 2]);

  // a user who goes back meanwhile is told that the order is placed, and sees what is left
  await page.goBack();
  await sees('You get about');
  await page.goBack();
  await type('30');
  await press('Check your order');
  // Holds the answer back and returns the function that lets it go. The user leaves the page in
  // between, so the answer reaches an app that has moved on.
  const answer = server.faults.hold('createUSStockTrade');
  await press('Buy for $30.00');
  await page.goBack();
  answer();
  await sees(/^Your order for .* is placed$/);
  // $180 less the $30 of the order that was answered late.
  await sees('$150.00');
  // $350.25 more than the $150 left, and just this difference has to be offered as the deposit.
  await type('500.25');
  await sees('You do not have enough balance.');
  await isGone(/^Your order for .* is placed$/);
  await keep(page, 'us-order-short');
  await press('Recharge Wallet');
  await isAt('DEPOSIT');
  await press(/350\.25/);
  await isAt('BANK_VA');
  isQuiet();
});

test('a sale at a limit waits among the orders, and gives the share back when it is cancelled', async () => {
  const { page, isQuiet, isGone, sees, press, type, openApple, close, apples, orders } = await begin();
  await openApple();
  await press('Sell');
  await type('4');
  await sees('You do not have enough shares.');
  await press('Limit');
  await page.getByRole('textbox').locator('visible=true').click();
  // Typed key by key, unlike the amounts given by `fill`, so the field deals with each character.
  // At a limit the entry has to end as one whole share.
  await page.keyboard.type('1.75');
  await press('Set your price');
  await sees('1 share');
  await keep(page, 'us-limit');
  await type('1');
  await sees(/^Min limit price: \$/);
  await press('+2%');
  await press('Check your order');
  await sees(/^Your order waits for your price\./);
  await keep(page, 'us-limit-check');
  await press('Sell 1 share');
  await sees('Your limit order is placed');
  // The share is blocked but not yet sold: of 3 there are 2 left to sell, as the next visit to the
  // page shows.
  assert.deepEqual([orders()[0]!.state, apples().total_blocked_balance], ['OPEN', 1]);
  await close();
  await press('Sell');
  await sees('2');
  await page.goBack();

  await press('Orders');
  await page.getByRole('button', { name: /^Apple.*Limit Sell/ }).click();
  await press('Cancel Order');
  await press('Yes, Cancel');
  await sees('Order Deleted Successfully');
  assert.deepEqual([orders()[0]!.state, apples().total_blocked_balance], ['CANCELLED', 0]);
  await page.goBack();
  // Back on the share's page without a reload, where the cancelled order must have freed the third
  // share again.
  await press('Sell');
  await sees('3');

  // a user who has sold everything is not offered another sale
  await press('MAX');
  await press('Check your order');
  await press('Sell 3 shares');
  await sees('You sold Apple');
  // The message about the cancelled order has to be gone before the result is closed.
  await isGone('Order Deleted Successfully');
  await close();
  // With nothing left, the button itself has to disappear; a sale of zero shares is not offered.
  await isGone('Sell');
  await sees('0');
  isQuiet();
});
