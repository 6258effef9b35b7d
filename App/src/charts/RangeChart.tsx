import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { RangeButtons, type RangeButtonsProps } from './RangeButtons';

/** How the page around a chart stands. It keeps these values up to date while it scrolls. */
export interface PageScroll {
  /** How far it is scrolled. */
  widgetBottom?: SharedValue<number>;
  footerheight?: SharedValue<number>;
  /** Of what is seen of it, with header and footer. */
  totalheight?: SharedValue<number>;
}

export interface RangeChartProps extends RangeButtonsProps {
  /** The range of the prices on show, while those of the selected one are on their way. */
  shown?: number;
  /** As the page around it hands them over. */
  scroll?: PageScroll;
  /** The ranges may still be on their way, and find their room. */
  isLoading?: boolean;
}

/** Of the buttons, and some room to the footer. */
const BUTTONS = 32;
const ROOM = 8;

/** How far buttons that stand at `top` have to rise so that the footer does not hide them. */
export function liftOf(top: number, seen: number, footer: number, scrolled: number): number {
  'worklet';
  return Math.min(0, seen - footer - BUTTONS - ROOM - top + scrolled);
}

/** A chart, and below it the buttons for its time. On a page that scrolls they stay above the footer. */
export function RangeChart({
  scroll = {},
  isLoading = false,
  children,
  ...buttons
}: Omit<RangeChartProps, 'shown'> & { children: ReactNode }) {
  const top = useSharedValue(0);
  const { widgetBottom, footerheight, totalheight } = scroll;
  const lift = useAnimatedStyle(() => {
    const isKnown = widgetBottom && footerheight && totalheight;
    const way = isKnown && liftOf(top.get(), totalheight.get(), footerheight.get(), widgetBottom.get());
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
