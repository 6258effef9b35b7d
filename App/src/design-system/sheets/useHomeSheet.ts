import { useEffect, useRef } from 'react';
import { Gesture, type PanGesture } from 'react-native-gesture-handler';
import { clamp, useDerivedValue, useSharedValue, withDecay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { swallowClick } from '@/core/platform/mouseDrag';
import { beginDrag, ENOUGH, followDrag, pulledTo, settle } from './homeDrag';

export interface HomeSheetMotion {
  /** The longest time that the sheet takes to come to rest, in milliseconds. */
  speed?: number;
  /** Thrown up faster than this, in pixels a second, the sheet rises from anywhere. */
  velocityThreshold?: number;
  onRefresh?: () => unknown;
  /** Whether the refresh is still running. */
  refreshing?: boolean;
}

/** Height of the strip by which the sheet can always be moved, even when its content is scrolled. */
export const GRIP = 20;
/** Milliseconds after the last turn of a mouse's wheel, when the sheet comes to rest. */
const PAUSE = 150;

/** Everything that moves in a `HomeBottomSheet`, and how it follows the user's hand. */
export function useHomeSheet({
  speed = 300,
  velocityThreshold = 500,
  onRefresh,
  refreshing = false,
}: HomeSheetMotion) {
  const roomHeight = useSharedValue(0);
  const headerHeight = useSharedValue(0);
  const travel = useSharedValue(0);
  const contentHeight = useSharedValue(0);

  const sheet = useSharedValue(0);
  const content = useSharedValue(0);
  const pull = useSharedValue(0);
  const isRefreshing = useSharedValue(false);
  useEffect(() => {
    if (refreshing) return;
    pull.set(0);
    isRefreshing.set(false);
  }, [refreshing, pull, isRefreshing]);

  /** The scroll position at which the end of the content is reached. */
  const lowest = useDerivedValue(() =>
    Math.min(0, roomHeight.get() - headerHeight.get() - GRIP - contentHeight.get()),
  );
  const scrolled = useDerivedValue(() => clamp(content.get(), lowest.get(), 0));
  const places = () => {
    'worklet';
    return { sheet: sheet.get(), content: scrolled.get(), pull: pull.get() };
  };
  const rest = (velocity: number) => {
    'worklet';
    const { to, duration } = settle(sheet.get(), travel.get(), velocity < -velocityThreshold, speed);
    sheet.set(withTiming(to, { duration }));
  };
  const refresh = () => void onRefresh?.();
  const letPull = () => {
    'worklet';
    if (isRefreshing.get()) return;
    const isEnough = pull.get() >= ENOUGH;
    pull.set(withTiming(isEnough ? ENOUGH : 0, { duration: 200 }));
    if (!isEnough) return;
    isRefreshing.set(true);
    scheduleOnRN(refresh);
  };
  const canRefresh = onRefresh !== undefined;

  const drag = useSharedValue(beginDrag({ sheet: 0, content: 0, pull: 0 }, 0, false));
  const pan = (): PanGesture =>
    Gesture.Pan()
      .activeOffsetY([-10, 10])
      .failOffsetX([-20, 20])
      .onStart(() => {
        drag.set(beginDrag(places(), travel.get(), canRefresh && !isRefreshing.get()));
      });
  const contentPan = pan()
    .onUpdate(({ translationY }) => {
      'worklet';
      const [next, to] = followDrag(drag.get(), translationY, places(), travel.get());
      drag.set(next);
      sheet.set(to.sheet);
      content.set(to.content);
      pull.set(to.pull);
    })
    .onEnd(({ velocityY }) => {
      'worklet';
      scheduleOnRN(swallowClick);
      rest(velocityY);
      letPull();
      if (Math.round(sheet.get()) <= -Math.round(travel.get()))
        content.set(withDecay({ velocity: velocityY, clamp: [lowest.get(), 0] }));
    });
  const gripPan = pan()
    .onUpdate(({ translationY }) => {
      'worklet';
      sheet.set(clamp(drag.get().from.sheet + translationY, -travel.get(), 0));
    })
    .onEnd(({ velocityY }) => {
      'worklet';
      rest(velocityY);
    });
  const upperPan = pan()
    .enabled(canRefresh)
    .onUpdate(({ translationY }) => {
      'worklet';
      if (!isRefreshing.get()) pull.set(pulledTo(drag.get().from.pull, translationY));
    })
    .onEnd(() => {
      'worklet';
      letPull();
    });

  // a browser also scrolls by mouse wheel, and to an element that gets the focus
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const scrollBy = (way: number) => {
    const now = places();
    const [, to] = followDrag(beginDrag(now, travel.get(), false), -way, now, travel.get());
    sheet.set(to.sheet);
    content.set(Math.max(lowest.get(), to.content));
    clearTimeout(pause.current);
    pause.current = setTimeout(() => rest(0), PAUSE);
  };
  useEffect(() => () => clearTimeout(pause.current), []);
  const browser = {
    onWheel: ({ nativeEvent }: { nativeEvent: { deltaY: number } }) => scrollBy(nativeEvent.deltaY),
    onScroll: ({ currentTarget: clip }: { currentTarget: { scrollTop: number } }) => {
      const way = clip.scrollTop;
      clip.scrollTop = 0;
      if (way) scrollBy(way);
    },
  };

  return {
    heights: { room: roomHeight, header: headerHeight, upper: travel, content: contentHeight },
    places: { sheet, scrolled, pull, isRefreshing },
    pans: { upper: upperPan, grip: gripPan, content: contentPan },
    browser,
  };
}
