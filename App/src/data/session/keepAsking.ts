import { insist } from '@/core/react/poll';
import { attempt } from '@/core/telemetry/attempt';
import { onSession } from './events';

/**
 * Loads data of the user. What fails is asked for again until it comes, unless the user signs out or it is loaded anew.
 * The promise waits for the first try, and never rejects.
 */
export function keepAsking(load: (signal: AbortSignal) => Promise<unknown>) {
  let stop = () => {};
  onSession('ended', () => stop());
  return (): Promise<unknown> => {
    stop();
    let first: Promise<unknown> | undefined;
    stop = insist((signal) => {
      const work = load(signal);
      first ??= work;
      return work;
    });
    return attempt(() => first);
  };
}
