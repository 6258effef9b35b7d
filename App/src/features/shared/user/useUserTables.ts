import { useEffect, useRef, useState } from 'react';
import { insist } from '@/core/react/poll';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { SUBSCRIBE_TO_USERS_TABLE, SUBSCRIBE_TO_USERS_USECASE_TABLE } from '@/data/catalogue/start';
import { useLiveSubscription } from '@/data/live/liveSubscription';
import { mergeField } from '@/data/store/put';
import { isUserKnown, loadUseCase, loadUserData } from './userData';

/**
 * Milliseconds to wait for the first report of the tables. They report at once, so a longer silence means that the
 * socket is blocked.
 */
const SILENCE = 5000;

const changesOf = (answer: unknown): AnyRecord => {
  const changes = readPath(answer, 'changes');
  return isRecord(changes) ? changes : {};
};

/**
 * Subscribes to the backend's tables about the user. They only report that something has changed, and when. The change
 * itself is then loaded, unless the store already has it.
 */
export function useUserTables(userId: string | undefined): void {
  const variables = userId ? { userId } : undefined;
  /** The time of the latest change that the store has, by the backend's clock. */
  const known = useRef({ user: 0, useCase: 0 });

  /** The change that was reported last, with 0 for an unknown time. */
  const [userChange, setUserChange] = useState<{ time: number }>();
  useEffect(() => {
    if (!userChange) return undefined;
    return insist(async (signal) => {
      try {
        await loadUserData(signal);
        known.current.user = Math.max(known.current.user, userChange.time);
      } catch (error) {
        // pages that wait for the data offer another try
        if (!signal.aborted) mergeField('authReducer', 'authState', { hasUpdatedAssetStatus: true });
        throw error;
      }
    });
  }, [userChange]);
  useLiveSubscription({
    document: SUBSCRIBE_TO_USERS_TABLE,
    variables,
    onData: (data) => {
      const time = Number(changesOf(data.subscribeToUsersTable).updatedAt_user_table_firestore) || 0;
      if (!time || time > known.current.user) setUserChange({ time });
    },
    onError: (error) => {
      handleError(error);
      setUserChange({ time: 0 });
    },
  });
  useEffect(() => {
    const timer = setTimeout(() => {
      if (!isUserKnown()) setUserChange({ time: 0 });
    }, SILENCE);
    return () => clearTimeout(timer);
  }, []);

  const [useCaseChange, setUseCaseChange] = useState<{ time: number; useCase: unknown; userId: string }>();
  useEffect(() => {
    if (!useCaseChange) return undefined;
    const { time, useCase, userId } = useCaseChange;
    return insist(async () => {
      await loadUseCase(useCase, userId);
      known.current.useCase = Math.max(known.current.useCase, time);
    });
  }, [useCaseChange]);
  useLiveSubscription({
    document: SUBSCRIBE_TO_USERS_USECASE_TABLE,
    variables,
    onData: (data) => {
      const changes = changesOf(data.subscribeToUsersUseCaseCaseTable);
      const time = Number(changes.updatedAt_user_usecase_table_firestore) || 0;
      if (!userId || (time && time <= known.current.useCase)) return;
      const mine = changes[userId];
      setUseCaseChange({ time, useCase: isRecord(mine) ? mine.usecase : changes.usecase, userId });
    },
  });
}
