import { afterEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { entries } from '@/data/store/entries';
import { backend } from '@/testing/pages';
import { loadHoldingsOf } from './holdings';

afterEach(() => vi.restoreAllMocks());

test('an older answer never replaces a newer one', async () => {
  const server = backend();
  const balance = (inr_free_balance: number) => ({ portfolio_summary: { inr_free_balance } });
  const loads: Promise<unknown>[] = [];
  for (let i = 0; i < 3; i++) {
    loads.push(loadHoldingsOf('CRYPTO'));
    await sleep(5);
  }
  for (const [i, rupees] of [
    [1, 400],
    [0, 500],
    [2, 300],
  ] as const) {
    server.asked[i]?.answer(balance(rupees));
    await loads[i];
    expect(entries().portfolioData).toMatchObject(balance(Math.min(400, rupees)));
  }
});
