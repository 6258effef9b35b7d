import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Follows an animated value: for what must be drawn anew when it changes. */
export function useShared<T>(value: Pick<SharedValue<T>, 'get'> | undefined, initial: T): T {
  const [now, setNow] = useState(initial);
  useAnimatedReaction(
    () => value?.get() ?? initial,
    (next, before) => {
      if (next !== before) scheduleOnRN(setNow, next);
    },
  );
  return now;
}
