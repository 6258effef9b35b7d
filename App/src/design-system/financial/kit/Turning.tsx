import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

interface TurningProps {
  /** How often it has been turned; it turns on when this grows. */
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
