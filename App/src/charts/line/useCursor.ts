import { useEffect, useEffectEvent } from 'react';
import type { PointerEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { hapticFeedback } from '@/core/platform/haptics';
import type { Size } from './corners';
import type { PlotState } from './PlotState';
import { pointAt, type Reading, readingOf, type Spot, spotOf } from './reading';

/** Milliseconds after which a finger that rests is not about to scroll. */
const REST = 200;

/**
 * The point that a finger or a mouse is at. It moves without drawing a component: everything that shows it reads the
 * shared values.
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

  /** For the thread that follows a finger. A long series takes its time on the way there: it goes when one comes down. */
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
  /** For the arrow keys. */
  const read = (point: number) => show(readingOf(state.plot), point);
  return { spot, isShown, press, mouse, read, leave };
}
