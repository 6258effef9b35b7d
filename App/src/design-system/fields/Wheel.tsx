import { memo, useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import {
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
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
/** Rows that are drawn above and below the middle one. These are enough even for the fastest turn. */
const NEAR = 8;
/** After this many milliseconds without movement, a wheel counts as still. */
const STILL = 120;

export interface WheelLook {
  color: string;
  /** Font size of the texts. */
  size: number;
}

interface WheelProps extends WheelLook {
  label: string;
  texts: readonly string[];
  index: number;
  /**
   * Gets the entry in the middle, also while the wheel turns, so that users who confirm early get what they see.
   * `isOnWay` is true if the wheel has already reported other entries during the same turn.
   */
  onIndex: (index: number, isOnWay: boolean) => void;
  /** Whether an entry can be chosen. The others are pale, and the wheel turns back from them. */
  isOffered?: (index: number) => boolean;
  /** Colour of a band behind the entry in the middle. */
  band?: string;
  style?: StyleProp<ViewStyle>;
}

/** A wheel of texts, of which the middle one is chosen. It can be turned by finger, mouse and arrow keys. */
export function Wheel({ label, texts, index, onIndex, isOffered, band, style, ...look }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const place = useSharedValue(index);
  const [shown, show] = useState(index);
  /** The entry in the middle; none before the first drawing. */
  const middle = useRef(-1);
  const isTurning = useRef(false);
  /** The entry that the wheel is turning to by itself. The entries that it passes are not reported. */
  const aim = useRef<number>(undefined);
  const still = useRef<ReturnType<typeof setTimeout>>(undefined);

  const go = (next: number) => {
    const isFirst = middle.current < 0;
    if (isFirst) middle.current = next;
    else aim.current = next;
    const isNear = Math.abs(next - middle.current) <= NEAR;
    scroller.current?.scrollTo({ y: next * ROW, animated: !isFirst && isNear });
  };
  const lead = useEffectEvent(() => {
    if (!isTurning.current && middle.current !== index) go(index);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new index moves the wheel
  useLayoutEffect(() => void lead(), [index]);

  const choose = (next: number) => {
    onIndex(next, isTurning.current);
    isTurning.current = true;
  };
  const rest = useEffectEvent(() => {
    // the user may have stopped the wheel while it was turning by itself
    const isStopped = aim.current !== undefined && isOffered?.(middle.current) !== false;
    aim.current = undefined;
    isTurning.current = false;
    if (middle.current === index) return;
    if (isStopped) onIndex(middle.current, false);
    else go(index);
  });
  const follow = (offset: number) => {
    place.set(offset / ROW);
    clearTimeout(still.current);
    still.current = setTimeout(() => rest(), STILL);
    const now = clamp(Math.round(offset / ROW), 0, texts.length - 1);
    if (now === middle.current) return;
    middle.current = now;
    show(now);
    if (aim.current === undefined) choose(now);
    else if (aim.current === now) aim.current = undefined;
  };
  useEffect(() => () => clearTimeout(still.current), []);

  // not `snapToInterval`: Android cuts that to whole pixels, and the gaps add up from row to row
  const offsets = useMemo(() => Array.from(texts, (_, i) => i * ROW), [texts]);

  const first = Math.max(0, shown - NEAR);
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
        style={[styles.wheel, style]}
      >
        {band && <View style={[styles.band, { backgroundColor: band }]} />}
        <ScrollView
          nestedScrollEnabled
          ref={scroller}
          tabIndex={-1}
          contentOffset={start}
          showsVerticalScrollIndicator={false}
          snapToOffsets={offsets}
          decelerationRate="fast"
          scrollEventThrottle={1}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
          {...mouseDrag}
          style={isWeb && snapping}
          contentContainerStyle={{ height: (texts.length + 2 * SIDE) * ROW }}
        >
          {isWeb && <Stops count={texts.length} />}
          {texts.slice(first, shown + NEAR + 1).map((text, near) => {
            const i = first + near;
            const isPale = isOffered?.(i) === false;
            return <Entry key={text} text={text} i={i} place={place} isPale={isPale} {...look} />;
          })}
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

const Entry = memo(({ text, i, place, isPale, color, size }: EntryProps) => {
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
    <Animated.View style={[styles.entry, { top: (SIDE + i) * ROW }, turn]}>
      <Label size={font} weight={700} color={color} style={[styles.text, isPale && styles.pale]}>
        {text}
      </Label>
    </Animated.View>
  );
});

/** The points at which the wheel can stop in a browser, where `snapToOffsets` has no effect. */
const Stops = memo(({ count }: { count: number }) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
  Array.from({ length: count }, (_, i) => <View key={i} style={[styles.stop, stop]} />),
);

const isWeb = Platform.OS === 'web';
const snapping = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle;
const stop = { scrollSnapAlign: 'center' } as ViewStyle;

const styles = StyleSheet.create({
  wheel: { height: ROW * (2 * SIDE + 1), overflow: 'hidden' },
  stop: { height: ROW, top: ROW * SIDE },
  entry: { position: 'absolute', left: 0, right: 0, height: ROW, justifyContent: 'center' },
  band: { position: 'absolute', top: ROW * SIDE, left: 0, right: 0, height: ROW, borderRadius: 8 },
  text: { textAlign: 'center' },
  pale: { opacity: 0.4 },
});
