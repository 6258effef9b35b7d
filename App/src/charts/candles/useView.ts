import { Gesture, PointerType } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue, withDecay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { hapticFeedback } from '@/core/platform/haptics';
import type { Turn } from '@/core/platform/wheel';
import { candleAt, type View, viewOf, viewWith, zoomed } from './view';

/** No candle is chosen. */
export const NONE = -1;

/** After this many milliseconds, a resting finger reads prices instead of moving the view. */
const REST = 200;
const glide = { duration: 200 };

/**
 * Which candles are visible, and which one is chosen. Both change without a render. The view opens at the newest
 * candles; dragging or zooming it clears the choice.
 */
export function useView(count: number, width: number) {
  const newest = viewOf({ start: count, span: Number.POSITIVE_INFINITY }, count);
  const start = useSharedValue(newest.start);
  const span = useSharedValue(newest.span);
  const chosen = useSharedValue(NONE);

  const view = (): View => {
    'worklet';
    return { start: start.get(), span: span.get() };
  };
  const look = (next: View) => {
    'worklet';
    chosen.set(NONE);
    span.set(next.span);
    start.set(next.start);
  };
  const choose = (x: number) => {
    'worklet';
    chosen.set(candleAt(x / width, view(), count));
  };
  const feel = () => {
    'worklet';
    scheduleOnRN(hapticFeedback, 'impactLight');
  };

  const drag = Gesture.Pan()
    .maxPointers(1)
    // a vertical drag is left to the page, which scrolls
    .activeOffsetX([-6, 6])
    .failOffsetY([-12, 12])
    // a touch stops a view that is still gliding
    .onBegin(() => cancelAnimation(start))
    .onChange(({ changeX }) => {
      const { start, span } = view();
      look(viewOf({ start: start - (changeX * span) / width, span }, count));
    })
    .onEnd(({ velocityX }) => {
      const { span } = view();
      const velocity = (-velocityX * span) / width;
      start.set(withDecay({ velocity, deceleration: 0.99, clamp: [0, count - span] }));
    });

  /** The view when a pinch began, and the middle between its two fingers as a share of the width. */
  const before = useSharedValue(newest);
  const between = useSharedValue(0.5);
  const pinch = Gesture.Pinch()
    // worked out here, because in a browser the pinch's own focal point counts from the edge of the window
    .onTouchesMove(({ allTouches: [one, other] }) => {
      if (one && other) between.set((one.x + other.x) / 2 / width);
    })
    .onStart(() => before.set(view()))
    .onUpdate(({ scale }) => look(zoomed(before.get(), scale, between.get(), count)));

  const read = Gesture.Pan()
    .maxPointers(1)
    .activateAfterLongPress(REST)
    .shouldCancelWhenOutside(false)
    .onStart(({ x }) => {
      choose(x);
      feel();
    })
    .onUpdate(({ x }) => choose(x));
  const tap = Gesture.Tap()
    .maxDistance(10)
    .onEnd(({ x, pointerType }) => {
      const last = chosen.get();
      choose(x);
      // a second tap clears the choice; a click does not, because the mouse already chose the candle by pointing at it
      if (chosen.get() === last && pointerType !== PointerType.MOUSE) chosen.set(NONE);
    });
  return {
    start,
    span,
    chosen,
    gesture: Gesture.Race(Gesture.Simultaneous(drag, pinch), read, tap),
    choose,
    /** Chooses a candle, and moves the view if the candle is out of sight. */
    show: (candle: number) => {
      const next = viewWith(candle, view(), count);
      chosen.set(candle);
      start.set(withTiming(next.start, glide));
    },
    zoom: (factor: number) => look(zoomed(view(), factor, 0.5, count)),
    /** Moves or zooms the view by mouse wheel. Returns false for a vertical turn, which scrolls the page. */
    turn: ({ x, across, down, isPinch }: Turn) => {
      if (isPinch) look(zoomed(view(), Math.exp(-down / 100), x / width, count));
      else if (Math.abs(across) > Math.abs(down)) {
        const { start, span } = view();
        look(viewOf({ start: start + (across * span) / width, span }, count));
      } else return false;
      return true;
    },
  };
}
export type CandleView = ReturnType<typeof useView>;
