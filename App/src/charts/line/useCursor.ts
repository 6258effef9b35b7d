import { useLayoutEffect } from 'react';
import { Gesture, PointerType } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { hapticFeedback } from '@/core/platform/haptics';
import type { Size } from './corners';
import type { PlotState } from './PlotState';
import { type Reading, readingOf, type Spot, spotAt } from './reading';

/** Milliseconds after which a finger that rests is not about to scroll. */
const REST = 200;

/**
 * The point that a finger or a mouse is at. It moves without drawing a component: everything that shows it reads the
 * shared values.
 */
export function useCursor(state: PlotState, size: Size) {
  const reading = useSharedValue<Reading>({ lines: [] });
  const spot = useSharedValue<Spot>({ time: 0, x: 0, points: [] });
  const isShown = useSharedValue(false);
  useLayoutEffect(() => {
    const follow = () => reading.set(readingOf(state.plot));
    follow();
    return state.watch(follow);
  }, [state, reading]);

  const moveTo = (x: number) => {
    'worklet';
    const found = spotAt(reading.get(), x, size);
    if (found) spot.set(found);
    isShown.set(found !== undefined);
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
    .onStart(({ x }) => {
      moveTo(x);
      feel();
    })
    .onUpdate(({ x }) => moveTo(x))
    .onEnd((_, isLetGo) => {
      leave();
      if (isLetGo) feel();
    });
  const hover = Gesture.Hover()
    .onUpdate(({ x, pointerType }) => {
      if (pointerType === PointerType.MOUSE) moveTo(x);
    })
    .onEnd(leave);
  return { spot, isShown, gesture: Gesture.Simultaneous(press, hover) };
}
