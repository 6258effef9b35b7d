import { type ReactNode, useEffect } from 'react';
import { type DimensionValue, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface GrowingBarProps {
  /** The height in pixels; negative for a bar that hangs down. */
  height: number;
  width?: DimensionValue;
  colour: string | undefined;
  /** Radius of the corners at the free end. */
  radius?: number;
  duration?: number;
  style?: ViewStyle;
  /** Moves with the free end of the bar, like a label. */
  children?: ReactNode;
}

/** A bar of a chart. It grows from its foot, whenever it gets another height. */
export function GrowingBar({
  height,
  width = '80%',
  colour,
  radius = 4,
  duration = 500,
  style,
  children,
}: GrowingBarProps) {
  const grown = useSharedValue(0);
  useEffect(() => {
    grown.set(0);
    grown.set(withTiming(Math.abs(height), { duration }));
  }, [height, duration, grown]);
  const growth = useAnimatedStyle(() => ({ height: grown.get() }));
  const isUp = height >= 0;
  const corners = isUp
    ? { borderTopLeftRadius: radius, borderTopRightRadius: radius }
    : { borderBottomLeftRadius: radius, borderBottomRightRadius: radius };
  return (
    <>
      {isUp && children}
      <Animated.View style={[styles.bar, { width, backgroundColor: colour }, corners, style, growth]} />
      {!isUp && children}
    </>
  );
}

const styles = StyleSheet.create({ bar: { alignSelf: 'center' } });
