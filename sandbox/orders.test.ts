/*
 * Checks that orders for coins move exactly the money and coins that their quote promised. Most
 * tests go through changes(), which places an order and reports how four balances differ from
 * before, once right after placing and once after settling at a later time. That time is handed to
 * settle, so nothing waits for it. All helpers use the account that beforeEach replaces, and
 * market changes are forgotten there as well, because they live outside the account.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { type Account, RETURNING } from './world/accounts';
import { fateOf } from './world/fates';
import { coinBySymbol, DAY, forgetChanges, setChange } from './world/market';
import { type CoinOrder, cancel, place, quote, settle, type Terms } from './world/orders';
import { balanceOf } from './world/wallet';

const btc = coinBySymbol.get('btc')!;
const eth = coinBySymbol.get('eth')!;

let account: Account;
beforeEach(() => {
  account = { ...RETURNING };
  forgetChanges();
});

/**
 * The given terms come last and so override the defaults of a purchase of Bitcoin for 500 rupees.
 * A negative number of seconds gives a price that has already expired.
 */
const quoteFor = (terms: Partial<Terms>, seconds?: number) =>
  quote(account, { coin: btc, isSale: false, type: 'INSTANT', amount: 500, ...terms }, seconds);
const order = (terms: Partial<Terms>) => place(account, quoteFor(terms).id);

/** The user's rupees and coins: free, and reserved for orders. */
const purse = (symbol: string) =>
  ['inr', symbol].flatMap((each) => [balanceOf(account, each), balanceOf(account, each, 'inOrders')]);

/** What an order changes in the wallet, at once and after it has had time to trade. */
function changes(terms: Partial<Terms>, wait = 1000) {
  const symbol = (terms.coin ?? btc).symbol;
  const before = purse(symbol);
  // The four differences are free rupees, reserved rupees, free coins and reserved coins. Rounding
  // to eight decimals removes the noise of floating point, without which deepEqual would fail on
  // right results.
  const difference = () => purse(symbol).map((now, i) => Number((now - before[i]!).toFixed(8)));
  const placed = order(terms);
  const atOnce = difference();
  settle(account, placed.placedAt + wait);
  return { placed, atOnce, later: difference() };
}
/**
 * What an order sets aside until it trades: a purchase for 500 gives [-500, 500, 0, 0], and a sale
 * does the same with the two balances of the coin.
 */
const laidAside = ({ terms: { isSale, pays } }: CoinOrder) =>
  isSale ? [0, 0, -pays, pays] : [-pays, pays, 0, 0];
/**
 * After the trade nothing is reserved any more: what was paid is gone, and what was bought or
 * earned is free.
 */
const traded = ({ terms: { isSale, pays, gets } }: CoinOrder) =>
  isSale ? [gets, 0, -pays, 0] : [-pays, 0, gets, 0];
const nothing = [0, 0, 0, 0];

/**
 * With the fee on top, 0.2 % is added to what the user pays: 500 + 1 = 501 rupees, or 0.1 + 0.0002
 * = 0.1002 coins. For Bitcoin, pays equals the amount typed.
 */
const CASES: [string, Partial<Terms>, pays: number][] = [
  ['a purchase', {}, 500],
  ['a sale', { isSale: true, amount: 0.001 }, 0.001],
  ['a purchase with its fee on top', { coin: eth }, 501],
  ['a sale with its fee on top', { coin: eth, isSale: true, amount: 0.1 }, 0.1002],
  ['the first month of a plan', { type: 'SIP', day: 5 }, 500],
];
for (const [name, terms, pays] of CASES)
  test(`${name} costs and brings exactly what its price said`, () => {
    const { placed, atOnce, later } = changes(terms);
    assert.equal(placed.terms.pays, pays);
    assert.deepEqual([atOnce, later], [laidAside(placed), traded(placed)]);
  });

for (const [name, coin, amount] of [
  ['a sale', btc, 0.0015],
  ['a sale with its fee on top', eth, 0.1],
  ['a sale that is filled in part', coinBySymbol.get('doge')!, 105],
] as const)
  test(`1% of what ${name} brings is deducted, and the order tells how much`, () => {
    const { placed, later } = changes({ coin, isSale: true, amount });
    // Uses the figures of the order and not the amount asked for, because a sale filled in part
    // gives away fewer coins.
    const { money, fee, tax, coins } = placed.figures;
    assert.deepEqual([later[0], later[2]], [money, -coins]);
    // Money plus tax is what the sale brought after its fee, and the tax must be 1 % of that to
    // within 0.01. The next check adds the fee and compares with coins times rate, with a little
    // more room for rounding.
    assert.ok(Math.abs((money + tax) / 100 - tax) <= 0.01, `${tax} of ${money}`);
    assert.ok(Math.abs(coins * placed.terms.rate - (money + fee + tax)) < 0.03);
  });

