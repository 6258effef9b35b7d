/*
 * Draws a page with a fixed header, an upper part and a sheet that can be dragged over it.
 * `Moving` reports the measured heights to `useHomeSheet`, which gives back the positions and the
 * gestures; animated styles turn the positions into shifts. With a screen reader on, `Still` draws
 * the same content as an ordinary scrolling page. The two are different components, so switching
 * between them mounts the children anew and their state is lost.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { useScreenReader } from '@/core/platform/screenReader';
import { widget } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { PullBadge } from './PullBadge';
import { GRIP, type HomeSheetMotion, useHomeSheet } from './useHomeSheet';

export interface HomeBottomSheetProps extends HomeSheetMotion {
  /** The header, which stays at the top. */
  header: ReactNode;
  /** Below the header. The sheet can be dragged over it. */
  headerComp: ReactNode;
  children?: ReactNode;
}

/**
 * Makes a layout handler for one shared value. Writing to a shared value does not render the
 * component again, so measuring costs no extra render.
 */
const measured =
  (height: SharedValue<number>) =>
  ({ nativeEvent }: LayoutChangeEvent) =>
    height.set(nativeEvent.layout.height);

/** For users of a screen reader, who cannot drag the sheet: the whole page scrolls. */
function Still({ header, headerComp, children, refreshing = false, onRefresh }: HomeBottomSheetProps) {
  const { text } = useTheme();
  // Without `onRefresh` there is no control, and the page cannot be pulled.
  const refreshControl = onRefresh && (
    <PullToRefresh isRefreshing={refreshing} onRefresh={onRefresh} colour={text.white} />
  );
  // The header has to stay the first child, since the sticky index refers to it.
  return (
    <ScreenBody stickyHeaderIndex={1} refreshControl={refreshControl}>
      {header}
      {headerComp}
      <View style={{ paddingHorizontal: space(4) }}>{children}</View>
    </ScreenBody>
  );
}

/**
 * All props but the three pieces of content go to `useHomeSheet`. The order of the children
 * matters: the sheet comes after the upper part and is therefore drawn over it, and the badge
 * comes after both.
 */
function Moving({ header, headerComp, children, ...motion }: HomeBottomSheetProps) {
  const { card, theme } = useTheme();
  // `heights` is filled by the `onLayout` handlers below, so the real sizes are known only after
  // the first layout. `browser` holds props for the outermost view.
  const { heights, places, pans, browser } = useHomeSheet(motion);
  const { sheet, scrolled } = places;
  // Zero is the sheet's natural place below the upper part, and a negative value moves it up. A
  // transform leaves the layout alone, so dragging does not change the measured heights.
  const sheetStyle = useAnimatedStyle(() => ({ transform: [{ translateY: sheet.get() }] }));
  // The content scrolls by being shifted inside the sheet, not by a scroll view. That is why the
  // children get `ScrolledContext`: they take their full height, which is then measured, and do
  // not scroll by themselves. On the web, `touchAction` of `pan-x` leaves vertical moves to the
  // gesture instead of the browser.
  const contentStyle = useAnimatedStyle(() => ({ transform: [{ translateY: scrolled.get() }] }));
  return (
    <View
      {...browser}
      onLayout={measured(heights.room)}
      style={[styles.page, { backgroundColor: theme === 'dark' ? card.black : card.blue09 }]}
    >
      <View onLayout={measured(heights.header)}>{header}</View>
      <GestureDetector
        gesture={pans.upper}
        touchAction={motion.onRefresh ? 'pan-x' : 'auto'}
        userSelect="auto"
      >
        <Animated.View onLayout={measured(heights.upper)}>{headerComp}</Animated.View>
      </GestureDetector>
      <Animated.View style={[styles.sheet, { backgroundColor: card.black1 }, sheetStyle]}>
        <GestureDetector gesture={pans.grip} touchAction="none">
          <View style={[styles.grip, { backgroundColor: card.black1 }]}>
            <View style={[styles.bar, { backgroundColor: card.black02 }]} />
          </View>
        </GestureDetector>
        <GestureDetector gesture={pans.content} touchAction="pan-x" userSelect="auto">
          <View style={styles.body}>
            <Animated.View onLayout={measured(heights.content)} style={contentStyle}>
              <ScrolledContext value>{children}</ScrolledContext>
            </Animated.View>
          </View>
        </GestureDetector>
      </Animated.View>
      <PullBadge pull={places.pull} isRefreshing={places.isRefreshing} />
    </View>
  );
}

/** A page whose lower part is a sheet: it can be dragged over the upper part, and then scrolls. */
export const HomeBottomSheet = widget<HomeBottomSheetProps>(
  'HomeBottomSheet',
  {
    required: ['header', 'headerComp', 'children'],
    // Drawn by `ScreenBody`, so the outline does not depend on any measured height.
    skeleton: () => <ScreenBody isLoading shimmerType="home" />,
  },
  (props) => (useScreenReader() ? <Still {...props} /> : <Moving {...props} />),
);

/**
 * The sheet is as high as the whole page, so that it still reaches the bottom when dragged up; the
 * page cuts off what hangs below. The grip needs its `zIndex` and its background because scrolled
 * content moves up beneath it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  sheet: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
  },
  grip: { height: GRIP, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 46, height: 4, borderRadius: 6 },
  body: { flex: 1, paddingHorizontal: space(4) },
});
