/*
 * Fills the height of the window with a pager and lays the title and the marks over it. A page
 * change goes from the pager to the parent through `onIndex` and comes back as `current`, which
 * the marks and the spoken label read. The slides report their heights, and the greatest one
 * decides whether the marks appear at all.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import type { Child } from '@/design-system/frame/children';
import { Measured } from '@/design-system/frame/Measured';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, TextColour } from '@/design-system/theme/vocabulary';
import { Pager } from './Pager';
import { SlideMark } from './SlideMark';

export interface FullScreenSlidesProps {
  autoPlay?: boolean;
  /**
   * Milliseconds, 5000 if left out. It counts only with `autoPlay`: otherwise the pager gets 0,
   * which keeps its timer from starting.
   */
  autoPlayInterval?: number;
  scrollAnimationDuration?: number;
  loop?: boolean;
  title?: string;
  titleColor?: TextColour;
  fullScreenColor?: CardColour;
  /** Pixels between the dots and the lower edge. */
  carouselDotBottom?: number;
  /**
   * Called after `onIndex` when another page fills more than half of the view, which can be before
   * the movement ends. A swipe that falls back earlier does not call it.
   */
  onScrollEnd?: () => unknown;
}

interface Slides extends FullScreenSlidesProps {
  slides: Child[];
  /**
   * Counts from 0 and is kept by the parent. The spoken label adds one, so 0 with three slides
   * reads "1 of 3".
   */
  current: number;
  onIndex: (index: number) => void;
}

/**
 * Slides that fill the screen, with a line for each. If the slides change by themselves, the line fills as time passes.
 */
export function FullScreenSlides({ slides, current, onIndex, autoPlay = false, ...props }: Slides) {
  const { autoPlayInterval = 5000, title } = props;
  const screen = useWindowDimensions();
  const { card } = useTheme();
  // Pages and title bar share this colour, so the bar blends in while the slides move behind it.
  const backgroundColor = card[props.fullScreenColor ?? 'black01'];
  // The greatest height that a slide has reported; it never shrinks while this is mounted. In a
  // window 800 high, the marks need a slide higher than 400.
  const [height, setHeight] = useState(0);
  return (
    <View style={{ width: '100%', height: screen.height }}>
      <Pager
        isLooped={props.loop}
        interval={autoPlay ? autoPlayInterval : 0}
        duration={props.scrollAnimationDuration}
        onIndex={(index) => {
          onIndex(index);
          props.onScrollEnd?.();
        }}
        style={styles.fill}
      >
        {slides.map((slide) => (
          <View key={slide.key} style={[styles.fill, { backgroundColor, paddingTop: title ? space(4) : 0 }]}>
            <Measured onHeight={(next) => setHeight((known) => Math.max(known, next))}>{slide}</Measured>
          </View>
        ))}
      </Pager>
      {!!title && (
        <View style={[styles.title, { backgroundColor }]}>
          <Text variant="header2" weight={800} textAlign="center" color={props.titleColor}>
            {title}
          </Text>
        </View>
      )}
      {/* short slides have no lines */}
      {height > screen.height / 2 && (
        <View
          accessible
          role="img"
          accessibilityLabel={`${current + 1} of ${slides.length}`}
          style={[styles.lines, { bottom: props.carouselDotBottom ?? 230 }]}
        >
          {slides.map(({ key }, i) => (
            <SlideMark
              key={key}
              index={i}
              current={current}
              interval={autoPlay ? autoPlayInterval : undefined}
              colour={card.white}
              style={styles.line}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: { position: 'absolute', top: 60, left: 0, right: 0 },
  lines: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: space(1),
  },
  line: { width: space(8), height: space(1), borderRadius: space(1) },
});
