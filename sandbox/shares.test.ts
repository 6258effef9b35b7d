import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { add } from '@/core/money/decimal';
import { depositFor, type OrderParams, termsOf, worthOf } from './areas/stocks/shareTerms';
import { type Account, BEGINNER, INVESTOR } from './world/accounts';
import { identityOf } from './world/identity';
import { expiries, LOT, optionsOn, streamOfOption } from './world/options';
import { receiveTransfer } from './world/payments';
import { sharePortfolio } from './world/sharePortfolio';
import { sharePriceAt, shares } from './world/shares';
import { placeStockOrder } from './world/stockOrders';
import { balanceOf } from './world/wallet';
import { World } from './world/world';

let meera: Account;
beforeEach(() => {
  meera = new World().accounts.ofPhone(INVESTOR.phone)!;
});
const exchange = 'INDIAN_STOCKS';
const [reliance] = shares;

test('the deposit that is proposed for a purchase is enough if its price rises meanwhile, unless that is fixed', () => {
  const world = new World();
  const caller = { world, account: world.accounts.ofPhone(INVESTOR.phone), headers: {}, origin: '' };
  /** What the deposit would leave, as a part of what the order costs now. */
  const spare = (order: OrderParams) => {
    const terms = termsOf({ symbol: 'RELIANCE', ...order });
    const deposit = depositFor(terms, caller);
    assert.equal(deposit % 100, 0);
    return deposit && (100_000 + deposit) / worthOf(terms) - 1;
  };
  const [market, fixed] = [spare({ size: 60 }), spare({ size: 60, limitPrice: '2900' })];
  assert.ok(market >= 0.01 && market < 0.011, `${market}`);
  assert.ok(fixed >= 0 && fixed < 0.001, `${fixed}`);
  assert.equal(spare({ size: 2 }), 0);
});

test('a newcomer with an account for shares holds what they have bought, and nothing else', () => {
  const kabir = new World().accounts.ofPhone(BEGINNER.phone)!;
  const order = { exchange, isSale: false, quantity: 1 } as const;
  assert.throws(() => placeStockOrder(kabir, { ...order, symbol: 'RELIANCE' }), /not open yet/);
  identityOf(kabir).shares = 'PASS';
  const { amount } = placeStockOrder(kabir, { ...order, symbol: 'RELIANCE' });
  const { portfolio_balance, portfolio_summary } = sharePortfolio(kabir);
  assert.deepEqual(
    portfolio_balance.map(({ symbol }) => symbol),
    ['RELIANCE'],
  );
  assert.equal(portfolio_summary.invested_value, amount);
});

test('a contract is paid for, counts in what the user has invested, and can be sold once', () => {
  const symbol = streamOfOption(optionsOn(reliance!, expiries()[0]!)[15]!);
  const before = balanceOf(meera, 'inr');
  const invested = () => sharePortfolio(meera).portfolio_summary.invested_value;
  const without = invested();
  const order = placeStockOrder(meera, { exchange, symbol, isSale: false, quantity: LOT });
  assert.deepEqual([order.state, balanceOf(meera, 'inr')], ['EXECUTED', before - order.amount]);
  const held = () => sharePortfolio(meera).portfolio_balance.find((each) => each.symbol === symbol);
  assert.equal(Object(held()).quantity, LOT);
  assert.equal(invested(), Number(add(without, order.amount)));
  placeStockOrder(meera, { exchange, symbol, isSale: true, quantity: LOT });
  assert.equal(held(), undefined);
  assert.throws(() => placeStockOrder(meera, { exchange, symbol, isSale: true, quantity: LOT }));
});

test('the number of lots decides how an order for contracts ends', () => {
  receiveTransfer(meera, { currency: 'inr', amount: 1_000_000 });
  const symbol = streamOfOption(optionsOn(reliance!, expiries()[0]!)[29]!);
  const order = (lots: number) =>
    placeStockOrder(meera, { exchange, symbol, isSale: false, quantity: lots * LOT });
  assert.deepEqual(
    [101, 102, 105, 107].map((lots) => [order(lots).state, order(lots).quantity / LOT]),
    [
      ['REJECTED', 101],
      ['OPEN', 102],
      ['PARTIALLY_EXECUTED', 52],
      ['EXECUTED', 107],
    ],
  );
});

test('a stop-loss order waits until the price has fallen to its trigger, and then for its limit', () => {
  const price = sharePriceAt(reliance!);
  const sell = (trigger: number, limit?: number) =>
    placeStockOrder(meera, { exchange, symbol: 'RELIANCE', isSale: true, quantity: 1, trigger, limit }).state;
  assert.equal(sell(price * 0.9), 'OPEN');
  assert.equal(sell(price * 1.1), 'EXECUTED');
  assert.equal(sell(price * 1.1, price * 1.05), 'OPEN');
  assert.equal(sell(price * 1.1, price * 0.95), 'EXECUTED');
});
