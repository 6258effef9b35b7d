import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { coinOrdersOf } from '../sandbox/world/orders';
import { balanceOf } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

/** The page of a coin, where every trade begins and ends, and what the user has at the backend. */
async function openCoin() {
  const journey = await setOut();
  const { page, server, sees, press, signIn } = journey;
  await signIn('/ASSET?symbol=btc');
  await sees('About Bitcoin');
  const account = server.world.accounts.ofPhone(RETURNING.phone)!;
  const purse = () => ({
    rupees: balanceOf(account, 'inr'),
    coins: balanceOf(account, 'btc'),
    coinsInOrders: balanceOf(account, 'btc', 'inOrders'),
  });
  return {
    ...journey,
    purse,
    newest: () => coinOrdersOf(account)[0]!,
    type: (amount: string) => page.getByRole('textbox').locator('visible=true').fill(amount),
    /** Closes the result, which leads back to where the trade began. */
    close: async () => {
      await press('Close');
      await sees('About Bitcoin');
    },
  };
}
const sum = (a: number, b: number) => Number((a + b).toFixed(8));

test('an instant purchase: the price expires, is renewed, and costs and brings what it says', async () => {
  const { page, server, isQuiet, sees, press, purse, type, close, newest, arrived } = await openCoin();
  const before = purse();
  server.world.quoteSeconds = 2;
  await press('Buy');
  await sees('₹1,00,000');
  await type('500');
  await keep(page, 'trade-pad');
  await press('Check your order');
  await sees('Refresh price');
  await keep(page, 'trade-expired');
  server.world.quoteSeconds = 30;
  await press('Refresh price');
  await sees('Price valid for');
  await keep(page, 'trade-preview');
  // the user goes back before the answer comes
  const answer = server.faults.hold('tradePollingV2');
  await press('Buy for ₹500.00');
  await sees('Placing your order');
  await page.goBack();
  await sees('Order is being processed, please wait for a moment');
  answer();
  await sees('You bought Bitcoin');
  const { got } = newest();
  await sees(`${got} BTC`);

  await sees(/How likely are you/);
  await page.getByRole('radio', { name: '3', exact: true }).click();
  await press('Speed');
  await keep(page, 'trade-rating');
  await press('Submit');
  await keep(page, 'trade-result');
  await close();
  assert.deepEqual(purse(), { ...before, rupees: before.rupees - 500, coins: sum(before.coins, got) });
  await sees(String(purse().coins));
  assert.deepEqual(arrived('/api/v1/in_app_rating/create')[0]?.args, {
    additional_data: { order_id: newest().id, reason_id: [1] },
    rating: 1,
  });
  isQuiet();
});

test('a limit sale waits for its price, even after a restart of the app', async () => {
  const { page, isQuiet, sees, press, purse, type, close, newest } = await openCoin();
  const before = purse();
  await press('Sell');
  await type('0.002');
  await press('Limit');
  await press('Set your price');
  await sees('Order valid for');
  await keep(page, 'trade-limit');
  await press('Check your order');
  await sees("2% above today's price: this order waits");
  await press('Sell 0.002 BTC');
  await sees('Your limit order is placed');
  await keep(page, 'trade-waiting');
  await close();
  assert.deepEqual(purse(), { ...before, coins: sum(before.coins, -0.002), coinsInOrders: 0.002 });

  await page.goto(new URL('/DYNAMIC?pageName=ACTIONS_ORDERS', page.url()).href);
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await sees(newest().amount);
  isQuiet();
});

test('a recurring purchase buys for the first time at once', async () => {
  const { page, isQuiet, sees, press, purse, type, close, newest } = await openCoin();
  const before = purse();
  await press('Buy');
  await type('700');
  await page.getByRole('button', { name: /^SIP/ }).click();
  await keep(page, 'trade-plan');
  await press('Edit Date');
  await page.getByRole('radio', { name: '12th' }).click();
  await press('Check your SIP');
  await sees('First purchase');
  await press('Buy for ₹700.00 every month');
  await sees('Your SIP has started');
  await keep(page, 'trade-begun');
  await close();
  assert.equal(newest().terms.day, 12);
  assert.deepEqual(purse(), {
    ...before,
    rupees: before.rupees - 700,
    coins: sum(before.coins, newest().terms.gets),
  });

  // the browser brings the closed pages of the order back
  await page.goForward();
  await page.goForward();
  await sees('SIP');
  isQuiet();
});
