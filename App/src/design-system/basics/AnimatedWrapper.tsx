/*
 * Plays a 300 ms entry animation around its required children with Reanimated's CSS keyframes.
 */
import Animated, { css } from 'react-native-reanimated';
import { widget } from '@/design-system/frame/widget';

/**
 * A positive translateY lies below the final place, so content starts 12 lower.
 */
const rise = css.keyframes({
  from: { opacity: 0, transform: [{ translateY: 12 }] },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
});

/** Content that fades in while it rises into place. */
export const AnimatedWrapper = widget('AnimatedWrapper', { required: ['children'] }, ({ children }) => (
  <Animated.View style={{ animationName: rise, animationDuration: 300, animationTimingFunction: 'ease-out' }}>
    {children}
  </Animated.View>
));
