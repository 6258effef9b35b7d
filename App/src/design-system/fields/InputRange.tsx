import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { adjustable } from './adjustable';
import { keyStep, placeOf, stopAt, stopsOf } from './stops';
import { useChoice } from './useChoice';

export interface InputRangeProps {
  min: number;
  max: number;
  /** The distance between two values at which the handle can stop. Without it, the handle can stop anywhere. */
  step?: number;
  /**
   * Where the handle stands at first, and where it moves when this changes. An owner that updates it after each move
   * can limit the handle.
   */
  value?: number;
  /** The value in words, for a screen reader. */
  valueText?: string;
  /** Each new value while the handle moves. */
  onSliderChange?: (value: number) => void;
  /** Gets the value at which the handle was released. */
  onDragEnd?: (value: number) => void;
  barColor?: CardColour;
  activeBarColor?: CardColour;
  dotColor?: CardColour;
  /** False draws no coloured bar from the smallest value to the handle. */
  hasActiveBar?: boolean;
  totalHeight?: number;
  dotHeight?: number;
  lineHeight?: number;
}

const TOUCH = 44;
const RING = 2;
const settling = { duration: 150 };
const oneMore = (times: number) => times + 1;

/** A slider, whose handle can be moved by finger, mouse, arrow keys and screen reader. */
export const InputRange = widget<InputRangeProps>(
  'InputRange',
  { required: ['min', 'max'], kinds: { min: 'number', max: 'number', value: 'number' } },
  ({ valueText, onSliderChange, onDragEnd, ...props }) => {
    const { totalHeight = 24, dotHeight = 16, lineHeight = 5 } = props;
    const { barColor = 'black08', activeBarColor = 'blue_secondary01', dotColor = 'white_white' } = props;
    const { card } = useTheme();
    const stops = stopsOf(props.min, props.max, props.step ?? 0);
    const value = props.value ?? stops.min;
    const [chosen, choose] = useChoice(value);

    const size = dotHeight + 2 * RING;
    const width = useSharedValue(0);
    /** The place of the handle, from 0 to 1. It follows the finger during a drag, and then settles on the value. */
    const place = useSharedValue(placeOf(chosen, stops));
    const latest = useSharedValue(chosen);
    const isHeld = useSharedValue(false);
    const rest = placeOf(chosen, stops);
    useEffect(() => {
      if (isHeld.get()) return;
      latest.set(chosen);
      place.set(withTiming(rest, settling));
    }, [chosen, rest, latest, place, isHeld]);

    /** The value that the owner had set before the handle was moved. */
    const before = useRef<number>(undefined);
    const isAnswered = useRef(false);
    const report = (next: number) => {
      before.current ??= value;
      choose(next);
      onSliderChange?.(next);
    };
    const [timesLeft, leave] = useState(0);
    const finish = () => leave(oneMore);
    const settle = useEffectEvent(() => {
      isAnswered.current ||= (before.current ?? value) !== value;
      before.current = undefined;
      const next = isAnswered.current ? value : chosen;
      choose(next);
      latest.set(next);
      place.set(withTiming(placeOf(next, stops), settling));
      onDragEnd?.(next);
    });
    // in an effect, because by then the owner has answered the last move
    useEffect(() => {
      if (timesLeft) settle();
    }, [timesLeft]);
    /** How far from the middle of the handle the drag began; 0 for one that began beside the handle. */
    const grip = useSharedValue(0);
    const moveTo = (x: number) => {
      'worklet';
      const room = Math.max(1, width.get() - size);
      const at = Math.min(1, Math.max(0, (x - size / 2) / room));
      place.set(at);
      const next = stopAt(at, stops);
      if (next === latest.get()) return;
      latest.set(next);
      scheduleOnRN(report, next);
    };
    const letGo = () => {
      'worklet';
      isHeld.set(false);
      place.set(withTiming(placeOf(latest.get(), stops), settling));
      scheduleOnRN(finish);
    };
    const drag = Gesture.Pan()
      // a vertical drag is left to the page, which scrolls
      .activeOffsetX([-4, 4])
      .failOffsetY([-12, 12])
      .onBegin(({ x }) => {
        const away = x - size / 2 - place.get() * (width.get() - size);
        grip.set(Math.abs(away) < TOUCH / 2 ? away : 0);
      })
      .onStart(() => isHeld.set(true))
      .onUpdate(({ x }) => moveTo(x - grip.get()))
      .onEnd(letGo);
    const tap = Gesture.Tap()
      .maxDistance(10)
      .onEnd(({ x }) => {
        moveTo(x);
        letGo();
      });

    const handle = useAnimatedStyle(() => ({
      transform: [{ translateX: place.get() * Math.max(0, width.get() - size) }],
    }));
    const fill = useAnimatedStyle(() => ({
      width: place.get() * Math.max(0, width.get() - size) + size / 2,
    }));
    const line = { height: lineHeight, borderRadius: lineHeight / 2 };
    return (
      <GestureDetector gesture={Gesture.Race(drag, tap)} touchAction="pan-y">
        <View
          {...adjustable({
            label: props.accessibilityLabel,
            min: stops.min,
            max: stops.max,
            now: chosen,
            text: valueText,
            step: keyStep(chosen, stops),
            next: 'ArrowUp',
            onValue: (next) => {
              report(stopAt(placeOf(next, stops), stops));
              finish();
            },
          })}
          testID={props.testId}
          onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
          style={[styles.touch, { marginVertical: (totalHeight - TOUCH) / 2 }]}
        >
          <View style={[line, { backgroundColor: card[barColor] }]} />
          {props.hasActiveBar !== false && (
            <Animated.View style={[line, styles.fill, { backgroundColor: card[activeBarColor] }, fill]} />
          )}
          <Animated.View
            style={[
              styles.fill,
              {
                width: size,
                height: size,
                borderRadius: size / 2,
                borderWidth: RING,
                borderColor: card[activeBarColor],
                backgroundColor: card[dotColor],
              },
              handle,
            ]}
          />
        </View>
      </GestureDetector>
    );
  },
);

const styles = StyleSheet.create({
  touch: { height: TOUCH, justifyContent: 'center' },
  fill: { position: 'absolute', left: 0 },
});
