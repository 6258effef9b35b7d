/*
 * Shows its children one at a time in a card and goes on by itself. `Pager` does the moving and
 * reports in two ways: the index it gives sets the marks below, while its scroll events pass
 * through `useMoving` and become the calls for begin, rest and end. The current index is held here
 * only for the marks and is not handed back to the pager.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useWidth } from '@/core/react/useWidth';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { Pager } from './Pager';
import { SlideMark } from './SlideMark';
import { useMoving } from './useMoving';

export interface VerticalCarouselProps {
  width?: number;
  /** Height of one slide. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** False makes the slides move sideways. */
  vertical?: boolean;
  loop?: boolean;
  /** Milliseconds that each slide stays. */
  autoPlayInterval?: number;
  /** A dot for each slide. */
  showIndicator?: boolean;
  /** The dots fill as time passes. The slides go on by themselves in any case. */
  autoPlay?: boolean;
  /**
   * Spread after the card's own settings, so it can override them.
   */
  cardContainerProps?: CardProps;
  onIndexChanged?: (index: number) => unknown;
  /** Gets the slide that has come to rest. */
  onSnapToItem?: (index: number) => unknown;
  onScrollBegin?: () => unknown;
  onScrollEnd?: () => unknown;
}

/** A strip that shows its children one after another. */
export const VerticalCarousel = widget<VerticalCarouselProps>(
  'VerticalCarousel',
  {},
  ({ children, vertical = true, loop = true, accessibilityLabel = 'VerticalCarousel', ...props }) => {
    const { card } = useTheme();
    // Basis of the default size: at a width of 390 a slide is about 389.6 wide and 55.7 high.
    const room = useWidth();
    // Zero, too, falls back to 1500, so it cannot be used to stop the slides.
    const interval = props.autoPlayInterval || 1500;
    const slides = childList(children);
    const [current, setCurrent] = useState(0);
    // At rest, `onSnapToItem` is called before `onScrollEnd`. The remainder turns a page number
    // that has run past the end into the place of a slide: with three slides, page 4 is slide 1.
    const follow = useMoving((isMoving, page) => {
      if (isMoving) return props.onScrollBegin?.();
      props.onSnapToItem?.(page % slides.length);
      return props.onScrollEnd?.();
    });
    return (
      <View>
        <Card radius="xxs" color="black02" isOverflowHidden {...props.cardContainerProps}>
          <View testID={accessibilityLabel} style={[{ width: '100%' }, props.style]}>
            <Pager
              isVertical={vertical}
              isLooped={loop}
              interval={interval}
              onIndex={(index) => {
                // Fills the marks up to this slide if `autoPlay` is set, because they then get the
                // interval. Otherwise only the mark of this slide is coloured. Back at index 0,
                // the later marks are empty again.
                setCurrent(index);
                props.onIndexChanged?.(index);
              }}
              onScroll={follow}
              style={{
                width: props.width ?? room * 0.999,
                maxWidth: '100%',
                height: props.height ?? room / 7,
              }}
            >
              {slides}
            </Pager>
          </View>
        </Card>
        {props.showIndicator && (
          <View
            style={{ flexDirection: 'row', justifyContent: 'center', gap: space(2), marginTop: space(2) }}
          >
            {slides.map(({ key }, i) => (
              <SlideMark
                key={key}
                index={i}
                current={current}
                interval={props.autoPlay ? interval : undefined}
                colour={props.autoPlay ? card.white : card.blue01}
                style={{ width: space(2), height: space(2), borderRadius: space(1) }}
              />
            ))}
          </View>
        )}
      </View>
    );
  },
);
