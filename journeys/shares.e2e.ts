import assert from 'node:assert/strict';
import { test } from 'node:test';
import { multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { INVESTOR } from '../sandbox/world/accounts';
import { heldIn } from '../sandbox/world/ledger';
import { stockOrdersOf } from '../sandbox/world/stockOrders';
import { balanceOf, move } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

/** The user who has shares, and what the backend knows of them. */
async function begin() {
  const journey = await setOut();
  const { page, server } = journey;
  const meera = server.world.accounts.find(({ phone }) => phone === INVESTOR.phone)!;
  return {
    ...journey,
    meera,
    rupees: () => balanceOf(meera, 'inr'),
    held: (symbol: string) => heldIn(meera, 'INDIAN_STOCKS')[symbol]?.quantity ?? 0,
    orders: () => stockOrdersOf(meera, 'INDIAN_STOCKS'),
    type: (text: string, field = 0) =>
      page.getByRole('textbox').locator('visible=true').nth(field).fill(text),
  };
}

test('the home of Indian shares comes at the second try, and asks for notifications once', async () => {
  const { page, server, signIn, sees, dismiss, tryAgain, pull, until, arrived, isQuiet } = await begin();
  const HOME = 'getIESTWTCombinedHome';
  server.faults.add({ operation: HOME, kind: 'fail' });
  await signIn('/', INVESTOR);
  await page.getByRole('button').filter({ hasText: 'Indian stocks' }).locator('visible=true').click();
  await sees("You'll Love Hearing From Us");
  await keep(page, 'shares-notifications');
  await dismiss("You'll Love Hearing From Us");
  await tryAgain(HOME);
  await sees('Market');
  await keep(page, 'shares-home');
  const before = arrived(HOME).length;
  await pull();
  await until(() => arrived(HOME).length > before);
  await page.waitForTimeout(500);
  assert.equal(await page.getByText("You'll Love Hearing From Us").count(), 0);
  isQuiet();
});

test('a share is bought, and sold when its price falls', async () => {
  const { page, server, signIn, sees, seesPriceMove, press, type, until, arrived, isQuiet, ...backend } =
    await begin();
  const { rupees, held, orders } = backend;
  const before = rupees();
  await signIn('/DYNAMIC?pageName=IE_ASSET&symbol=RELIANCE', INVESTOR);
  await sees('Expiry');
  await keep(page, 'share');
  await page.getByText('1M', { exact: true }).click();
  await keep(page, 'share-month');
  await press('Buy Reliance');
  await type('2');
  await keep(page, 'share-order');
  await press('Check your order');
  await keep(page, 'share-order-check');
  // the sum moves with the price, each second, on a button that stays the same: a press counts right after a change
  await seesPriceMove(/^Buy for about/);
  await seesPriceMove(/^Buy for about/);
  const words = await page.innerText('body');
  const [sum, price] = [/Buy for about (.*)/, /Current price\s+(.*)/].map((each) => each.exec(words)?.[1]);
  await page.getByRole('button', { name: /^Buy for about/ }).click();
  assert.equal(parseAmount(sum), Number(multiply(2, parseAmount(price))));
  await sees('You bought Reliance');
  await keep(page, 'share-order-done');
  assert.deepEqual([held('RELIANCE'), rupees()], [12, Number((before - orders()[0]!.amount).toFixed(2))]);
  await press('Close');
  await sees('12');

  // a user who goes back meanwhile is told that the order is placed, and the next order is another one
  await press('Buy Reliance');
  await type('1');
  await press('Check your order');
  await sees(/^Buy for about/);
  const answer = server.faults.hold('placeShareOrder');
  await press(/^Buy for about/);
  await page.goBack();
  answer();
  await sees('Your order is placed. You can see it in your orders');
  await press('Check your order');
  await sees(/^You have just placed a similar order/);
  await press(/^Buy for about/);
  await sees('You bought Reliance');
  assert.equal(held('RELIANCE'), 14);
  await page.goBack();

  await press('Sell Reliance');
  await type('5');
  await press('Stop-loss');
  await press('Set your price');
  await type('2500');
  await keep(page, 'share-stop-loss');
  await press('Check your order');
  await keep(page, 'share-stop-loss-check');
  await press(/^Sell for about/);
  await sees('Your order is placed');
  await keep(page, 'share-stop-loss-done');
  assert.deepEqual([orders()[0]!.trigger, held('RELIANCE')], [2500, 14]);

  await page.goBack();
  await press('Buy Reliance');
  await type('60');
  await press('Refresh');
  await until(() => Object(arrived('fetchDynamicLayout').at(-1)?.args).params.isPTR === true);
  await sees('Your balance is too low for this.');
  await keep(page, 'share-order-short');
  await press('Limit');
  await press('Set your price');
  await type('2900');
  await press('Check your order');
  await sees('You still need');
  await keep(page, 'share-limit-short');
  await page.goBack();
  await page.goBack();
  await press('Market');
  await press('Deposit');
  // the missing amount is filled in, and after the payment the order can be placed
  await sees(/^up to ₹/);
  await keep(page, 'share-money-needed');
  await press(/^Pay on a web page ₹/);
  await page
    .frameLocator('iframe')
    .getByRole('button', { name: /^Pay ₹/ })
    .click();
  await press('Done');
  await sees('Deposit for Indian stocks');
  await keep(page, 'share-money');
  await press('Back');
  await press('Check your order');
  await sees(/^Buy for about/);
  isQuiet();
});

test('a user who cannot pay the price of the moment reads it, and how to go on', async () => {
  const { page, signIn, sees, press, type, meera, orders, isQuiet } = await begin();
  await signIn('/DYNAMIC?pageName=IE_TRADE&symbol=RELIANCE&tradeType=Buy', INVESTOR);
  await type('2');
  await press('Check your order');
  await sees(/^Buy for about/);
  // the sum is above the balance, as after a rise of the price
  move(meera, 'inr', balanceOf(meera, 'inr') - 5000, 'free', 'inOrders');
  const before = orders().length;
  await press(/^Buy for about/);
  await sees(/^This costs ₹5,.* now, which is more than you have$/);
  await sees('You still need');
  await keep(page, 'share-price-risen');
  await press('Deposit');
  await sees('Deposit for Indian stocks');
  assert.equal(orders().length, before);
  isQuiet();
});

test('a contract is ordered after hours, and once, although the answer is lost', async () => {
  const { page, server, signIn, sees, isGone, press, type, isQuiet, orders, arrived } = await begin();
  await signIn('/DYNAMIC?pageName=IE_ASSET&symbol=INFY', INVESTOR);
  await page.getByText(/ CE$/).first().click();
  await press('Buy');
  await type('2');
  await keep(page, 'contract-order');
  await press('Check your order');
  await sees('The market is closed');
  await keep(page, 'contract-after-hours');
  await page.keyboard.press('Escape');
  await isGone('The market is closed');
  await press('Check your order');
  await press('Place order anyway');
  await sees('2 lots');
  await keep(page, 'contract-order-check');
  server.faults.add({ operation: 'placeShareOrder', kind: 'drop', times: 1 });
  const before = orders().length;
  await press(/^Buy for about/);
  await sees(/^We could not confirm this/);
  await press(/^Buy for about/);
  await sees('Your last order was sent');
  await keep(page, 'contract-order-lost');
  assert.deepEqual([arrived('placeShareOrder').length, orders().length - before], [1, 1]);
  assert.deepEqual([orders()[0]!.state, orders()[0]!.quantity], ['OPEN', 100]);
  await press('Go to Orders');
  await sees('Indian stock orders');
  isQuiet();
});

test('a user who loads the app again while a share is bought is not offered it a second time', async () => {
  const { page, server, signIn, sees, press, type, until, arrived, held, isQuiet } = await begin();
  await signIn('/DYNAMIC?pageName=IE_TRADE&symbol=RELIANCE&tradeType=Buy', INVESTOR);
  await type('1');
  await press('Check your order');
  const answer = server.faults.hold('placeShareOrder');
  await press(/^Buy for about/);
  await until(() => arrived('placeShareOrder').length === 1);
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(INVESTOR.pin);
  await sees('Your last order was sent');
  await keep(page, 'share-order-sent');
  answer();
  await press('Go to Orders');
  await sees('Indian stock orders');
  await until(() => held('RELIANCE') === 11);
  assert.equal(arrived('placeShareOrder').length, 1);
  isQuiet();
});

test('a user who buys a share that its exchange warns of is asked first, each time', async () => {
  const { page, signIn, sees, isGone, press, type, isQuiet, orders } = await begin();
  await signIn('/DYNAMIC?pageName=IE_TRADE&symbol=TCS&tradeType=Buy', INVESTOR);
  await type('1');
  await press('Check your order');
  await sees('Be careful with TCS');
  await keep(page, 'share-warning');
  await press('Not now');
  await isGone('Be careful with TCS');
  await press('Limit');
  await press('Set your price');
  await type('1');
  await sees(/^The lowest price allowed is/);
  await keep(page, 'share-limit');
  await type('3800');
  await press('Check your order');
  await press('Continue');
  await press('Buy for at most ₹3,800.00');
  await sees('Your order is placed');
  assert.deepEqual([orders()[0]!.symbol, orders()[0]!.price], ['TCS', 3800]);
  isQuiet();
});
