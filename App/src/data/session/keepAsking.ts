import { insist } from '@/core/react/poll';
import { attempt } from '@/core/telemetry/attempt';
import { onSession } from './events';
import { authState } from './session';

/**
 * Loads data of the user. What fails is asked for again until it comes, it is loaded anew, or the app is locked: the
 * next unlock loads everything. The promise waits for the first try, and never rejects.
 */
export function keepAsking(load: (signal: AbortSignal) => Promise<unknown>) {
  let stop = () => {};
  onSession('ended', () => stop());
  return (): Promise<unknown> => {
    stop();
    let first: Promise<unknown> | undefined;
    stop = insist(async (signal) => {
      if (first && !authState().access_token) return undefined;
      const work = load(signal);
      first ??= work;
      return work;
    });
    return attempt(() => first);
  };
}
