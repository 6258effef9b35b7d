import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { awaited, sleep, ToldWhy, waitAfter } from '@/core/async';
import { untilSeen } from './focus';

/**
 * For content that has failed to load. The returned function takes the failure and does the work again, after longer and
 * longer waits, until it succeeds or the signal ends it: so content comes by itself after an outage of the backend. While
 * the user does not see the screen around the component, it rests.
 */
export function useRepeat() {
  const screen = useContext(NavigationContext);
  return async (first: unknown, work: () => Promise<unknown>, signal: AbortSignal) => {
    let failure = first;
    for (let failures = 1; !(failure instanceof ToldWhy); failures++) {
      await sleep(waitAfter(failures));
      await untilSeen(screen);
      if (signal.aborted) return;
      try {
        await awaited(work());
        return;
      } catch (error) {
        // the first failure has been reported, and the user has been told of it
        failure = error;
      }
    }
  };
}
