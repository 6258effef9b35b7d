import { useEffect, useEffectEvent } from 'react';
import type { PointerEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { hapticFeedback } from '@/core/platform/haptics';
import type { Size } from './corners';
import type { PlotState } from './PlotState';
import { pointAt, type Reading, readingOf, type Spot, spotOf } from './reading';

/** After this many milliseconds, a resting finger reads prices instead of scrolling. */
const REST = 200;

/**
 * Follows the point under a finger or a mouse without rendering a component: everything that shows it reads shared
 * values.
 */
export function useCursor(state: PlotState, size: Size) {
  const spot = useSharedValue<Spot>({ time: 0, x: 0, points: [] });
  const isShown = useSharedValue(false);
  const show = (reading: Reading, point: number) => {
    'worklet';
    const found = spotOf(reading, point, size);
    if (found) spot.set(found);
    isShown.set(found !== undefined);
  };

  /**
   * The points of the chart, for the thread that follows a finger. Handing over a long series takes time, so it only
   * happens when a finger comes down or the cursor is visible.
   */
  const reading = useSharedValue<Reading>({ lines: [] });
  const handOver = () => reading.set(readingOf(state.plot));
  const follow = useEffectEvent(() => {
    if (isShown.get()) handOver();
  });
  useEffect(() => state.watch(() => follow()), [state]);
  const moveTo = (x: number) => {
    'worklet';
    show(reading.get(), pointAt(reading.get(), x, size.width));
  };
  const leave = () => {
    'worklet';
    isShown.set(false);
  };
  const feel = () => {
    'worklet';
    scheduleOnRN(hapticFeedback, 'impactLight');
  };
  const press = Gesture.Pan()
    .activateAfterLongPress(REST)
    .shouldCancelWhenOutside(false)
    .onBegin(() => scheduleOnRN(handOver))
    .onStart(({ x }) => {
      moveTo(x);
      feel();
    })
    .onUpdate(({ x }) => moveTo(x))
    .onEnd((_, isLetGo) => {
      leave();
      if (isLetGo) feel();
    });
  const mouse = {
    onPointerMove: ({ nativeEvent: { pointerType, offsetX } }: PointerEvent) => {
      const now = readingOf(state.plot);
      if (pointerType === 'mouse') show(now, pointAt(now, offsetX, size.width));
    },
    onPointerLeave: leave,
  };
  /** Moves the cursor to a point, for the arrow keys. */
  const read = (point: number) => show(readingOf(state.plot), point);
  return { spot, isShown, press, mouse, read, leave };
}
