import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { authState, handleLogout } from '@/data/session/session';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected, sendAway } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { loadInvestor } from './investor';
import { useFunds } from './useFunds';

test('the payment gateway follows the settings of the user, but only while funds are open to them', async () => {
  await sandbox.reset();
  await signInForTest();
  const userId = authState().userId!;
  renderHook(() => useFunds(userId), { wrapper: Connected });
  const path = `mf_users/${userId}`;
  await sandbox.document(path, { [userId]: { gateway: 'rta' } });
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: true }));
  // the identity check is complete, but the account for funds is not open yet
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

test('the account for funds loads although the settings of the user cannot be read', async () => {
  await handleLogout();
  await sandbox.reset();
  await signInForTest();
  const userId = authState().userId!;
  await sandbox.fault({ path: `/documents/mf_users/${userId}`, kind: 'status' });
  const { unmount } = renderHook(() => useFunds(userId), { wrapper: Connected });
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: true }));
  await vi.waitFor(() => expect(store.getState().user.mfUserProperties).toHaveProperty('MF_kyc_status'));
  unmount();
});

test('after an outage at the start, the account for funds and its gateway load after all', async () => {
  await handleLogout();
  await sandbox.reset();
  await signInForTest();
  const userId = authState().userId!;
  await sandbox.document(`mf_users/${userId}`, {});
  await sandbox.parameters({ mf_gateway: 'rta' });
  await sandbox.fault({ operation: 'getMFInvestorAndKYCData', kind: 'fail', status: 400, times: 1 });
  await sandbox.fault({
    path: '/firebaseremoteconfig.googleapis.com/v1/projects/local/namespaces/firebase:fetch',
    kind: 'fail',
    status: 400,
    times: 1,
  });
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: true }));
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { unmount } = renderHook(() => useFunds(userId), { wrapper: Connected });
  await vi.waitFor(() => {
    vi.advanceTimersByTime(1000);
    expect(store.getState().user).toMatchObject({
      mfHome: { is_ready_for_trade: false },
      mfPaymentRTARoute: true,
    });
  });
  unmount();
  vi.useRealTimers();
});

test('the account for funds loses what the backend no longer has, but not what was verified', async () => {
  await sandbox.reset();
  await signInForTest();
  for (const investorDetails of [
    { is_kyc_complete: true, is_ready_for_trade: true, folio: '12' },
    { is_kyc_complete: null, is_ready_for_trade: null, folio: null },
  ]) {
    spoil('getMFInvestorAndKYCData', () => ({ investorDetails }));
    await loadInvestor();
    vi.restoreAllMocks();
  }
  const { mfHome } = store.getState().user;
  expect(mfHome).toMatchObject({ is_kyc_complete: true, is_ready_for_trade: true });
  expect(mfHome).not.toHaveProperty('folio');
});

test('an answer from before a change of the account does not replace the one after it', async () => {
  await handleLogout();
  await sandbox.reset();
  await signInForTest();
  const userId = authState().userId!;
  const path = `mf_users/${userId}`;
  const user = () => store.getState().user;
  await sandbox.document(path, { [userId]: { gateway: 'rta' } });
  const release = sandbox.hold('getMFInvestorAndKYCData');
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: true }));
  const { unmount } = renderHook(() => useFunds(userId), { wrapper: Connected });
  await vi.waitFor(() => expect(user().mfPaymentRTARoute).toBe(true));
  await sandbox.document(path, { [userId]: { gateway: 'bse' } });
  // the documents are read again when the user comes back to the app
  sendAway(true);
  sendAway(false);
  await vi.waitFor(() => expect(user().mfHome).toBeDefined());

  act(() => mergeField('user', 'mfHome', { is_ready_for_trade: true }));
  release();
  await sleep(100);
  expect(user().mfHome).toMatchObject({ is_ready_for_trade: true });
  unmount();
});
