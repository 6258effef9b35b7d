import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';

/** Swings an element a little to the right when it becomes usable, to show that it can be dragged. */
export function useNudge(isUsable: boolean) {
  const shift = useSharedValue(0);
  useEffect(() => {
    if (!isUsable) return undefined;
    shift.set(withSpring(6, { duration: 1000, dampingRatio: 0.5 }));
    // starts only when the swing is over
    shift.set(withDelay(1000, withTiming(0, { duration: 1000 })));
    return () => shift.set(0);
  }, [isUsable, shift]);
  return useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
}
