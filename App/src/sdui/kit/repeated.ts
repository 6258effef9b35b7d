import { forThisUser } from '@/data/graphql/ask';
import { comingFrom, origin } from './origin';
import { pauseOn, type ThisScreen } from './thisScreen';

/** Milliseconds before a request is sent again because its own answer asks for it. */
const AGAIN = 5000;

/**
 * An answer may ask for an action that sends the same request: a layout can wait for something in this way, or ask
 * without end by mistake. An action that sends a request calls this before it waits for anything.
 */
export function repeated(request: unknown) {
  const { calls = [] } = origin();
  const call = JSON.stringify(request);
  const isAgain = calls.includes(call);
  return {
    isAgain,
    /** Waits before a repetition, and in any case for the given time. False when there is nothing to repeat it for. */
    async isDue(screen: ThisScreen, least = 0): Promise<boolean> {
      const pause = isAgain ? Math.max(AGAIN, least) : least;
      if (pause) await forThisUser()(pauseOn(screen, pause));
      return !isAgain || screen.isOpen();
    },
    /** Runs what the answer asks for. */
    follow: <T>(work: () => T): T => comingFrom({ calls: isAgain ? calls : [...calls, call] }, work),
  };
}
export type Repeated = ReturnType<typeof repeated>;
