import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { authState } from '@/data/session/session';
import { entries } from '@/data/store/entries';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { LiveData } from './LiveData';

test('the app loads and follows what the folders register, even if the first answers fail', async () => {
  await sandbox.reset();
  installRegistries();
  await signInForTest();
  const start = ['getHomeInitialLoadData', 'getAssetClassStatusDataV2'];
  for (const operation of start) await sandbox.fault({ operation, kind: 'fail', times: 1 });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  render(<LiveData />, { wrapper: Connected });
  await vi.waitFor(() => {
    vi.advanceTimersByTime(500);
    expect(authState()).toMatchObject({
      isCryptoEnabled: true,
      isUSStockEnabled: false,
      isUserKnown: true,
    });
    expect(entries().portfolioData).toHaveProperty('portfolio_balance.btc');
  });
  vi.useRealTimers();
  // after a success nothing is loaded again
  expect((await Promise.all(start.map(sandbox.arrived))).map(({ length }) => length)).toEqual([2, 2]);
});
