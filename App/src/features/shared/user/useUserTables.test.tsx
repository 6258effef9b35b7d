import { act, renderHook } from '@testing-library/react';
import type { DocumentNode } from 'graphql';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { attempt } from '@/core/telemetry/attempt';
import { SUBSCRIBE_TO_USERS_TABLE, SUBSCRIBE_TO_USERS_USECASE_TABLE } from '@/data/catalogue/start';
import { client } from '@/data/graphql/client';
import { authState, handleLogout } from '@/data/session/session';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { useUserTables } from './useUserTables';

/** The feeds that the app has subscribed to, each with its callback. */
const feeds = vi.hoisted(() => new Map<DocumentNode, (data: object) => unknown>());
vi.mock('@/data/live/liveSubscription', () => ({
  useLiveSubscription: ({ document, onData }: { document: DocumentNode; onData: () => unknown }) =>
    feeds.set(document, onData),
}));

const USER = 'getUserUnificationInitialData';
const USE_CASE = 'getUserUsecaseData';
const asked = async (operation: string) => (await sandbox.arrived(operation)).length;
const query = vi.spyOn(client, 'query');
/** Waits until all requests are answered, and the answers have been processed. */
const settle = () =>
  act(async () => {
    await Promise.allSettled(query.mock.results.map(({ value }) => value));
    await sleep(20);
  });
const tell = (feed: DocumentNode, data: object) => act(() => void attempt(() => feeds.get(feed)?.(data)));
const userRow = (updatedAt_user_table_firestore?: number) => {
  const changes = { updatedAt_user_table_firestore };
  tell(SUBSCRIBE_TO_USERS_TABLE, { subscribeToUsersTable: { changes } });
};
const useCaseRow = (updatedAt_user_usecase_table_firestore: number) => {
  const changes = { updatedAt_user_usecase_table_firestore, usecase: 'TRADE' };
  tell(SUBSCRIBE_TO_USERS_USECASE_TABLE, { subscribeToUsersUseCaseCaseTable: { changes } });
};

afterEach(() => vi.useRealTimers());
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  const { userId } = authState();
  renderHook(() => useUserTables(userId), { wrapper: Connected });
});

test.each([
  ['user', userRow, USER],
  ['use case', useCaseRow, USE_CASE],
])('a change of the %s that the store already has is not loaded again', async (_, row, operation) => {
  const requests: number[] = [];
  for (const change of [20, 20, 10, 21]) {
    row(change);
    await settle();
    requests.push(await asked(operation));
  }
  expect(requests).toEqual([1, 1, 1, 2]);
});

test('a user whose data have failed to load is unknown until another try has brought them', async () => {
  const state = () => store.getState().authReducer.authState;
  mergeField('authReducer', 'authState', { isUserKnown: false, hasUpdatedAssetStatus: false });
  await sandbox.fault({ operation: USER, kind: 'fail', times: 1 });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  userRow(1);
  await vi.waitFor(() => expect(state().hasUpdatedAssetStatus).toBe(true));
  expect(state().isUserKnown).toBe(false);
  vi.advanceTimersByTime(5000);
  vi.useRealTimers();
  await vi.waitFor(() => expect(state().isUserKnown).toBe(true));
});

test('an answer that arrives after the user has signed out is not stored', async () => {
  await settle();
  await sandbox.fault({ operation: USER, kind: 'delay', ms: 100 });
  await sandbox.fault({ operation: USE_CASE, kind: 'delay', ms: 100 });
  userRow(1);
  useCaseRow(1);
  await act(handleLogout);
  const { user, localState } = store.getState();
  await settle();
  expect(store.getState()).toMatchObject({ user, localState });
});
