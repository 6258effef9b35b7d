import { Children, isValidElement, type Ref, useImperativeHandle, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated, { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useScreenReader } from '@/core/platform/screenReader';
import { useFocused, useForeground } from '@/core/react/focus';
import { Gradient } from '@/design-system/basics/Gradient';
import { Icon } from '@/design-system/basics/Icon';
import { widget } from '@/design-system/frame/widget';
import { StoryLine } from './StoryLine';

export interface StoryHandle {
  pause: () => void;
  resume: () => void;
}

export interface StoryCarouselProps {
  ref?: Ref<StoryHandle>;
  /** Milliseconds that each page is shown. */
  duration?: number;
  /** Milliseconds after which a press no longer turns the page but holds it. */
  delayLongPress?: number;
  /** A close icon beside the lines. */
  headerShown?: boolean;
  onHeaderIconClick?: () => unknown;
  onStoryEnd?: () => unknown;
  onStoryChange?: (index: number, direction: 'left' | 'right') => unknown;
  paused?: boolean;
  /** `paused` as an animated value. */
  pausedValue?: SharedValue<boolean>;
}

/** Whether the user has come to this element by keyboard: a press gives the focus, too. */
const isByKeyboard = (target: unknown) =>
  Platform.OS === 'web' && (target as HTMLElement).matches(':focus-visible');

/** Pages that follow each other by themselves. A tap at the left or the right turns them, a long press holds them. */
export const StoryCarousel = widget<StoryCarouselProps>(
  'StoryCarousel',
  { required: ['children'], kinds: { delayLongPress: 'number' } },
  ({ children, duration = 5000, delayLongPress = 300, paused = false, pausedValue, ref, ...props }) => {
    const pages = Children.toArray(children).filter(isValidElement);
    const last = pages.length - 1;
    const { width } = useWindowDimensions();
    /** The visible page. At the end of the story it is one past the last page, which then stays visible. */
    const [index, setIndex] = useState(0);
    const [isHeld, setHeld] = useState(false);
    const [isStopped, setStopped] = useState(false);
    // the keyboard may have opened the stories, while the focus is not inside yet
    const [isInside, setInside] = useState(() => isByKeyboard(globalThis.document?.activeElement));
    const isRead = useScreenReader() || isInside;
    const isFocused = useFocused();
    const isInFront = useForeground();
    useImperativeHandle(ref, () => ({ pause: () => setStopped(true), resume: () => setStopped(false) }));
    useAnimatedReaction(
      () => pausedValue?.get() ?? false,
      (now, before) => {
        if (now !== (before ?? false)) scheduleOnRN(setStopped, now);
      },
    );

    const turn = (next: number) => {
      if (next < 0) return;
      setIndex(next);
      if (next > last) props.onStoryEnd?.();
      else props.onStoryChange?.(next, next < index ? 'left' : 'right');
    };
    const tap = ({ nativeEvent }: GestureResponderEvent) => {
      if (nativeEvent.pageX < width / 2) turn(index - 1);
      else if (index < last || (index === last && props.onStoryEnd)) turn(index + 1);
    };
    return (
      <View
        // a user of the keyboard turns the pages themselves
        onFocus={({ target }: { target: unknown }) => setInside(isByKeyboard(target))}
        onBlur={() => setInside(false)}
        style={styles.frame}
      >
        <Pressable
          accessible={false}
          role="group"
          accessibilityLabel="Story. Press Enter to go on"
          delayLongPress={delayLongPress}
          onPress={tap}
          onLongPress={() => setHeld(true)}
          onPressOut={() => setHeld(false)}
          style={StyleSheet.absoluteFill}
        >
          {pages.map((page, i) => {
            const isShown = i === Math.min(index, last);
            return (
              <View
                key={page.key}
                aria-hidden={!isShown}
                // the other pages load invisibly behind this one, or they would show through until its picture has
                // loaded
                style={[StyleSheet.absoluteFill, !isShown && { opacity: 0, zIndex: -1 }]}
              >
                {page}
              </View>
            );
          })}
        </Pressable>
        <Animated.View style={[styles.header, { opacity: isHeld ? 0 : 1 }]}>
          <Gradient colours={['#000000d0', '#00000089', '#00000000']} />
          <View testID={props.testId} style={styles.lines}>
            {pages.map((page, i) => (
              <StoryLine
                key={page.key}
                state={i < index ? 'seen' : i > index ? 'coming' : 'shown'}
                duration={duration}
                isPaused={isRead || paused || isStopped || isHeld || !isFocused || !isInFront}
                onEnd={() => turn(index + 1)}
              />
            ))}
          </View>
          {props.headerShown && (
            <Icon
              name="circled_close_white"
              size="xs"
              sameForLight
              isPadding
              accessibilityLabel="Close"
              onClick={props.onHeaderIconClick}
            />
          )}
        </Animated.View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  frame: { width: '100%', flex: 1, overflow: 'hidden' },
  lines: { flex: 1, flexDirection: 'row', gap: 4 },
  header: {
    position: 'absolute',
    pointerEvents: 'box-none',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 8,
    paddingTop: 8,
    paddingBottom: 24,
    transitionProperty: 'opacity',
    transitionDuration: 300,
  } as object,
});
