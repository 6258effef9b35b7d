import type { ReactNode } from 'react';
import Animated, { css } from 'react-native-reanimated';

interface PassingProps {
  /** Other prices are loading. */
  isPassing?: boolean;
  children: ReactNode;
}

/** Shows prices that stay visible while others load, and fades them when that takes more than a moment. */
export const Passing = ({ isPassing = false, children }: PassingProps) => (
  <Animated.View aria-busy={isPassing} style={[styles.prices, isPassing && styles.passing]}>
    {children}
  </Animated.View>
);

const styles = css.create({
  prices: { opacity: 1, transitionProperty: 'opacity', transitionDuration: 150 },
  passing: { opacity: 0.4, transitionDelay: 300 },
});
