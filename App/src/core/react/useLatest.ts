import { useEffect, useRef } from 'react';
import { awaited, StillWaiting } from '@/core/async';
import { handleError, isOver } from '@/core/telemetry/errors';
import { useRepeat } from './useRepeat';

interface Options {
  /** Called once for each call, however often it is sent again. The error is reported already. */
  failed?: (error: unknown) => void;
  /** Sends a request that has failed again until it is answered. Only for what changes nothing. */
  repeats?: boolean;
}

/**
 * Returns a function that sends a request. Only the answer to the newest call is handed over, and none when the
 * component has gone. After 30 s without an answer `failed` is called, but a late answer still arrives.
 */
export function useLatest<A extends unknown[], T>(
  request: (signal: AbortSignal, ...args: A) => Promise<T>,
  answered: (value: T, ...args: A) => void,
  { failed, repeats = false }: Options = {},
) {
  const current = useRef<AbortController>(undefined);
  useEffect(() => () => current.current?.abort(), []);
  const repeat = useRepeat();
  return async (...args: A) => {
    current.current?.abort();
    const mine = new AbortController();
    current.current = mine;
    const send = async () => request(mine.signal, ...args);
    const take = (value: T) => {
      if (!mine.signal.aborted) answered(value, ...args);
    };
    const work = send();
    const settle = async (answer: Promise<T>) => {
      try {
        take(await answer);
      } catch (error) {
        if (mine.signal.aborted || isOver(error)) return;
        handleError(error);
        failed?.(error);
        if (error instanceof StillWaiting && error.late === work) void settle(work);
        else if (repeats) void repeat(error, () => send().then(take), mine.signal);
      }
    };
    await settle(awaited(work));
  };
}
