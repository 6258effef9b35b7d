import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Platform, ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { mouseDrag } from '@/core/platform/mouseDrag';
import { Label } from '@/design-system/basics/Label';
import { adjustable } from './adjustable';

const ROW = 44;
/** Rows above and below the one in the middle. */
const SIDE = 2;
/** Milliseconds without a movement after which a wheel stands still. */
const STILL = 120;

export interface WheelLook {
  color: string;
  /** Of the texts. */
  size: number;
}

interface WheelProps extends WheelLook {
  label: string;
  texts: readonly string[];
  index: number;
  /**
   * Gets the entry in the middle, on the way as well: who confirms while the wheel turns gets what they see.
   * `isOnWay` says that it has already reported others since it stood still.
   */
  onIndex: (index: number, isOnWay: boolean) => void;
  /** Entries that it turns back from are pale. */
  isOffered?: (index: number) => boolean;
  /** Colour of a band behind the entry in the middle. */
  band?: string;
  style?: StyleProp<ViewStyle>;
}

/** Texts below one another, of which one stands in the middle. A finger, a mouse and the arrow keys turn them. */
export function Wheel({ label, texts, index, onIndex, isOffered, band, style, ...look }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const place = useSharedValue(index);
  /** The entry in the middle; none before the first drawing. */
  const middle = useRef(-1);
  const isTurning = useRef(false);
  /** Where the wheel goes by itself: what it passes on that way was not chosen. */
  const aim = useRef<number>(undefined);
  const still = useRef<ReturnType<typeof setTimeout>>(undefined);

  const go = (next: number) => {
    const isFirst = middle.current < 0;
    if (isFirst) middle.current = next;
    else aim.current = next;
    scroller.current?.scrollTo({ y: next * ROW, animated: !isFirst });
  };
  const lead = useEffectEvent(() => {
    if (!isTurning.current && middle.current !== index) go(index);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new entry moves it
  useLayoutEffect(() => void lead(), [index]);

  const choose = (next: number) => {
    onIndex(next, isTurning.current);
    isTurning.current = true;
  };
  const rest = useEffectEvent(() => {
    const wasLed = aim.current !== undefined;
    aim.current = undefined;
    isTurning.current = false;
    if (middle.current === index) return;
    // its owner wants another entry
    if (!wasLed) return go(index);
    // a finger has stopped it on its own way
    onIndex(middle.current, false);
    still.current = setTimeout(() => rest(), STILL);
  });
  const follow = (offset: number) => {
    place.set(offset / ROW);
    clearTimeout(still.current);
    still.current = setTimeout(() => rest(), STILL);
    const now = clamp(Math.round(offset / ROW), 0, texts.length - 1);
    if (now === middle.current) return;
    middle.current = now;
    if (aim.current === undefined) choose(now);
    else if (aim.current === now) aim.current = undefined;
  };
  useEffect(() => () => clearTimeout(still.current), []);

  const [start] = useState({ x: 0, y: index * ROW });
  const press = Gesture.Tap()
    .maxDistance(10)
    .runOnJS(true)
    .onEnd(({ y }) => {
      const pressed = index + Math.floor(y / ROW) - SIDE;
      if (pressed !== index && texts[pressed] !== undefined) onIndex(pressed, false);
    });
  return (
    <GestureDetector gesture={press} touchAction="pan-y">
      <View
        {...adjustable({
          label,
          min: 0,
          max: texts.length - 1,
          now: index,
          text: texts[index],
          step: 1,
          next: 'ArrowDown',
          onValue: (next) => onIndex(next, false),
        })}
        style={[{ height: ROW * (2 * SIDE + 1), overflow: 'hidden' }, style]}
      >
        {band && <View style={[middleRow, { backgroundColor: band }]} />}
        <ScrollView
          ref={scroller}
          tabIndex={-1}
          contentOffset={start}
          showsVerticalScrollIndicator={false}
          snapToInterval={ROW}
          decelerationRate="fast"
          scrollEventThrottle={1}
          nestedScrollEnabled
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
          {...mouseDrag}
          style={isWeb && snapping}
          contentContainerStyle={{ paddingVertical: SIDE * ROW }}
        >
          {texts.map((text, i) => (
            <Entry key={text} text={text} i={i} place={place} isPale={isOffered?.(i) === false} {...look} />
          ))}
        </ScrollView>
      </View>
    </GestureDetector>
  );
}

interface EntryProps extends WheelLook {
  text: string;
  i: number;
  place: SharedValue<number>;
  isPale: boolean;
}

function Entry({ text, i, place, isPale, color, size }: EntryProps) {
  const turn = useAnimatedStyle(() => {
    const away = i - place.get();
    return {
      opacity: interpolate(Math.abs(away), [0, 1, SIDE], [1, 0.5, 0.25], Extrapolation.CLAMP),
      transform: [
        { perspective: 400 },
        { rotateX: `${interpolate(away, [-SIDE, SIDE], [40, -40], Extrapolation.CLAMP)}deg` },
      ],
    };
  });
  const font: TextStyle = { fontSize: size, lineHeight: size * 1.3 };
  return (
    <Animated.View style={[{ height: ROW, justifyContent: 'center' }, isWeb && stop, turn]}>
      <Label
        size={font}
        weight={700}
        color={color}
        style={{ textAlign: 'center', opacity: isPale ? 0.4 : 1 }}
      >
        {text}
      </Label>
    </Animated.View>
  );
}

/** A browser knows no `snapToInterval`. */
const isWeb = Platform.OS === 'web';
const snapping = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle;
const stop = { scrollSnapAlign: 'center' } as ViewStyle;
const middleRow: ViewStyle = {
  position: 'absolute',
  top: ROW * SIDE,
  left: 0,
  right: 0,
  height: ROW,
  borderRadius: 8,
};
