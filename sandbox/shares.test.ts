import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { type Account, INVESTOR } from './world/accounts';
import { expiries, LOT, optionsOn, streamOfOption } from './world/options';
import { receiveTransfer } from './world/payments';
import { sharePortfolio } from './world/portfolios';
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

test('a contract is paid for, does not count in the worth of the shares, and can be sold once', () => {
  const symbol = streamOfOption(optionsOn(reliance!, expiries()[0]!)[15]!);
  const before = balanceOf(meera, 'inr');
  const order = placeStockOrder(meera, { exchange, symbol, isSale: false, quantity: LOT });
  assert.deepEqual([order.state, balanceOf(meera, 'inr')], ['EXECUTED', before - order.amount]);
  const held = () => sharePortfolio(meera).portfolio_balance.find((each) => each.symbol === symbol);
  assert.equal(Object(held()).quantity, LOT);
  const worth = sharePortfolio(meera).portfolio_balance.filter((each) => 'current_value' in each);
  assert.deepEqual(
    worth.map((each) => each.symbol),
    ['RELIANCE', 'TCS', 'INFY'],
  );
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
