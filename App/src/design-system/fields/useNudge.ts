import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';

/** Lets something swing a little to the right as soon as it can be used: it is there to be drawn. */
export function useNudge(isUsable: boolean) {
  const shift = useSharedValue(0);
  useEffect(() => {
    if (!isUsable) return undefined;
    shift.set(withSpring(6, { duration: 1000, dampingRatio: 0.5 }));
    // the swing goes on until then
    shift.set(withDelay(1000, withTiming(0, { duration: 1000 })));
    return () => shift.set(0);
  }, [isUsable, shift]);
  return useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
}
