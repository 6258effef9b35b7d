import { renderHook } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { clearStore } from '@/data/store/store';
import { useWallet } from '@/features/shared/balances/useWallet';
import { Connected } from '@/testing/screen';
import { useFreeCoins } from './useFreeCoins';

const read = () =>
  renderHook(() => [useWallet(), useWallet('USST'), useFreeCoins('btc'), useFreeCoins('eth')], {
    wrapper: Connected,
  }).result.current;

beforeEach(clearStore);

test('a balance is undefined until it has loaded, and 0 when the user has nothing', () => {
  expect(read()).toEqual([undefined, undefined, undefined, undefined]);
  setEntries({
    portfolioData: {
      portfolio_summary: { inr_free_balance: '1,250.50' },
      portfolio_balance: { btc: { main_balance: 0.02 } },
    },
  });
  put('user', {
    usPortfolioData: { portfolio_summary: { inr_free_balance: 0 }, portfolio_balance: {} },
  });
  expect(read()).toEqual([1250.5, 0, 0.02, 0]);
});
