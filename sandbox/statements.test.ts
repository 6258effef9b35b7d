import assert from 'node:assert/strict';
import { test } from 'node:test';
import { certificate } from './areas/portfolio/reportFiles';
import { INVESTOR } from './world/accounts';
import { rupees } from './world/market';
import { coinOrdersOf } from './world/orders';
import { pastQuarters } from './world/taxYears';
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

test('the tax certificates together list each sale once, with its proceeds', () => {
  const world = new World();
  const caller = { world, account: undefined, headers: {}, origin: '' };
  const quarters = pastQuarters();
  const written = quarters
    .map(({ year, value }) => certificate({ user: INVESTOR.uuid, year, quarter: value }, caller).data)
    .join('');
  const account = world.accounts.find(({ uuid }) => uuid === INVESTOR.uuid)!;
  const sales = coinOrdersOf(account).filter(
    ({ terms, paid, placedAt }) => terms.isSale && paid && placedAt < quarters.at(-1)!.to,
  );
  assert.ok(sales.length);
  for (const { paid, terms, got } of sales) {
    const words = [`${paid} ${terms.coin.symbol.toUpperCase()}`, rupees(got).replace('₹', 'Rs ')];
    const place = written.indexOf(`(${words[0]})`);
    assert.equal(written.split(`(${words[0]})`).length, 2, words[0]);
    assert.ok(written.slice(place, place + 200).includes(`(${words[1]})`), words[1]);
  }
});
