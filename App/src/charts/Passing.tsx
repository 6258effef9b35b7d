import type { ReactNode } from 'react';
import Animated, { css } from 'react-native-reanimated';

interface PassingProps {
  /** Others are on their way. */
  isPassing?: boolean;
  children: ReactNode;
}

/** Prices that stay on show until others come turn pale once that takes its time. */
export const Passing = ({ isPassing = false, children }: PassingProps) => (
  <Animated.View aria-busy={isPassing} style={[styles.prices, isPassing && styles.passing]}>
    {children}
  </Animated.View>
);

const styles = css.create({
  prices: { opacity: 1, transitionProperty: 'opacity', transitionDuration: 150 },
  passing: { opacity: 0.4, transitionDelay: 300 },
});
