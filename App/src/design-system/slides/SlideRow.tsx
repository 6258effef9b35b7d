/*
 * Lays slides side by side in a horizontal scroller and shows the scroll position below them. Each
 * slide reports its height through `useTallest`, which hands back the slides to draw and the
 * height that goes on to `getMaxHeight`. Scrolling writes a fraction into a shared value, which
 * moves the thumb without a new render of the row.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { mouseDrag } from '@/core/platform/mouseDrag';
import { useWidth } from '@/core/react/useWidth';
import type { Child } from '@/design-system/frame/children';
import { Measured } from '@/design-system/frame/Measured';
import { space } from '@/design-system/theme/spacing';
import { ScrollThumb } from './ScrollThumb';
import { useTallest } from './useTallest';

export interface SlideRowProps {
  showIndicator?: boolean;
  pagingEnabled?: boolean;
  getMaxHeight?: (height: number) => unknown;
}

/** Slides of any width, in a row that extends over the side paddings of the page. */
export function SlideRow({
  slides,
  showIndicator = true,
  getMaxHeight,
  ...props
}: SlideRowProps & { slides: Child[] }) {
  const width = useWidth();
  const { height, slides: equal, measured } = useTallest(slides);
  // Reads the newest `getMaxHeight`, so a new callback alone does not cause another report.
  const report = useEffectEvent(() => void getMaxHeight?.(height));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each changed height is reported
  useEffect(() => void report(), [height]);
  // Offset divided by the hidden width: 300 in a content of 1000 with 400 visible gives 0.5, which
  // moves the thumb by 0.5 × (80 − 16) = 32. The divisor is at least 1, so slides that all fit
  // cause no division by zero.
  const place = useSharedValue(0);
  // Taken off the row at both sides and given back as padding, so that the first slide lines up
  // with the page.
  const margin = space(4);
  return (
    <View style={{ marginHorizontal: -margin, paddingBottom: margin }}>
      <ScrollView
        horizontal
        pagingEnabled={props.pagingEnabled}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) =>
          place.set(contentOffset.x / Math.max(1, contentSize.width - layoutMeasurement.width))
        }
        {...mouseDrag}
        // not stretched, so that the own height of each slide can be measured
        contentContainerStyle={{ alignItems: 'flex-start' }}
      >
        {equal.map((slide, i) => (
          <Measured
            key={slide.key}
            onHeight={measured(i)}
            style={{
              maxWidth: width,
              paddingRight: margin,
              paddingLeft: i === 0 || props.pagingEnabled ? margin : 0,
            }}
          >
            {slide}
          </Measured>
        ))}
      </ScrollView>
      {showIndicator && slides.length > 1 && <ScrollThumb width={80} thumb={16} place={place} />}
    </View>
  );
}
