import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { awaited, PATIENCE, StillWaiting } from '@/core/async';
import { handleError, isOver } from '@/core/telemetry/errors';

/**
 * For everything that must not happen twice: an order, a payment, a code that is sent.
 * While one run is under way, further calls do nothing.
 */
export function useSingleFlight<A extends unknown[]>(work: (...args: A) => unknown) {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);
  const run = async (...args: A) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await work(...args);
    } catch (error) {
      handleError(error);
    } finally {
      running.current = false;
      setBusy(false);
    }
  };
  return { busy, run };
}

/**
 * Asks again whenever called: only the newest answer arrives, and none after the component is gone. After 30 s without
 * one `failed` is told, but a late answer still arrives.
 */
export function useLatest<A extends unknown[], T>(
  request: (signal: AbortSignal, ...args: A) => Promise<T>,
  answered: (value: T, ...args: A) => void,
  failed: (error: unknown) => void = handleError,
) {
  const current = useRef<AbortController>(undefined);
  useEffect(() => () => current.current?.abort(), []);
  return async (...args: A) => {
    current.current?.abort();
    const mine = new AbortController();
    current.current = mine;
    const work = (async () => request(mine.signal, ...args))();
    const settle = async (answer: Promise<T>) => {
      try {
        const value = await answer;
        if (!mine.signal.aborted) answered(value, ...args);
      } catch (error) {
        if (mine.signal.aborted || isOver(error)) return;
        failed(error);
        if (error instanceof StillWaiting && error.late === work) void settle(work);
      }
    };
    await settle(awaited(work));
  };
}

/** Whether a wait has lasted longer than somebody looks at a screen. Another value is another wait; false is none. */
export function useOverdue(wait: unknown): boolean {
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    setOverdue(false);
    if (!wait) return undefined;
    const timer = setTimeout(() => setOverdue(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [wait]);
  return isOverdue;
}

/** Reports the error of a query that a component holds. */
export function useReported(error: unknown) {
  useEffect(() => {
    if (error) handleError(error);
  }, [error]);
}

/** The value as it was when it last stayed the same for so many milliseconds. */
export function useDebounce<T>(value: T, delay: number): T {
  const [settled, settle] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => settle(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
}

/** Calls `work` now and `ms` after each end of it, never twice at once, until it answers "done" or is stopped. */
export function poll(work: (signal: AbortSignal) => Promise<unknown>, ms: number): () => void {
  const stopped = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const next = async () => {
    const answer = await awaited(work(stopped.signal)).catch((error: unknown) => {
      if (!stopped.signal.aborted) handleError(error);
    });
    if (answer !== 'done' && !stopped.signal.aborted) timer = setTimeout(next, ms);
  };
  void next();
  return () => {
    stopped.abort();
    clearTimeout(timer);
  };
}

/** Does the work, and again so many milliseconds after each failure, until it has worked or is stopped. */
export const insist = (work: () => Promise<unknown>, ms = 5000) =>
  poll(async () => {
    await work();
    return 'done';
  }, ms);

/** Seconds until the deadline (a time in milliseconds); time spent in the background counts. */
export function useCountdown(deadline: number, ended?: () => void): number {
  const left = useCallback(() => Math.max(0, Math.ceil((deadline - Date.now()) / 1000)), [deadline]);
  const [seconds, setSeconds] = useState(left);
  const atEnd = useEffectEvent(() => ended?.());
  useEffect(() => {
    setSeconds(left());
    if (left() === 0) return undefined;
    const timer = setInterval(() => {
      setSeconds(left());
      if (left() > 0) return;
      clearInterval(timer);
      atEnd();
    }, 1000);
    return () => clearInterval(timer);
  }, [left]);
  return seconds;
}
