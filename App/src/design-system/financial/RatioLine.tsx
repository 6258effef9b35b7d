/*
 * Draws a full-width line with a second line on top whose width is the ratio, and a marker at that
 * line's right end. A changed ratio is parsed, limited to 0 to 1 and put into a shared value as a
 * timed animation, from which the animated style derives the width. The movement therefore needs
 * no React render per frame.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { parseAmount } from '@/core/money/parse';
import { own } from '@/core/records';
import { useTheme } from '@/design-system/theme/useTheme';

export interface RatioLineProps {
  /** 0 to 1. */
  pointerValue?: number | string;
  /** Milliseconds. */
  animationDuration?: number;
  /** Styles of the lines. Their `backgroundColor` can also be the name of a card colour. */
  bottomLineProps?: ViewStyle;
  /**
   * The animated width is applied after these styles, so a `width` in here has no effect.
   */
  topLineProps?: ViewStyle;
  verticalLineProps?: ViewStyle;
  containerProps?: ViewStyle;
}

/** A line that is divided into two shares, with a marker where they meet. */
export function RatioLine({ pointerValue = 0, animationDuration = 1000, ...props }: RatioLineProps) {
  const { card } = useTheme();
  // Undefined when the input cannot be read as an amount; the line then stays where it is.
  const ratio = parseAmount(pointerValue);
  // Starts at 0, so the line grows to its first ratio after mounting.
  const share = useSharedValue(0);
  // Limiting comes before animating, so the width stays within the line: 1.4 becomes 1 and ends at
  // 100%, -0.2 becomes 0.
  useEffect(() => {
    if (ratio !== undefined)
      share.set(withTiming(Math.min(1, Math.max(0, ratio)), { duration: animationDuration }));
  }, [ratio, animationDuration, share]);
  const width = useAnimatedStyle(() => ({ width: `${share.get() * 100}%` }));
  // Looks the colour up by name and otherwise uses it as given. With no colour the key is left
  // out, so that the default in `styles` is not overwritten.
  const coloured = ({ backgroundColor, ...style }: ViewStyle = {}) => {
    const colour = own(card, backgroundColor) ?? backgroundColor;
    return colour ? { ...style, backgroundColor: colour } : style;
  };
  return (
    <View style={[{ paddingVertical: 8 }, props.containerProps]}>
      <View style={[styles.line, styles.whole, coloured(props.bottomLineProps)]}>
        <Animated.View style={[styles.line, styles.part, coloured(props.topLineProps), width]}>
          <View style={[styles.marker, props.verticalLineProps]} />
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * The minimum width of 4 equals the marker's, which keeps it within the line at a ratio of 0. The
 * marker is 16 high on a line of 10, so it stands out by 3 above and below, within the container's
 * padding of 8.
 */
const styles = StyleSheet.create({
  line: { height: 10, borderRadius: 5 },
  whole: { backgroundColor: '#54A336' },
  part: { minWidth: 4, backgroundColor: '#EF2047', justifyContent: 'center', alignItems: 'flex-end' },
  marker: { width: 4, height: 16, backgroundColor: '#FFFFFF' },
});
