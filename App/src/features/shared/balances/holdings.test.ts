import { renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { client } from '@/data/graphql/client';
import { handleLogout } from '@/data/session/session';
import { entries, setEntries } from '@/data/store/entries';
import { emptyPortfolio } from '@/data/store/portfolioRecord';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';
import { backend } from '@/testing/pages';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { holdingsWillChange, loadHoldingsOf, useOtherHoldings } from './holdings';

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

test('what a newcomer holds is worth nothing, and not unknown', async () => {
  const server = backend();
  const load = loadHoldingsOf('CRYPTO');
  await sleep(5);
  server.asked[0]?.answer({ portfolio_summary: { inr_free_balance: 0 }, portfolio_balance: [] });
  await load;
  expect(entries().portfolioData).toMatchObject({ portfolio_summary: { current_value: 0 } });
});

test('holdings that failed to load at the start of the app are asked for until they come', async () => {
  await sandbox.reset();
  await signInForTest();
  mergeField('authReducer', 'authState', { isUSStockEnabled: true });
  await sandbox.fault({ operation: 'fetchUSStocksPortfolioAPI', kind: 'fail', times: 1 });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  renderHook(useOtherHoldings, { wrapper: Connected });
  await vi.waitFor(() => {
    vi.advanceTimersByTime(500);
    expect(store.getState().user.usPortfolioData).not.toBe(emptyPortfolio);
  });
  vi.useRealTimers();
  expect(await sandbox.arrived('fetchUSStocksPortfolioAPI')).toHaveLength(2);
});

test('on the page of the PIN nothing is asked for again', async () => {
  await sandbox.reset();
  await signInForTest();
  await sandbox.fault({ operation: 'fetchPortfolioAPIv2', kind: 'fail' });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await loadHoldingsOf('CRYPTO');
  mergeField('authReducer', 'authState', { access_token: '' });
  await vi.advanceTimersByTimeAsync(20_000);
  vi.useRealTimers();
  expect(await sandbox.arrived('fetchPortfolioAPIv2')).toHaveLength(1);
});

test('what a slow bank has still to pay for is looked for until the user signs out, while no page starts anew', async () => {
  await sandbox.reset();
  await signInForTest();
  setEntries({ has_traded_successfully: false });
  const query = vi.spyOn(client, 'query').mockResolvedValue({ data: { portfolio: {} } });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], now: Date.now() });
  const lookedAfter = async (seconds: number) => {
    query.mockClear();
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    return query.mock.calls.length;
  };
  holdingsWillChange('MUTUAL_FUNDS');
  expect(await lookedAfter(4)).toBe(0);
  expect(await lookedAfter(1)).toBe(1);
  expect(await lookedAfter(315)).toBe(6);
  expect(await lookedAfter(3200)).toBe(10);

  const visibility = vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  expect(await lookedAfter(3200)).toBe(0);
  visibility.mockRestore();
  document.dispatchEvent(new Event('visibilitychange'));
  expect(await lookedAfter(0)).toBe(1);

  // the app is closed, and the first look after the next unlock finds nothing new
  const now = Date.now();
  vi.clearAllTimers();
  vi.setSystemTime(now);
  await loadHoldingsOf('MUTUAL_FUNDS');
  expect(await lookedAfter(320)).toBe(1);

  await handleLogout();
  expect(await lookedAfter(3200)).toBe(0);
  vi.useRealTimers();
  expect(entries().has_traded_successfully).toBe(false);
});
