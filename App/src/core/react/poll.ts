import { awaited } from '@/core/async';
import { handleError } from '@/core/telemetry/errors';

/**
 * Calls `work` now, and again `ms` after each answer or failure, until it answers "done". The returned function stops
 * it.
 */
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

/** Does the work now, and again `ms` after each failure, until it has succeeded. The returned function stops it. */
export const insist = (work: () => Promise<unknown>, ms = 5000) =>
  poll(async () => {
    await work();
    return 'done';
  }, ms);
