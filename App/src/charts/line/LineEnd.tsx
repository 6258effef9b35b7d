import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { endOf, type Morph } from './morph';
import type { PlotState } from './PlotState';

interface LineEndProps {
  morph: SharedValue<Morph>;
  progress: SharedValue<number>;
  state: PlotState;
  colour: string;
}

const DOT = 10;

/** The dot at the end of the line. Each new price sends out a ring from it. */
export function LineEnd({ morph, progress, state, colour }: LineEndProps) {
  const ring = useSharedValue(1);
  useEffect(
    () =>
      state.watch(() => {
        ring.set(0);
        ring.set(withTiming(1, { duration: 800 }));
      }),
    [state, ring],
  );
  const place = useAnimatedStyle(() => {
    const end = endOf(morph.get(), progress.get());
    return { opacity: end ? 1 : 0, transform: [{ translateX: end?.x ?? 0 }, { translateY: end?.y ?? 0 }] };
  });
  const spread = useAnimatedStyle(() => ({
    opacity: 0.5 * (1 - ring.get()),
    transform: [{ scale: 1 + 1.5 * ring.get() }],
  }));
  const fill = { backgroundColor: colour };
  return (
    <Animated.View pointerEvents="none" style={[styles.end, place]}>
      <Animated.View style={[styles.dot, fill, spread]} />
      <Animated.View style={[styles.dot, fill]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  end: { position: 'absolute', left: 0, top: 0 },
  dot: {
    position: 'absolute',
    left: -DOT / 2,
    top: -DOT / 2,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
  },
});
