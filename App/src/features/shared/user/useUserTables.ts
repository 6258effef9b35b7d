import { useEffect, useEffectEvent, useRef } from 'react';
import { insist } from '@/core/react/poll';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { SUBSCRIBE_TO_USERS_TABLE, SUBSCRIBE_TO_USERS_USECASE_TABLE } from '@/data/catalogue/start';
import { useLiveSubscription } from '@/data/live/liveSubscription';
import { mergeField } from '@/data/store/put';
import { applyUserData, fetchUserData, isUserKnown, loadUseCase } from './userData';

/**
 * Milliseconds to wait for the first report of the tables. They report at once, so a longer silence means that the
 * socket is blocked.
 */
const SILENCE = 5000;

const changesOf = (answer: unknown): AnyRecord => {
  const changes = readPath(answer, 'changes');
  return isRecord(changes) ? changes : {};
};

/** Returns a function that does work until it succeeds, newer work takes over, or the component goes. */
function useInsist() {
  const stop = useRef(() => {});
  useEffect(() => () => stop.current(), []);
  return (work: (signal: AbortSignal) => Promise<unknown>) => {
    stop.current();
    stop.current = insist(work);
  };
}

/**
 * Subscribes to the backend's tables about the user. They only report that something has changed, and when. The change
 * itself is then loaded, unless the store already has it.
 */
export function useUserTables(userId: string | undefined): void {
  const variables = userId ? { userId } : undefined;
  /** The time of the latest change that the store has, by the backend's clock. */
  const known = useRef({ user: 0, useCase: 0 });

  const insistOnUser = useInsist();
  const insistOnUseCase = useInsist();
  const load = (change: number) =>
    insistOnUser(async (signal) => {
      try {
        const data = await fetchUserData();
        if (signal.aborted) return;
        applyUserData(data);
        known.current.user = Math.max(known.current.user, change);
      } catch (error) {
        // pages that wait for the data offer another try
        if (!signal.aborted) mergeField('authReducer', 'authState', { isUserDataLate: true });
        throw error;
      }
    });
  useLiveSubscription({
    document: SUBSCRIBE_TO_USERS_TABLE,
    variables,
    onData: (data) => {
      const change = Number(changesOf(data.subscribeToUsersTable).updatedAt_user_table_firestore) || 0;
      if (!change || change > known.current.user) load(change);
    },
    onError: (error) => {
      handleError(error);
      load(0);
    },
  });
  const loadAnyway = useEffectEvent(() => {
    if (!isUserKnown()) load(0);
  });
  useEffect(() => {
    const timer = setTimeout(() => loadAnyway(), SILENCE);
    return () => clearTimeout(timer);
  }, []);

  useLiveSubscription({
    document: SUBSCRIBE_TO_USERS_USECASE_TABLE,
    variables,
    onData: (data) => {
      const changes = changesOf(data.subscribeToUsersUseCaseCaseTable);
      const change = Number(changes.updatedAt_user_usecase_table_firestore) || 0;
      if (!userId || (change && change <= known.current.useCase)) return;
      const mine = changes[userId];
      insistOnUseCase(async () => {
        await loadUseCase(isRecord(mine) ? mine.usecase : changes.usecase, userId);
        known.current.useCase = Math.max(known.current.useCase, change);
      });
    },
  });
}
