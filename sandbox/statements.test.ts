import assert from 'node:assert/strict';
import { test } from 'node:test';
import { certificate } from './areas/portfolio/reportFiles';
import { INVESTOR } from './world/accounts';
import { sellBoosted } from './world/boosted';
import { coinBySymbol, DAY, rupees } from './world/market';
import { coinOrdersOf, MOMENT, place, quote, rateFor, settle } from './world/orders';
import { salesIn } from './world/sales';
import { begunPeriods, pastQuarters, WHOLE } from './world/taxYears';
import { walletOf } from './world/wallet';
import { World } from './world/world';

test('a quarter has its report as soon as it is over in India', () => {
  const cases = [
    ['2026-03-31T18:29:59Z', '2025-26 Q3', 11],
    ['2026-03-31T18:30:00Z', '2025-26 Q4', 8],
    ['2026-12-31T18:30:00Z', '2026-27 Q3', 11],
  ] as const;
  for (const [moment, newest, count] of cases) {
    const quarters = pastQuarters(Date.parse(moment)).map(({ year, value }) => `${year} ${value}`);
    assert.deepEqual([quarters.at(-1), quarters.length], [newest, count]);
  }
});

test('a sale of today is in the profit of the running quarter and year, and all costs agree with the orders', () => {
  const account = new World().accounts.ofPhone(INVESTOR.phone)!;
  const coin = coinBySymbol.get('sol')!;
  const { id, placedAt } = place(
    account,
    quote(account, { coin, isSale: true, type: 'INSTANT', amount: 0.5 }).id,
  );
  settle(account, placedAt + MOMENT);
  const sold = coinOrdersOf(account).find((order) => order.id === id)!.figures;
  const periods = begunPeriods().filter((period) =>
    salesIn(account, period).sales.some(({ got }) => got === sold.money),
  );
  assert.deepEqual(
    periods.map(({ value, label }) => [value === WHOLE, label.endsWith(', so far')]),
    [
      [true, true],
      [false, true],
    ],
  );

  // a half of this one is sold at once, the rest still waits for its price
  const dogecoin = coinBySymbol.get('doge')!;
  const terms = { coin: dogecoin, isSale: true, type: 'LIMIT', amount: 105, days: 7 } as const;
  place(account, quote(account, { ...terms, price: rateFor(dogecoin, true) * 1.2 }).id);
  settle(account);
  const { cost } = salesIn(account, { from: 0, to: Infinity });
  const sum = (numbers: readonly number[]) => numbers.reduce((a, b) => a + b);
  const paid = coinOrdersOf(account).flatMap(({ terms, paid }) => (terms.isSale ? [] : paid));
  const held = Object.values(walletOf(account).coins).map(({ invested }) => invested);
  assert.equal((sum(paid) - sum(held)).toFixed(1), cost.toFixed(1));
});

test('the tax certificates together list each sale once, with what it has brought and the tax', (t) => {
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const world = new World();
  const account = world.accounts.ofPhone(INVESTOR.phone)!;
  const boosted = sellBoosted(account, 'sol');
  // a quarter has its certificate when it is over
  t.mock.timers.tick(92 * DAY);
  const caller = { world, account: undefined, headers: {}, origin: '' };
  const quarters = pastQuarters();
  const written = quarters
    .map(({ year, value }) => certificate({ user: INVESTOR.uuid, year, quarter: value }, caller).data)
    .join('');
  const orders = coinOrdersOf(account).filter(({ terms, paid }) => terms.isSale && paid);
  assert.ok(orders.length);
  const sales = [
    ...orders.map(({ paid, got, terms }) => ({ coin: terms.coin, quantity: paid, got, tax: terms.tax })),
    boosted,
  ];
  for (const { coin, quantity, got, tax } of sales) {
    const sold = `(${quantity} ${coin.symbol.toUpperCase()})`;
    const [, row = '', ...others] = written.split(sold);
    assert.equal(others.length, 0, sold);
    const figures = [...row.matchAll(/\((Rs .*?)\)/g)].map(([, figure]) => figure);
    assert.deepEqual(
      figures.slice(0, 2),
      [got, tax].map((sum) => rupees(sum).replace('₹', 'Rs ')),
      sold,
    );
  }
});
