import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { endOf, type Morph } from './morph';
import type { PlotState } from './PlotState';

interface LineEndProps {
  morph: SharedValue<Morph>;
  progress: SharedValue<number>;
  state: PlotState;
  colour: string;
}

const DOT = 10;
/** Moves without the app's script, which would be busy all the time when a price comes every second. */
const spreading = {
  animationName: {
    from: { opacity: 0.5, transform: [{ scale: 1 }] },
    to: { opacity: 0, transform: [{ scale: 2.5 }] },
  },
  animationDuration: 800,
  animationTimingFunction: 'ease-in-out',
  animationFillMode: 'forwards',
} as const;

/** The dot at the end of the line. Each new price sends out a ring from it. */
export function LineEnd({ morph, progress, state, colour }: LineEndProps) {
  const [rings, setRings] = useState(0);
  useEffect(() => state.watch(() => setRings((count) => count + 1)), [state]);
  const place = useAnimatedStyle(() => {
    const end = endOf(morph.get(), progress.get());
    return { opacity: end ? 1 : 0, transform: [{ translateX: end?.x ?? 0 }, { translateY: end?.y ?? 0 }] };
  });
  const fill = { backgroundColor: colour };
  return (
    <Animated.View pointerEvents="none" style={[styles.end, place]}>
      {rings > 0 && <Animated.View key={rings} style={[styles.dot, fill, spreading]} />}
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
