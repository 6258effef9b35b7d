/*
 * Runs one action per row that brings something to an end, compares what endsOf lists before and
 * after, and expects exactly one new message with the right words, page and time. The helpers at
 * the top leave orders and payments at the stage that a row needs: open ones to cancel, begun ones
 * to carry out or to fail. Date stands still in these tests, so none has to wait. The last test
 * uses the real clock and a running server instead, to see that an order ends without a call of
 * settle from here.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { endsOf } from './areas/support/ends';
import { start } from './server/main';
import { type Account, BEGINNER } from './world/accounts';
import { learn } from './world/checkEnds';
import { orderDeposit } from './world/fixedDeposits';
import { buyFund } from './world/fundOrders';
import { identityOf } from './world/identity';
import { authorise, createMandate } from './world/mandates';
import { coinBySymbol } from './world/market';
import { cancel, MOMENT, place, quote, settle } from './world/orders';
import { begin, carryOut, end } from './world/payments';
import { cancelStockOrder, placeStockOrder } from './world/stockOrders';
import { makeToken } from './world/tokens';
import { receive } from './world/wallet';

/**
 * With a price this places a limit order and leaves it open, so that a row can cancel it. Without
 * one it is an instant order that is brought to its end before the function returns.
 */
const buyCoin = (account: Account, amount: number, price?: number) => {
  const type = price ? 'LIMIT' : 'INSTANT';
  const order = place(
    account,
    quote(account, { coin: coinBySymbol.get('btc')!, isSale: false, type, amount, price }).id,
  );
  // Passes a later time to settle instead of waiting for it, which also works while Date stands
  // still.
  if (!price) settle(account, order.placedAt + MOMENT);
  return order;
};
const buyShare = (account: Account, limit?: number) =>
  placeStockOrder(account, {
    exchange: 'INDIAN_STOCKS',
    symbol: 'RELIANCE',
    isSale: false,
    quantity: 2,
    limit,
  });
/**
 * Only begins the payment. The row decides how it goes on, here with carryOut.
 */
const pay = (account: Account, purpose: 'DEPOSIT' | 'WITHDRAWAL') =>
  begin(account, { purpose, way: 'BANK', currency: 'inr', amount: 700 });

/**
 * The pattern is matched against title and words joined by a colon. Where it has no $ at its end,
 * the rest of the words is left open.
 */
