import { useState } from 'react';
import { useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Candle } from '@/charts/model/points';
import type { CandleView } from './useView';
import { reachOf } from './view';

const glide = { duration: 200 };

/** The prices between which the candles on show lie. The candles glide to a new scale, the labels tell it at once. */
export function useReach(candles: readonly Candle[], { start, span }: CandleView) {
  const [reach, setReach] = useState(() => reachOf(candles, { start: start.get(), span: span.get() }));
  const min = useSharedValue(reach.min);
  const max = useSharedValue(reach.max);
  useAnimatedReaction(
    () => reachOf(candles, { start: start.get(), span: span.get() }),
    (next, before) => {
      if (!before || (next.min === before.min && next.max === before.max)) return;
      min.set(withTiming(next.min, glide));
      max.set(withTiming(next.max, glide));
      scheduleOnRN(setReach, next);
    },
  );
  return { reach, min, max };
}
