import { useEffect, useEffectEvent, useState } from 'react';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { type Child, childList } from '@/design-system/frame/children';
import { Measured } from '@/design-system/frame/Measured';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { CarouselVariant } from '@/design-system/theme/vocabulary';
import { FullScreenSlides, type FullScreenSlidesProps } from './FullScreenSlides';
import { Pager } from './Pager';
import { ScrollThumb } from './ScrollThumb';
import { SlideRow, type SlideRowProps } from './SlideRow';
import { useTallest } from './useTallest';

interface PagedSlidesProps {
  autoPlay?: boolean;
  /** Milliseconds that each slide stays. */
  autoPlayInterval?: number;
  /** Milliseconds in which the next slide comes. */
  scrollAnimationDuration?: number;
  loop?: boolean;
  showIndicator?: boolean;
  /** A little room between the slides. */
  isHaveSpacing?: boolean;
  /** The least height, which it has from the start. */
  carouselContainerHeight?: number;
}

export interface CarouselProps extends PagedSlidesProps, FullScreenSlidesProps, SlideRowProps {
  variant?: CarouselVariant;
  /** Gets the place of the visible slide, at first and after each change. */
  getCurrentIndex?: (index: number) => unknown;
}

const TRACK = 100;

function PagedSlides(
  props: PagedSlidesProps & { slides: Child[]; isVertical: boolean; onIndex: (i: number) => void },
) {
  const { slides, isVertical } = props;
  const { height, slides: equal, measured } = useTallest(slides, props.carouselContainerHeight);
  const progress = useSharedValue(0);
  // a number of its own, because worklets copy everything they refer to, and elements cannot be copied
  const last = slides.length - 1;
  const place = useDerivedValue(() => progress.get() / last);
  return (
    <>
      <Pager
        isVertical={isVertical}
        isLooped={props.loop}
        interval={props.autoPlay ? (props.autoPlayInterval ?? 3000) : 0}
        duration={props.scrollAnimationDuration}
        progress={progress}
        onIndex={props.onIndex}
        style={isVertical ? { height } : { minHeight: height }}
      >
        {equal.map((slide, i) => (
          <Measured
            key={slide.key}
            onHeight={measured(i)}
            style={{ marginHorizontal: props.isHaveSpacing ? space(0.5) : 0 }}
          >
            {slide}
          </Measured>
        ))}
      </Pager>
      {props.showIndicator && slides.length > 1 && (
        <ScrollThumb width={TRACK} thumb={TRACK / slides.length} place={place} />
      )}
    </>
  );
}

/** Shows its children one at a time, or as a row to scroll. */
export const Carousel = widget<CarouselProps>(
  'Carousel',
  { required: ['children'] },
  ({ children, variant = 'horizontal', getCurrentIndex, ...props }) => {
    const [current, setCurrent] = useState(0);
    const report = useEffectEvent((index: number) => void getCurrentIndex?.(index));
    useEffect(() => void report(current), [current]);
    const slides = childList(children);
    if (variant === 'scroll_view') return <SlideRow {...props} slides={slides} />;
    if (variant === 'fullScreen')
      return <FullScreenSlides {...props} slides={slides} current={current} onIndex={setCurrent} />;
    return (
      <PagedSlides {...props} slides={slides} isVertical={variant === 'vertical'} onIndex={setCurrent} />
    );
  },
);