const ENDS: [name: string, act: (account: Account) => unknown, told: RegExp, page: string][] = [
  [
    'a coin that is bought',
    (a) => buyCoin(a, 500),
    /^Bitcoin: [\d.]+ BTC bought for ₹500.00$/,
    'ASSET_ORDERS',
  ],
  ['an order that fails', (a) => buyCoin(a, 101), /^Bitcoin: Failed, you were not charged$/, 'ASSET_ORDERS'],
  [
    'a limit order that is cancelled',
    (a) => cancel(a, buyCoin(a, 500, 4_500_000).id),
    /^Bitcoin: Cancelled$/,
    'ASSET_ORDERS',
  ],
  ['an Indian share', (a) => buyShare(a), /^Reliance: 2 shares bought for ₹/, 'DYNAMIC'],
  [
    'a cancelled order for a share',
    (a) => cancelStockOrder(a, buyShare(a, 2500).id),
    /^Reliance: Cancelled$/,
    'DYNAMIC',
  ],
  [
    'a US stock',
    (a) => placeStockOrder(a, { exchange: 'USST', symbol: 'AAPL', isSale: false, amount: 50 }),
    /^Apple: [\d.]+ shares bought for \$50.00$/,
    'ASSET_ORDERS',
  ],
  [
    'a fund',
    (a) => carryOut(buyFund(a, { symbol: 'GOLD', amount: 500 }).payment),
    /^Sunbird Gold Fund: [\d.]+ units bought for ₹500.00$/,
    'ASSET_ORDERS',
  ],
  [
    'a fund that the bank does not pay for',
    (a) => end(buyFund(a, { symbol: 'GOLD', amount: 500 }).payment.id, 'FAILED'),
    /^Sunbird Gold Fund: Your bank declined the payment.$/,
    'ASSET_ORDERS',
  ],
  [
    'a fixed deposit',
    (a) => carryOut(orderDeposit(a, 2, 5000).payment),
    /^Sahyadri Small Finance Bank: Your deposit of ₹5,000 is booked$/,
    'PORTFOLIO',
  ],
  [
    'money that comes in',
    (a) => carryOut(pay(a, 'DEPOSIT')),
    /^Deposit by bank transfer: ₹700.00: /,
    'TRANSACTION_HISTORY',
  ],
  [
    'money that goes out',
    (a) => carryOut(pay(a, 'WITHDRAWAL')),
    /^To HDFC Bank ··5678: ₹700.00: /,
    'TRANSACTION_HISTORY',
  ],
  [
    'a check of the identity',
    (a) => {
      // BEGINNER may trade already, so the check is first put back under review. That makes the
      // PASS below a change worth a message, while the step to PROCESSING must not add a second
      // one.
      learn(a, { express: 'PROCESSING' });
      learn(a, { express: 'PASS' });
    },
    /^Your identity is verified: You can trade now$/,
    'DIGIO_KYC_STATUS',
  ],
  [
    'autopay that the bank declines',
    (a) => end(authorise(a, createMandate(a).id).id, 'FAILED'),
    /^Autopay is off: /,
    'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN',
  ],
];
for (const [name, act, told, page] of ENDS)
  test(`the user gets one message about ${name}, with the time at which that ended`, (t) => {
    // Only Date is replaced. It stands still until tick moves it, so everything that act does
    // happens at one known time.
    t.mock.timers.enable({ apis: ['Date'], now: Date.now() });
    const account = { ...BEGINNER };
    // The rows with an Indian share and a US stock use this account too, so both checks are set to
    // passed for all rows. The 100 dollars below cover the 50 that the US stock costs.
    Object.assign(identityOf(account), { usStocks: 'PASS', shares: 'PASS' });
    receive(account, 'usd', 100);
    // Remembers what the account had before, so that older ends are not counted as news.
    const before = endsOf(account).map(({ id }) => id);
    act(account);
    const ended = Date.now();
    // An hour passes before the list is read. A message stamped with the time of reading would be
    // 3,600,000 ms late and fail the comparison with ended.
    t.mock.timers.tick(3_600_000);
    const news = () => endsOf(account).filter(({ id }) => !before.includes(id));
    const [message, ...others] = news();
    assert.deepEqual(others, []);
    assert.match(`${message?.title}: ${message?.words}`, told);
    // The page may carry parameters after an &, and only the part before the first one is
    // compared.
    assert.deepEqual([message?.page.split('&')[0], message?.at], [page, ended]);
    // Reading the list again must neither repeat the message nor alter it.
    assert.deepEqual(news(), [message]);
  });

test('an order ends in time, also while its user is away', async () => {
  const sandbox = await start(0);
  try {
    const account = sandbox.world.accounts.ofPhone(BEGINNER.phone)!;
    const headers = { 'X-Auth-Key': makeToken('ACCESS', account.documentId, 60) };
    // The user calls the server once and then sends nothing more, so the end of the order cannot
    // depend on another request.
    await fetch(`http://127.0.0.1:${sandbox.port}/api/v1/kyc/is_digio_allowed`, { headers });
    const terms = { coin: coinBySymbol.get('btc')!, isSale: false, type: 'INSTANT', amount: 500 } as const;
    const order = place(account, quote(account, terms).id);
    // Looks at the same order object every 50 ms. Nothing here settles it, so the loop ends only
    // if the running sandbox does.
    while (order.isOpen) await sleep(50);
    assert.equal(order.state, 'SUCCESS');
  } finally {
    // Closes the server after a failed assertion too, since an open one would keep the process
    // alive.
    await sandbox.close();
  }
});
