import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { clamp, type SharedValue } from 'react-native-reanimated';
import { mouseDrag } from '@/core/platform/mouseDrag';
import { useFocused, useForeground } from '@/core/react/focus';
import { useGlide } from './useGlide';
import { useRest } from './useRest';
import { useWheel } from './useWheel';

export interface PagerProps {
  children: readonly ReactElement[];
  /** The page to show. When it changes, the pager goes there. */
  index?: number;
  /** Gets the visible page each time it changes. */
  onIndex?: (index: number) => void;
  /** Pages lie below each other. The pager then needs a height. */
  isVertical?: boolean;
  /** Continues with the first page after the last one. */
  isLooped?: boolean;
  /** Milliseconds after which the next page comes by itself. */
  interval?: number;
  /** Milliseconds that an automatic page change takes. Without it, the platform decides. */
  duration?: number;
  /** Follows every movement: 1.5 is half way between the second page and the third. */
  progress?: SharedValue<number>;
  onScroll?: (place: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PagerHandle>;
}

export interface PagerHandle {
  show: (page: number) => void;
}

/** The page that fills more than half of the view. Phones let the user pull a little beyond the ends. */
export const pageAt = (place: number, count: number, isLooped: boolean) =>
  isLooped ? Math.round(place) % count : clamp(Math.round(place), 0, count - 1);

/** Every page is as large as the pager: one swipe, one page. */
export function Pager({
  children: pages,
  index = 0,
  isVertical = false,
  interval = 0,
  ...props
}: PagerProps) {
  const count = pages.length;
  const isLooped = props.isLooped === true && count > 1;
  const frame = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(index);
  const shown = useRef(index);
  /** The page that the pager is moving to. Until half of the way is done, another one counts as shown. */
  const aim = useRef(index);
  const length = useRef(0);
  /** In a loop a copy of the last page stands before the first one. */
  const before = isLooped ? 1 : 0;

  const offset = useRef(0);
  const scrollTo = (to: number, animated = false) =>
    scroller.current?.scrollTo(isVertical ? { y: to, animated } : { x: to, animated });
  const { isGliding, glide, halt } = useGlide(scrollTo, props.duration);
  const go = (page: number, animated: boolean) => {
    aim.current = page;
    const to = (page + before) * length.current;
    if (animated && props.duration) glide(offset.current, to);
    else scrollTo(to, animated);
  };
  const { wheel, moved } = useWheel((way) => {
    const page = shown.current + way;
    if (isVertical && (isLooped || (page >= 0 && page < count))) go(page, true);
  });
  const rest = useRest(() => {
    const passed = offset.current / length.current;
    const way = passed - before - aim.current;
    // in a loop, the copy of the page may be closer
    const further = isLooped ? count * Math.round(way / count) : 0;
    if (Math.abs(way - further) * length.current > 1) go(aim.current + further, true);
  });
  const measure = () => {
    // `offsetWidth` would be rounded, and the gaps add up from page to page
    const { width = 0, height = 0 } = frame.current?.getBoundingClientRect() ?? {};
    const measured = isVertical ? height : width;
    if (measured === length.current) return;
    length.current = measured;
    go(aim.current, false);
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // what the event tells may be rounded
    const size = length.current || (isVertical ? layoutMeasurement.height : layoutMeasurement.width);
    const passed = (isVertical ? contentOffset.y : contentOffset.x) / size;
    if (!Number.isFinite(passed)) return;
    moved();
    rest.moved();
    offset.current = isVertical ? contentOffset.y : contentOffset.x;
    // at a copy, the pager jumps to the page itself; the user does not notice, because both look the same. Sizes are
    // rounded, so that the end may seem to lie a little further.
    if (isLooped && passed <= 0) go(count - 1, false);
    if (isLooped && passed >= count + 1 - 1 / size) go(0, false);
    const place = isLooped ? (passed - 1 + count) % count : passed;
    props.progress?.set(place);
    props.onScroll?.(place);
    const next = pageAt(place, count, isLooped);
    if (next === shown.current) return;
    shown.current = next;
    aim.current = next;
    setCurrent(next);
    props.onIndex?.(next);
  };

  const first = useEffectEvent(measure);
  useLayoutEffect(() => void first(), []);
  const show = (page: number) => {
    // jumps to a page far away, because it would report all pages on the way
    if (page !== shown.current || page !== aim.current) go(page, Math.abs(page - shown.current) < 2);
  };
  useImperativeHandle(props.ref, () => ({ show }));
  const lead = useEffectEvent(() => show(index));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a changed index moves it
  useEffect(() => void lead(), [index]);

  const [isHeld, setHeld] = useState(false);
  const isFocused = useFocused();
  const isForeground = useForeground();
  const isLast = !isLooped && current === count - 1;
  const isRunning = interval > 0 && isFocused && isForeground && !isHeld && !isLast;
  const advance = useEffectEvent(() => go(current + 1, true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page gets its own time
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => advance(), interval);
    return () => clearTimeout(timer);
  }, [isRunning, interval, current]);

  const shownPages: ReactNode[] = isLooped ? [pages.at(-1), ...pages, pages[0]] : [...pages];
  const share = `${100 * shownPages.length}%` as const;
  return (
    <View
      ref={frame}
      onLayout={measure}
      onTouchStart={() => {
        setHeld(true);
        if (isGliding) halt();
      }}
      onTouchEnd={() => setHeld(false)}
      onTouchCancel={() => setHeld(false)}
      style={[{ overflow: 'hidden' }, props.style]}
    >
      <ScrollView
        ref={scroller}
        horizontal={!isVertical}
        pagingEnabled={!isWeb}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={follow}
        {...rest.hand}
        {...mouseDrag}
        {...wheel}
        style={isWeb && !isGliding && snapping(isVertical)}
        contentContainerStyle={isVertical ? { height: share } : { width: share }}
      >
        {shownPages.map((page, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a loop has some of them twice
          <View key={i} style={[{ flex: 1 }, isWeb && stop]}>
            {page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * In a browser, `pagingEnabled` would let a fast swipe run past pages, so these styles replace it. They also turn off
 * scroll anchoring, which would be one page off when a screen is shown again.
 */
const isWeb = Platform.OS === 'web';
const snapping = (isVertical: boolean) =>
  ({ scrollSnapType: `${isVertical ? 'y' : 'x'} mandatory`, overflowAnchor: 'none' }) as ViewStyle;
const stop = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
