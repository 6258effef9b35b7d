import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { add, roundAmount, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { reasons } from './areas/payments/locked';
import { fundReport, usReport } from './areas/portfolio/reportFiles';
import { type Account, BEGINNER, INVESTOR, LAPSED, NOT_READY, REFUSED, RETURNING } from './world/accounts';
import { sellBoosted } from './world/boosted';
import { dateOf } from './world/clock';
import { type Deposit, depositPlans, depositsOf, endOf, orderDeposit, worthOf } from './world/fixedDeposits';
import { buyFund, fundOrdersOf, redeemFund } from './world/fundOrders';
import { heldAfter, type Trade } from './world/ledger';
import { coinBySymbol, DAY, forgetChanges, opened, priceOf, setChange } from './world/market';
import { MOMENT, place, quote, rateFor, settle } from './world/orders';
import { carryOut, end, requestWithdrawal, withdrawalOf } from './world/payments';
import { depositPortfolio, fundPortfolio, usPortfolio } from './world/portfolios';
import { sharePortfolio } from './world/sharePortfolio';
import {
  cancelStockOrder,
  placeStockOrder,
  repriceStockOrder,
  type StockOrder,
  stockOrdersOf,
} from './world/stockOrders';
import { indianDay } from './world/taxYears';
import { balanceOf, portfolioOf } from './world/wallet';
import { World } from './world/world';

let world: World;
let meera: Account;
beforeEach(() => {
  world = new World();
  meera = world.accounts.ofPhone(INVESTOR.phone)!;
});

const today = indianDay(Date.now());

test('a sale reduces the cost by its share, and a holding that is sold completely disappears', () => {
  const trade = (days: number, symbol: string, isSale: boolean, quantity: number, amount: number): Trade => ({
    id: `${symbol}${days}`,
    assetClass: 'CRYPTO',
    symbol,
    isSale,
    quantity,
    amount,
    at: opened - days * DAY,
    isFromPlan: false,
  });
  const trades = [
    trade(40, 'sol', false, 1.5, 39_672.2),
    trade(30, 'btc', false, 0.1, 500_000),
    trade(20, 'sol', true, 0.5, 8033.2),
    trade(10, 'btc', true, 0.1, 600_000),
  ];
  assert.deepEqual(heldAfter(trades), { sol: { quantity: 1, invested: 26_448.13 } });
  assert.equal(heldAfter(trades, opened - 25 * DAY).btc?.invested, 500_000);
});

test('each portfolio adds up to the paisa, and names each of its holdings once', () => {
  const portfolios = {
    coins: portfolioOf(meera, ''),
    stocks: usPortfolio(meera),
    shares: sharePortfolio(meera),
    funds: fundPortfolio(meera),
    deposits: depositPortfolio(meera, ''),
  };
  for (const [name, { portfolio_summary: total, portfolio_balance }] of Object.entries(portfolios)) {
    const holdings: { symbol: string; current_value: number; invested_value: number }[] =
      Object.values(portfolio_balance);
    assert.ok(holdings.length > 1, name);
    assert.equal(new Set(holdings.map(({ symbol }) => symbol)).size, holdings.length, name);
    for (const field of ['current_value', 'invested_value'] as const)
      assert.equal(add(...holdings.map((each) => each[field])), add(total[field]), `${name} ${field}`);
  }
});

const fundHeld = (symbol: string) =>
  fundPortfolio(meera).portfolio_balance.find((holding) => holding.symbol === symbol);

/** The rows of today's orders in the file that the user can download. */
const fundRows = () => {
  const caller = { world, account: undefined, headers: {}, origin: '' };
  const { data } = fundReport({ user: meera.uuid, from: today, to: today }, caller);
  return String(data).trim().split('\r\n').slice(1);
};

/** The sums of the reasons for which money is locked. Together they have to be all of it. */
const locked = (account: Account) =>
  (['inr', 'usd'] as const).map((currency) => {
    const sums = reasons(account, currency).map(([, amount]) => amount);
    assert.equal(balanceOf(account, currency, 'inOrders'), Number(add(0, ...sums)), account.firstName);
    return sums;
  });

test('a wallet tells for what each locked rupee and dollar waits', () => {
  for (const { phone } of [RETURNING, NOT_READY, BEGINNER, LAPSED, REFUSED])
    locked(world.accounts.ofPhone(phone)!);
  assert.deepEqual(locked(meera), [[12_000, 8625], [397]]);

  const btc = coinBySymbol.get('btc')!;
  const price = 0.9 * rateFor(btc, false);
  // half of the first order is filled, and a plan locks nothing
  for (const terms of [{ type: 'LIMIT', amount: 105, price } as const, { type: 'SIP', amount: 102 } as const])
    place(meera, quote(meera, { coin: btc, isSale: false, ...terms }).id);
  settle(meera, Date.now() + MOMENT);
  apple({ quantity: 1, limit: 100 });
  for (const sum of [{ currency: 'inr', amount: 500.5 } as const, { currency: 'usd', amount: 20 } as const])
    withdrawalOf(meera, requestWithdrawal(meera, sum))!.carryOut();
  assert.deepEqual(locked(meera), [
    [12_000 + 52.5 + 102, 8625, 500.5],
    [497, 20],
  ]);
});

test('units of a fund come with the payment and go with the redemption, in holdings, orders and statement', () => {
  const before = fundHeld('FLEXI')!;
  const { order, payment } = buyFund(meera, { symbol: 'FLEXI', amount: 5000 });
  const stateOf = (id: string) => fundOrdersOf(meera).find((each) => each.id === id)?.state;
  assert.deepEqual([fundHeld('FLEXI'), stateOf(order.id), fundRows()], [before, 'INITIATED', []]);

  carryOut(payment);
  end(payment.id, 'PAID');
  const units = Number(add(fundHeld('FLEXI')!.total_units, -before.total_units));
  assert.equal(add(fundHeld('FLEXI')!.invested_value, -before.invested_value), '5000');
  assert.equal(stateOf(order.id), 'DONE');
  assert.deepEqual(fundRows(), [`${today},Banyan Flexi Cap Fund,Bought,${units},5000,0`]);

  const sale = redeemFund(meera, 'FLEXI');
  assert.equal(fundHeld('FLEXI'), undefined);
  assert.equal(sale.quantity, Number(add(before.total_units, units)));
  assert.equal(
    fundRows()[1],
    `${today},Banyan Flexi Cap Fund,Sold,${sale.quantity},${sale.amount},${roundAmount(sale.amount / 100, 2)}`,
  );
  assert.throws(() => redeemFund(meera, 'FLEXI', 100), /not have that much/);
});

test('what is not paid is not held, and no order is lost', () => {
  const held = [fundPortfolio(meera), depositPortfolio(meera, '')];
  const { order, payment } = buyFund(meera, { symbol: 'GOLD', amount: 10_100 });
  const { deposit } = orderDeposit(meera, 1, 10_100);
  carryOut(payment);
  carryOut(deposit.payment!);
  assert.deepEqual([fundPortfolio(meera), depositPortfolio(meera, '')], held);
  assert.equal(fundOrdersOf(meera).find(({ id }) => id === order.id)?.state, 'FAILED');
  assert.equal(depositsOf(meera)[0]?.payment?.state, 'FAILED');

  const orders = () => [fundOrdersOf(meera).length, depositsOf(meera).length];
  const before = orders();
  assert.throws(() => buyFund(meera, { symbol: 'GOLD', amount: 10_300 }), /did not accept/);
  assert.throws(() => orderDeposit(meera, 1, 10_300), /did not accept/);
  assert.deepEqual(orders(), before);
});

test('a deposit runs as soon as it is paid, and ends with what was promised', () => {
  const { portfolio_summary: before } = depositPortfolio(meera, '');
  const { deposit, payment } = orderDeposit(meera, 3, 50_000);
  carryOut(payment);
  const { portfolio_summary: after, portfolio_balance } = depositPortfolio(meera, '');
  assert.equal(after.current_value, Number(add(before.current_value, 50_000)));
  assert.equal(portfolio_balance[0]?.symbol, deposit.id);
  assert.deepEqual(
    // one of them pays the interest out each month
    [1, 2, 3, 201].map((id) => {
      const plan = depositPlans.find((each) => each.id === id)!;
      const at = Date.parse('2027-08-31T10:00:00Z');
      const each: Deposit = { id: '', plan, amount: 100_000, at };
      return [
        worthOf(each, at),
        worthOf(each, endOf(each)),
        new Date(endOf(each)).toISOString().slice(0, 10),
      ];
    }),
    [
      [100_000, 108_100, '2028-08-31'],
      [100_000, 117_181, '2029-08-31'],
      [100_000, 107_750, '2028-08-31'],
      [100_000, 100_000, '2028-08-31'],
    ],
  );
});

const dollars = () => [balanceOf(meera, 'usd'), balanceOf(meera, 'usd', 'inOrders')];
const apples = () => usPortfolio(meera).portfolio_balance.find(({ symbol }) => symbol === 'AAPL');
const apple = (wanted: object) =>
  placeStockOrder(meera, { exchange: 'USST', symbol: 'AAPL', isSale: false, ...wanted });
const tradesOfToday = () => usReport(meera, { format: 'DMY', date: today }).lines.slice(1);
const told = ({ isSale, quantity, price, amount }: StockOrder) => [
  dateOf(Date.now()),
  `${isSale ? 'Sold' : 'Bought'} ${quantity} AAPL`,
  `$${price.toFixed(2)}`,
  `$${amount.toFixed(2)}`,
];

test('Apple for dollars and back: wallet, holding, orders and statement agree to the cent', () => {
  const [free, aside] = dollars();
  const invested = apples()!.invested_value;
  const bought = apple({ amount: 50 });
  assert.deepEqual([bought.state, ...dollars()], ['EXECUTED', free! - 50, aside]);
  assert.equal(apples()?.main_balance, Number(add(3, bought.quantity)));
  assert.equal(apples()?.invested_value, Number(add(invested, 50)));

  const sold = apple({ isSale: true, quantity: 1 });
  assert.deepEqual(dollars(), [Number(add(free, -50, sold.amount)), aside]);
  assert.equal(apples()?.main_balance, Number(add(2, bought.quantity)));
  assert.deepEqual(stockOrdersOf(meera, 'USST').slice(0, 2), [sold, bought]);
  assert.deepEqual(tradesOfToday(), [told(sold), told(bought)]);
});

test('a waiting order reserves what it needs, and a better market price counts', () => {
  const start = dollars();
  const waiting = apple({ isSale: true, quantity: 2, limit: 900 });
  assert.equal(apples()?.total_blocked_balance, 2);
  assert.throws(() => apple({ isSale: true, quantity: 2 }), /not have enough/);
  cancelStockOrder(meera, waiting.id);
  assert.equal(apples()?.total_blocked_balance, 0);

  const cheap = apple({ quantity: 1, limit: 100 });
  assert.deepEqual(dollars(), [start[0]! - 100, start[1]! + 100]);
  assert.throws(() => repriceStockOrder(meera, cheap.id, 251), /too low/);
  repriceStockOrder(meera, cheap.id, 245);
  assert.equal(cheap.state, 'EXECUTED');
  assert.ok(cheap.price < 240, `${cheap.price}`);
  assert.deepEqual(dollars(), [Number(add(start[0], -cheap.price)), start[1]]);
});

test('after each way in which an order for dollars can end, the wallet is right', () => {
  const start = dollars();
  const ends = [101, 102, 105].map((amount) => {
    const { id, state } = apple({ amount });
    const change = dollars().map((now, i) => Number(add(now, -start[i]!)));
    if (state === 'OPEN') cancelStockOrder(meera, id);
    return [state, ...change];
  });
  assert.deepEqual(ends, [
    ['REJECTED', 0, 0],
    ['OPEN', -102, 102],
    ['PARTIALLY_EXECUTED', -52.5, 0],
  ]);
  assert.throws(() => apple({ amount: 103 }), /did not accept/);
  assert.throws(() => apple({ amount: 500 }), /too low/);
  // this amount always waits, although the market price is better
  assert.equal(apple({ amount: 102, limit: 900 }).state, 'OPEN');
});

test('a boosted coin sells at the price of the last trade, and the loss is never more than what was paid', (t) => {
  t.mock.timers.enable({ apis: ['Date'], now: opened });
  const sol = coinBySymbol.get('sol')!;
  const sell = (change: number) => {
    const account = new World().accounts.ofPhone(INVESTOR.phone)!;
    const before = balanceOf(account, 'inr');
    t.mock.timers.tick(5000);
    setChange(sol, change);
    const price = parseAmount(priceOf(sol).ltp_rate)!;
    const { got } = sellBoosted(account, 'sol');
    // the request has arrived twice
    sellBoosted(account, 'sol');
    assert.equal(Number(add(balanceOf(account, 'inr'), -before)), got);
    return { price, got };
  };
  // 0.4 at 12,480, three times as strong, less the tax
  const { price, got } = sell(-5);
  const worth = Math.floor(100 * (4992 + 1.2 * (price - 12_480)) + 1e-6) / 100;
  assert.equal(got, Number(subtract(worth, roundAmount(worth / 100, 2))));
  assert.equal(sell(-60).got, 0);
  forgetChanges();
});
