/*
 * Points out one candle with a dashed line and a bubble of facts. Both work out their place from
 * the shared start and span, so they stay with the candle while the view glides, without a render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import type { Size } from '@/charts/line/corners';
import { Text } from '@/design-system/basics/Text';
import { useTheme } from '@/design-system/theme/useTheme';

interface MarkerProps {
  /** The chosen candle. */
  candle: number;
  start: SharedValue<number>;
  span: SharedValue<number>;
  facts: readonly (readonly [name: string, value: string])[];
  size: Size;
  /** Pixels to the right of the candles that the bubble may use, too. */
  beyond: number;
}

const WIDTH = 164;

/** A vertical line through the chosen candle, and above it a bubble with its prices and its time. */
export function Marker({ candle, start, span, facts, size, beyond }: MarkerProps) {
  const { text, tokens } = useTheme();
  // The added half leads to the middle of the candle. With a start of 46, a span of 50 and a width
  // of 300, candle 71 lies at 25.5 * 300 / 50 = 153 pixels.
  const guide = useAnimatedStyle(() => ({
    transform: [{ translateX: ((candle + 0.5 - start.get()) * size.width) / span.get() }],
  }));
  const place = useAnimatedStyle(() => {
    const middle = ((candle + 0.5 - start.get()) * size.width) / span.get();
    // The bubble is centred on the candle until it meets an edge. With the same view and 60 pixels
    // beyond, candle 95 has its middle at 297, which asks for 215 but gets 300 + 60 - 164 = 196.
    // If there is less room than the bubble is wide, it starts at 0.
    const most = size.width + beyond - WIDTH;
    return { transform: [{ translateX: Math.max(0, Math.min(most, middle - WIDTH / 2)) }] };
  });
  return (
    <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Animated.View style={guide}>
        <Svg width={1} height={size.height}>
          <Line y2={size.height} stroke={text.white} strokeWidth={1} strokeDasharray="4 4" />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.bubble, { backgroundColor: tokens['functions.action'] }, place]}>
        {facts.map(([name, value]) => (
          <View key={name} style={styles.row}>
            <Text variant="tag" weight={700} color="white_white">
              {name}
            </Text>
            <Text variant="tag" weight={800} color="white_white" numberOfLines={1}>
              {value}
            </Text>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * The bubble's bottom sits at the top edge of the candles, so the parent must leave room above
 * them.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    bottom: '100%',
    width: WIDTH,
    marginBottom: 4,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 6,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
