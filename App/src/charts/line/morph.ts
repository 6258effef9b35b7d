import { useLayoutEffect, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { type Corners, cornersOf, pointsToDraw, type Size, stretched } from './corners';
import type { PlotState } from './PlotState';

/** A line that is changing into another one with the same number of corners. */
export interface Morph {
  from: Corners;
  to: Corners;
  /** The progress at which the change begins. It ends when progress has grown by 1. */
  start: number;
}

/** The corners of a changing line at the given progress. */
export function mixed({ from, to, start }: Morph, progress: number): Corners {
  'worklet';
  const done = progress - start;
  if (done >= 1) return to;
  return done <= 0 ? from : to.map((end, i) => from[i]! + (end - from[i]!) * done);
}

/** The end of a changing line at the given progress, or `undefined` while there is no line. */
export function endOf({ from, to, start }: Morph, progress: number): { x: number; y: number } | undefined {
  'worklet';
  const [x, y] = mixed({ from: from.slice(-2), to: to.slice(-2), start }, progress);
  return x === undefined || y === undefined ? undefined : { x, y };
}

/**
 * Leads a line of the chart from one shape to the next, without drawing a component. A line that is still on its way
 * turns to the new shape from where it is.
 */
export function useMorph(state: PlotState, line: number, size: Size) {
  const draw = () => {
    const { plot } = state;
    const drawn = pointsToDraw(plot, line, size.width);
    return { plot, size, drawn, corners: cornersOf(plot, line, drawn, size) };
  };
  const [first] = useState(() => {
    const shape = draw();
    return { ...shape, way: { from: shape.corners, to: shape.corners, start: 0 } };
  });
  const shown = useRef(first);
  const morph = useSharedValue<Morph>(first.way);
  const progress = useSharedValue(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `draw` depends on nothing but the others
  useLayoutEffect(() => {
    const follow = () => {
      const before = shown.current;
      if (state.plot === before.plot && size === before.size) return;
      const next = draw();
      const now = mixed(before.way, progress.get());
      const start = before.way.start + 1;
      const isAtOnce = size !== before.size || !now.length || !next.corners.length;
      const way = { from: next.corners, to: next.corners, start };
      if (!isAtOnce && state.plot.series === before.plot.series && now === before.way.to)
        // a live price moves the last point, and the others only when the scale grows: each point moves straight to its
        // new place
        way.from = cornersOf(before.plot, line, next.drawn, size);
      else if (!isAtOnce) {
        const count = Math.max(now.length, next.corners.length) / 2;
        [way.from, way.to] = [stretched(now, count), stretched(next.corners, count)];
      }
      shown.current = { ...next, way };
      morph.set(way);
      progress.set(start);
      progress.set(isAtOnce ? start + 1 : withTiming(start + 1, { duration: 300 }));
    };
    follow();
    return state.watch(follow);
  }, [state, line, size, morph, progress]);
  return { morph, progress };
}
