import { renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Storage } from '@/core/storage/storage';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';
import { unknownExperiments } from '@/data/store/user';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { useExperiments, warmUp } from './warmUp';

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
});

test('before the PIN, the home of the last visit gives way only to one for a known user', async () => {
  Storage.writeJson('homeLayout', 'of the last visit');
  await warmUp();
  expect(Storage.readJson('marketLayout')).toBeDefined();
  expect(Storage.readJson('homeLayout')).toBe('of the last visit');
  mergeField('authReducer', 'authState', { isUserKnown: true });
  await warmUp();
  expect(Storage.readJson('homeLayout')).toMatchObject({ components: expect.anything() });
});

test('experiments that have not come before the unlock are asked for until they come', async () => {
  await sandbox.fault({ operation: 'getXPServices', kind: 'fail', times: 4 });
  await expect(warmUp()).rejects.toThrow();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  renderHook(useExperiments, { wrapper: Connected });
  await vi.waitFor(() => {
    vi.advanceTimersByTime(500);
    expect(store.getState().user.xpData).not.toBe(unknownExperiments);
  });
  vi.useRealTimers();
});
