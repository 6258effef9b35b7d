import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { RangeButtons, type RangeButtonsProps } from './RangeButtons';

/** Scroll position and sizes of the page around a chart. The page keeps them up to date while it scrolls. */
export interface PageScroll {
  /** How far the page is scrolled, in pixels. */
  widgetBottom?: SharedValue<number>;
  /** Height of the visible part of the page, without its header and footer. */
  totalheight?: SharedValue<number>;
}

export interface RangeChartProps extends RangeButtonsProps {
  /** The range whose prices stay visible while those of the selected range load. */
  shown?: number;
  /** The scroll values of the page around the chart. */
  scroll?: PageScroll;
  /** The chart is loading: room for the buttons is kept, even if the ranges are not known yet. */
  isLoading?: boolean;
}

/** Height of the buttons, and the gap between them and the footer, in pixels. */
const BUTTONS = 32;
const ROOM = 8;

/** How far buttons that stand at `top` have to rise so that the footer does not hide them. */
export function liftOf(top: number, seen: number, scrolled: number): number {
  'worklet';
  return Math.min(0, seen - BUTTONS - ROOM - top + scrolled);
}

/** A chart with the buttons for its time range below. On a page that scrolls, the buttons stay above the footer. */
export function RangeChart({
  scroll = {},
  isLoading = false,
  children,
  ...buttons
}: Omit<RangeChartProps, 'shown'> & { children: ReactNode }) {
  const top = useSharedValue(0);
  const { widgetBottom, totalheight } = scroll;
  const lift = useAnimatedStyle(() => {
    const way = widgetBottom && totalheight && liftOf(top.get(), totalheight.get(), widgetBottom.get());
    return { transform: [{ translateY: way ?? 0 }] };
  });
  return (
    <View onLayout={({ nativeEvent: { layout } }) => top.set(layout.y + layout.height - BUTTONS)}>
      {children}
      {(buttons.ranges.length > 0 || buttons.onCandles || isLoading) && (
        <Animated.View style={[styles.buttons, lift]}>
          <RangeButtons {...buttons} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { height: BUTTONS, marginTop: 24, zIndex: 1 } });
