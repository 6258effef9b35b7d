/*
 * Draws a fixed curve that slowly fades in and out in the room the chart will take. The height
 * includes 52 pixels of padding above and below, so a chart of 385 leaves 281 for the curve. The
 * curve is stretched to fill that room, whatever its proportions.
 */
import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { useSeen } from '@/core/react/focus';
import { useTheme } from '@/design-system/theme/useTheme';

/**
 * Half a breath: the animation alternates, so 900 ms out and 900 ms back give a loop without a
 * jump.
 */
const breath = css.keyframes({ from: { opacity: 1 }, to: { opacity: 0.4 } });

/** The placeholder of a chart while it loads. */
export function ChartSkeleton({ height }: { height: number }) {
  const { card } = useTheme();
  // Pauses the endless animation while the skeleton is not seen.
  const isSeen = useSeen();
  return (
    <View
      aria-busy
      accessible
      role="status"
      accessibilityLabel="Loading the chart"
      style={{ height, paddingVertical: 52 }}
    >
      <Animated.View
        style={{
          flex: 1,
          animationName: breath,
          animationDuration: 900,
          animationDirection: 'alternate',
          animationIterationCount: 'infinite',
          animationPlayState: isSeen ? 'running' : 'paused',
        }}
      >
        <Svg width="100%" height="100%" viewBox="0 0 300 200" preserveAspectRatio="none">
          <Path
            d="M0 150C25 150 30 95 55 100S90 170 115 140 150 60 175 80 205 120 230 90 270 30 300 45"
            stroke={card.black03}
            strokeWidth={4}
            strokeLinecap="round"
            fill="none"
          />
        </Svg>
      </Animated.View>
    </View>
  );
}
