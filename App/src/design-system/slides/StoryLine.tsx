/*
 * Draws one progress line and tells when its time is up. Only the shown line mounts `Filling`,
 * where an animation and a timer run side by side: the animation is what the user sees, the timer
 * calls `onEnd`. Both must stop and go on together.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { themes } from '@/design-system/theme/theme';

interface StoryLineProps {
  state: 'seen' | 'shown' | 'coming';
  duration: number;
  isPaused: boolean;
  onEnd: () => void;
}

/** The line of one page: it fills while the page is shown. Stories are dark in both themes. */
export function StoryLine({ state, ...time }: StoryLineProps) {
  const { card, tokens } = themes.dark;
  const fill = { flex: 1, backgroundColor: tokens['brand03.01'] };
  return (
    <View style={{ flex: 1, height: 2, borderRadius: 8, overflow: 'hidden', backgroundColor: card.black03 }}>
      {state === 'seen' && <View style={fill} />}
      {state === 'shown' && <Filling {...time} style={fill} />}
    </View>
  );
}

/**
 * The bar slides in from the left at full width, and the line around it clips what is still
 * outside.
 */
const fill = css.keyframes({
  from: { transform: [{ translateX: '-100%' }] },
  to: { transform: [{ translateX: '0%' }] },
});

function Filling({ duration, isPaused, onEnd, style }: Omit<StoryLineProps, 'state'> & { style: object }) {
  // Milliseconds still to run. Each pause subtracts the time since the last start: 5000 stopped
  // after 3000 leaves 2000. It is set at mounting only, so a later change of `duration` does not
  // reach it.
  const left = useRef(duration);
  // Lets the timer call the newest `onEnd` without being restarted by each render.
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (isPaused) return undefined;
    const start = performance.now();
    const timer = setTimeout(() => end(), left.current);
    return () => {
      clearTimeout(timer);
      left.current -= performance.now() - start;
    };
  }, [isPaused]);
  return (
    <Animated.View
      style={[
        style,
        {
          animationName: fill,
          animationDuration: duration,
          animationTimingFunction: 'linear',
          animationFillMode: 'forwards',
          animationPlayState: isPaused ? 'paused' : 'running',
        },
      ]}
    />
  );
}
