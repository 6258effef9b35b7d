import { afterEach, expect, test, vi } from 'vitest';
import { client } from '@/data/graphql/client';
import { entries } from '@/data/store/entries';
import { backend } from '@/testing/pages';
import { loadHoldingsOf } from './holdings';

afterEach(() => vi.restoreAllMocks());

test('an older answer never replaces a newer one, and no request is merged with an earlier one', async () => {
  const server = backend();
  const balance = (inr_free_balance: number) => ({ portfolio_summary: { inr_free_balance } });
  const loads = [loadHoldingsOf('CRYPTO'), loadHoldingsOf('CRYPTO'), loadHoldingsOf('CRYPTO')];
  for (const [i, rupees] of [
    [1, 400],
    [0, 500],
    [2, 300],
  ] as const) {
    server.asked[i]?.answer(balance(rupees));
    await loads[i];
    expect(entries().portfolioData).toMatchObject(balance(Math.min(400, rupees)));
  }
  const [{ context } = {}] = vi.mocked(client.query).mock.lastCall ?? [];
  expect(context).toMatchObject({ queryDeduplication: false });
});
