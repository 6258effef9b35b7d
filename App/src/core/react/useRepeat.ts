import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { awaited, sleep } from '@/core/async';
import { untilSeen } from './focus';

const FIRST_WAIT = 5000;
const LONGEST_WAIT = 20_000;

/**
 * For content that has failed to load. The returned function does the work again, after longer and longer waits, until it
 * succeeds or the signal ends it: so content comes by itself after an outage of the backend. While the user does not see
 * the screen around the component, it rests.
 */
export function useRepeat() {
  const screen = useContext(NavigationContext);
  return async (work: () => Promise<unknown>, signal: AbortSignal) => {
    for (let wait = FIRST_WAIT; ; wait = Math.min(2 * wait, LONGEST_WAIT)) {
      await sleep(wait);
      await untilSeen(screen);
      if (signal.aborted) return;
      try {
        await awaited(work());
        return;
      } catch {
        // the first failure has been reported, and the user has been told of it
      }
    }
  };
}
