import { awaited } from '@/core/async';
import { handleError } from '@/core/telemetry/errors';

/**
 * Calls `work` now, and again `ms` after each answer or `msAfterFailure` after a failure, until it answers "done". The
 * returned function stops it.
 */
export function poll(
  work: (signal: AbortSignal) => Promise<unknown>,
  ms: number,
  msAfterFailure = ms,
): () => void {
  const stopped = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  let failing = false;
  const next = async () => {
    const answer = await awaited(work(stopped.signal)).then(
      (value) => {
        failing = false;
        return value;
      },
      (error: unknown) => {
        // of several failures in a row only the first is reported: the device may be offline
        if (!failing && !stopped.signal.aborted) handleError(error);
        failing = true;
      },
    );
    // an earlier try may still be under way, and its answer would be older
    if (answer === 'done') stopped.abort();
    if (!stopped.signal.aborted) timer = setTimeout(next, failing ? msAfterFailure : ms);
  };
  void next();
  return () => {
    stopped.abort();
    clearTimeout(timer);
  };
}

/**
 * Does the work now, and again 5 s after each failure, until it has succeeded. The returned function stops it, and tells
 * the work that is under way by the signal.
 */
export const insist = (work: (signal: AbortSignal) => Promise<unknown>) =>
  poll(async (signal) => {
    await work(signal);
    return 'done';
  }, 5000);
