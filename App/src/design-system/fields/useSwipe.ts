import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, type SharedValue, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { sleep } from '@/core/async';
import { attempt } from '@/core/telemetry/attempt';
import { ifRead, usePress } from '@/design-system/frame/usePress';

interface SwipeOptions {
  onSwipe: (() => unknown) | undefined;
  isDisabled: boolean;
  /** Whether the owner reports that the work is still going on. */
  isUnderWay: boolean;
  /** How many pixels the knob can move. */
  way: SharedValue<number>;
  /** Pixels after which a swipe counts. */
  enough: (way: number) => number;
}

const soft = { duration: 400, dampingRatio: 1 };

/**
 * A knob that the user drags along a track. Each time it is let go near the end the work runs, once; the knob stays
 * there until that is over. `confirm` does the same for those who cannot swipe.
 */
export function useSwipe({ onSwipe, isDisabled, isUnderWay, way, enough }: SwipeOptions) {
  const [isRunning, setRunning] = useState(false);
  const isBusy = isRunning || isUnderWay;
  const { press: confirm } = usePress(
    ifRead(async (_event?: unknown) => {
      setRunning(true);
      // waits until the knob has reached the end, even if the work is done sooner
      await Promise.all([attempt(() => onSwipe?.()), sleep(soft.duration)]);
      setRunning(false);
    }),
    { disabled: isDisabled || isBusy },
  );

  const end = isBusy ? 1 : 0;
  /** Where the knob is, from 0 to 1. */
  const place = useSharedValue(end);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a button that is switched off lets go of its knob
  useEffect(() => {
    place.set(withSpring(end, soft));
  }, [end, isDisabled, place]);

  /** Where the finger would be if the knob were at its start. */
  const origin = useSharedValue(0);
  const follow = (finger: number) => {
    'worklet';
    place.set(clamp((finger - origin.get()) / way.get(), 0, 1));
  };
  const drag = Gesture.Pan()
    .enabled(!isDisabled && !isBusy)
    // a vertical drag is left to the page, which scrolls
    .activeOffsetX([-4, 4])
    .failOffsetY([-12, 12])
    .onBegin(({ absoluteX }) => origin.set(absoluteX - place.get() * way.get()))
    .onUpdate(({ absoluteX }) => follow(absoluteX))
    .onEnd(({ absoluteX }, isLetGo) => {
      follow(absoluteX);
      const isMeant = isLetGo && place.get() * way.get() >= enough(way.get());
      place.set(withSpring(isMeant ? 1 : 0, soft));
      if (isMeant) scheduleOnRN(confirm);
    });
  return { place, drag, isBusy, confirm };
}
