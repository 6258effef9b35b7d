import { renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { put } from '@/data/store/put';
import { clearStore } from '@/data/store/store';
import { Connected } from '@/testing/screen';
import { useFreeShares } from './freeShares';

test('shares in open orders are not free; a user without shares has 0, which is not the same as unknown', () => {
  clearStore();
  const read = (symbol: string) =>
    renderHook(() => useFreeShares(symbol), { wrapper: Connected }).result.current;
  expect(read('AAPL')).toBeUndefined();
  put('user', {
    usPortfolioData: {
      portfolio_summary: { inr_free_balance: 0 },
      portfolio_balance: { 17: { symbol: 'BRK.B', main_balance: 1.3, total_blocked_balance: 1 } },
    },
  });
  expect([read('BRK.B'), read('AAPL')]).toEqual([0.3, 0]);
});
