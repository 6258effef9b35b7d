import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { authState } from '@/data/session/session';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { useFunds } from './useFunds';

test('the gateway for funds follows the document of the user, and no longer than funds are open', async () => {
  await sandbox.reset();
  await signInForTest();
  const userId = authState().userId!;
  renderHook(() => useFunds(userId), { wrapper: Connected });
  const path = `mf_users/${userId}`;
  await sandbox.document(path, { [userId]: { gateway: 'rta' } });
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: true }));
  // identity is shown, the account for funds is yet to be opened
  const properties = { MF_gateway: 'rta', MF_kyc_status: 'IN_PROGRESS' };
  await vi.waitFor(() => expect(store.getState().user.mfUserProperties).toMatchObject(properties));
  expect(store.getState().user.mfPaymentRTARoute).toBe(true);

  const read = async () => (await sandbox.arrived(`/documents/${path}`)).length;
  const before = await read();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: false }));
  vi.advanceTimersByTime(60_000);
  vi.useRealTimers();
  expect(await read()).toBe(before);
});
