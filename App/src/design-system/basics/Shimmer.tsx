import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSeen } from '@/core/react/focus';
import { useWidth } from '@/core/react/useWidth';
import { widget } from '@/design-system/frame/widget';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Gradient } from './Gradient';

export interface ShimmerProps {
  /**
   * Colours in place of the theme's: the second for the moving light, the third for the block. The first has no effect.
   */
  colors?: readonly [string, string, string];
  /**
   * Size, margins and corners: give it those of the content, so that nothing moves when that arrives. A placeholder with
   * children has their size: draw the content without its figures there.
   */
  style?: StyleProp<ViewStyle>;
  /** Stands still. */
  stoped?: boolean;
}

const PASS = 1800;
const left = { x: 0, y: 0.5 };
const right = { x: 1, y: 0.5 };
const sweep = css.keyframes({
  from: { transform: [{ translateX: '-100%' }] },
  to: { transform: [{ translateX: '100%' }] },
});

/**
 * A placeholder for content that is still loading. All placeholders follow one clock, so that a whole page shimmers in
 * step.
 */
export const Shimmer = widget<ShimmerProps>('Shimmer', {}, ({ colors, style, stoped, testId, children }) => {
  const width = useWidth();
  const isSeen = useSeen();
  const [phase] = useState(() => -(performance.now() % PASS));
  const { shimmer } = useTheme();
  const light = colors?.[1] ?? shimmer[1];
  const block = colors?.[2] ?? fade(light, 50);
  return (
    <View
      testID={testId}
      style={[{ height: children ? 'auto' : 16, overflow: 'hidden', backgroundColor: block }, style]}
    >
      {!!children && (
        <View aria-hidden style={{ opacity: 0, pointerEvents: 'none' }} {...{ inert: true }}>
          {children}
        </View>
      )}
      <Animated.View
        style={{
          position: 'absolute',
          top: 0,
          bottom: 0,
          width,
          animationName: sweep,
          animationDuration: PASS,
          animationDelay: phase,
          animationIterationCount: 'infinite',
          animationTimingFunction: 'linear',
          animationPlayState: isSeen && !stoped ? 'running' : 'paused',
        }}
      >
        <Gradient colours={[fade(light, 0), fade(light, 60), fade(light, 0)]} start={left} end={right} />
      </Animated.View>
    </View>
  );
});