test('after each way in which an order can end, the wallet is right', () => {
  // The three orders share one account. That does no harm, as changes() measures each against the
  // balances just before it, including the 102 rupees that stay reserved. Of 105 rupees, half is
  // used: 52.5.
  const ends = [101, 102, 105].map((amount) => {
    const { placed, later } = changes({ amount });
    return [placed.state, later[0], later[1]];
  });
  assert.deepEqual(ends, [
    ['FAILED', 0, 0],
    ['PENDING', -102, 102],
    ['PARTIAL', -52.5, 0],
  ]);
  assert.throws(() => order({ amount: 103 }), /did not accept/);
});

test('where only whole hundreds can be typed, 10,100 ends as 101 does', () => {
  // 10,100 is 101 hundreds, so with a step of 100 it meets the fate of 101. Without that step it
  // has none, and neither has 101 itself where the step is 100.
  assert.deepEqual([fateOf('10100', 100), fateOf(101, 100), fateOf(10_100)], ['fails', undefined, undefined]);
});

test('a price is good for one order, and only until it expires', () => {
  const { id } = quoteFor({});
  // Placing the same quote twice has to return the very same order object, so a repeated request
  // does not buy twice.
  assert.equal(place(account, id), place(account, id));
  assert.throws(() => place(account, quoteFor({}, -1).id), /expired/);
  assert.throws(() => place(account, 'made up'), /not valid/);
});

test('a limit order must name a price near that of the market', () => {
  // NaN has its own place here: each comparison of size with it is false, so a plain test for too
  // low or too high would let it through.
  for (const price of [-5, 0, 1, 1e12, Number.NaN])
    assert.throws(() => quoteFor({ type: 'LIMIT', isSale: true, amount: 0.005, price }), /closer/);
});

for (const isSale of [true, false])
  test(`a limit order to ${isSale ? 'sell' : 'buy'} that the market beats is filled at once, at the price of the market`, () => {
    const amount = isSale ? 0.005 : 20_000;
    // The quote of an instant order is the yardstick. Filled at its own limit, the sale would
    // bring about 53 % of it and the purchase about 1 / 1.4 = 71 %, both far outside the 1 %
    // allowed below.
    const now = quoteFor({ isSale, amount });
    const { placed, later } = changes({
      type: 'LIMIT',
      isSale,
      amount,
      price: now.rate * (isSale ? 0.53 : 1.4),
    });
    assert.equal(placed.state, 'SUCCESS');
    const [inr, , coins] = later as [number, number, number];
    assert.ok(Math.abs(Math.abs(isSale ? inr : coins) / now.gets - 1) < 0.01, `${later} for ${now.gets}`);
  });

test('a limit order waits for its price, and gives back what it has not used', (t) => {
  // begins at a whole second, because the price of Bitcoin moves with each one
  t.mock.timers.enable({ apis: ['Date'], now: 1000 * Math.ceil(Date.now() / 1000) });
  const limit = { type: 'LIMIT', amount: 5000, price: 5_000_000 } as const;
  const { placed, later } = changes(limit);
  assert.deepEqual(later, laidAside(placed));
  // Until here the market was above the limit and the money stayed reserved. The fall of 20 %
  // takes the price below it, and the next settle fills the order.
  setChange(btc, -20);
  settle(account);
  assert.equal(placed.state, 'SUCCESS');
  // 5,000 rupees at 5,000,000 each make 0.001 BTC, and 0.2 % less for the fee leaves 0.000998.
  assert.equal(placed.got, 0.000998);

  forgetChanges();
  // After eight days without its price the order has ended by itself, and all that it reserved is
  // free again. The lines below expect the same of cancelling.
  assert.deepEqual(changes(limit, 8 * DAY).later, nothing);
  const before = purse('btc');
  cancel(account, order(limit).id);
  assert.deepEqual(purse('btc'), before);
});
