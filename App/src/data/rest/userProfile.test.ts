import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { handleLogout } from '@/data/session/session';
import { store } from '@/data/store/store';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { greetUser } from './userProfile';

const path = '/api/v1/custody-wallet-user/get-user-info';

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(async () => {
  vi.useRealTimers();
  await handleLogout();
});

test.each([
  [503, 'asks again, until it knows them', 2, expect.any(String)],
  [404, 'takes that for an answer', 1, null],
])('when it is told %i in place of who the user is, the app %s', async (status, _, times, userId) => {
  await sandbox.fault({ path, kind: 'status', status, times: 1 });
  greetUser();
  await vi.waitFor(async () => {
    await vi.advanceTimersByTimeAsync(5000);
    expect(await sandbox.arrived(path)).toHaveLength(times);
    expect(store.getState().user.userId).toEqual(userId);
  });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await sandbox.arrived(path)).toHaveLength(times);
});
