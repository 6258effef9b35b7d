import { awaited } from '@/core/async';
import { handleError } from '@/core/telemetry/errors';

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
