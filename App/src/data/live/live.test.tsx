/*
 * Follows one price feed through the life of a component against the sandbox backend: no user, a
 * user, a cut connection, and removal. The steps build on each other, so their order matters.
 */
import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { FETCH_ALL_COIN_PRICES } from '@/data/catalogue/prices';
import { sandbox } from '@/testing/sandbox';
import { useLiveSubscription } from './liveSubscription';

function Prices({ user, onData }: { user?: string; onData: (data: unknown) => void }) {
  const variables = user === undefined ? undefined : { params: { userID: user } };
  useLiveSubscription({ document: FETCH_ALL_COIN_PRICES, variables, onData });
  return null;
}

test('a feed begins with the user, outlives its socket, and ends with the component', async () => {
  // what the tests before this file have asked for does not count
  await sandbox.reset();
  const onData = vi.fn();
  const { rerender, unmount } = render(<Prices onData={onData} />);
  rerender(<Prices user="u1" onData={onData} />);
  await vi.waitFor(() => expect(onData).toHaveBeenCalled());
  expect(await sandbox.arrived('fetchAllCoinPrices')).toHaveLength(1);

  // cuts all sockets
  await sandbox.reset();
  onData.mockClear();
  // These variables are a new object with equal content, so the hook keeps its feed, and new data
  // must come through the restored connection.
  rerender(<Prices user="u1" onData={onData} />);
  await vi.waitFor(() => expect(onData).toHaveBeenCalled());

  unmount();
  await sleep(50);
  onData.mockClear();
  // Longer than the 1000 ms after which a feed that has ended first begins again, so a forgotten
  // timer would show.
  await sleep(1200);
  expect(onData).not.toHaveBeenCalled();
});
