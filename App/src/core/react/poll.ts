import { awaited, waitAfter } from '@/core/async';
import { handleError } from '@/core/telemetry/errors';

/**
 * Calls `work` now, and again `ms` after each answer, until it answers "done". After a failure it waits as long as
 * `afterFailure` says for the number of failures in a row. The returned function stops it.
 */
export function poll(
  work: (signal: AbortSignal) => Promise<unknown>,
  ms: number,
  afterFailure: (failures: number) => number = () => ms,
): () => void {
  const stopped = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  let failures = 0;
  const next = async () => {
    const answer = await awaited(work(stopped.signal)).then(
      (value) => {
        failures = 0;
        return value;
      },
      (error: unknown) => {
        // of several failures in a row only the first is reported: the device may be offline
        if (!failures && !stopped.signal.aborted) handleError(error);
        failures += 1;
      },
    );
    // an earlier try may still be under way, and its answer would be older
    if (answer === 'done') stopped.abort();
    if (!stopped.signal.aborted) timer = setTimeout(next, failures ? afterFailure(failures) : ms);
  };
  void next();
  return () => {
    stopped.abort();
    clearTimeout(timer);
  };
}

/**
 * Does the work now, and again after each failure, until it has succeeded. The returned function stops it, and tells the
 * work that is under way by the signal.
 */
export const insist = (work: (signal: AbortSignal) => Promise<unknown>) =>
  poll(
    async (signal) => {
      await work(signal);
      return 'done';
    },
    0,
    waitAfter,
  );
