import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

interface TurningProps {
  /** The number of full turns so far. When it grows, the element turns further. */
  turns: number;
  /** Milliseconds for what is new. */
  duration: number;
  children: ReactNode;
}

/** Turns by whole rounds, so that it always comes to rest upright. */
export const Turning = ({ turns, duration, children }: TurningProps) => (
  <Animated.View
    style={{
      transform: [{ rotate: `${turns * 360}deg` }],
      transitionProperty: 'transform',
      transitionDuration: duration,
      transitionTimingFunction: 'ease-in-out',
    }}
  >
    {children}
  </Animated.View>
);

/** The first press turns twice as far as the others. */
export const oneMore = (turns: number) => (turns || 1) + 1;
