/*
 * Checks how prices become points, places and scales, and how these become corners on the screen
 * and readings under a finger. Series go through `PlotState` where live prices arrive, and
 * straight through `plotOf` elsewhere. Places and heights are shares from 0 to 1 until `cornersOf`
 * or `spotOf` multiplies them by a box in pixels.
 */
import { expect, test } from 'vitest';
import type { Point } from '@/charts/model/points';
import { heightOf } from '@/charts/model/scale';
import { bent, cornersOf, pointsToDraw } from './corners';
import { PlotState } from './PlotState';
import { type PlottedLine, plotOf } from './plot';
import { cursorAt, pointAt, readingOf, spotOf } from './reading';
import { timesAt } from './TimeAxis';

const MINUTE = 60_000;
/**
 * Lies on a full minute, so that minutes 200.2 and 200.7 fall into the same clock minute, where
 * the later price replaces the earlier.
 */
const START = Date.UTC(2024, 2, 4, 4);
const at = (minute: number, price = 100): Point => ({ time: START + minute * MINUTE, price });
const line = (count: number, price = (i: number) => 100 + i) =>
  Array.from({ length: count }, (_, i) => at(i, price(i)));
const size = { width: 300, height: 200 };

test('a trading day fills up minute by minute', () => {
  const state = new PlotState({ lines: [line(200)], isToday: true, session: 390 });
  const ends = () => state.plot.lines[0]!.places.slice(199).map((place) => Math.round(place * 390));
  expect(ends()).toEqual([199]);
  // a later price replaces an earlier one of the same minute; a minute without a price stays empty
  for (const [minute, price] of [
    [200.2, 301],
    [200.7, 302],
    [202, 303],
  ] as const)
    state.add(at(minute, price));
  // Places are rounded to whole steps: the price of minute 200.7 stands at 199 + 1.7 = 200.7 and
  // rounds to 201.
  expect(ends()).toEqual([199, 201, 202]);
  expect(state.plot.lines[0]!.points.slice(200).map(({ price }) => price)).toEqual([302, 303]);
  // a price that is older than the last one is ignored
  state.add(at(201, 500));
  expect(state.plot.lines[0]?.scale?.max).toBe(303);
});

test.each([
  ['in the evening', 9 * 60],
  ['on Sunday', 3 * 24 * 60],
])('a price that comes %s leaves the trading day as wide as it was', (_, minute) => {
  const state = new PlotState({ lines: [line(375)], isToday: true, session: 375 });
  state.add(at(minute));
  // The series ends at step 374 of 375. Minute 540 would lie 166 steps later, but is held at 375,
  // the right edge.
  expect(state.plot.lines[0]?.places.slice(-2)).toEqual([374 / 375, 1]);
});

test('other ranges only get the latest price, without a gap for the night', () => {
  // The steps are a day long. The live price comes five days after the last point but counts as
  // one step, so six points stand 0.2 apart.
  const week = Array.from({ length: 5 }, (_, day) => at(day * 24 * 60, 110));
  const state = new PlotState({ lines: [week], highest: 120, lowest: 100 });
  state.add(at(9 * 24 * 60, 118));
  state.add(at(9 * 24 * 60 + 1, 125));
  const [shown] = state.plot.lines;
  expect(shown!.points.length).toBe(6);
  expect(shown!.places).toEqual([0, 0.2, 0.4, 0.6, 0.8, 1]);
  // line, labels and dots share this scale
  expect(state.plot.lines[0]?.scale).toEqual({ min: 100, max: 125 });
});

test('only the latest live price is carried over to a new series', () => {
  const state = new PlotState({ lines: [line(10)], isToday: true });
  state.add(at(11, 900));
  state.add(at(12, 200));
  state.show({ lines: [line(10, () => 50)], isToday: true }, true);
  expect(state.plot.lines[0]?.scale).toEqual({ min: 50, max: 200 });
  // a range without a live price does not end with that of today
  state.show({ lines: [line(10, () => 70)] }, false);
  expect(state.plot.lines[0]?.points).toHaveLength(10);
});

test('compared lines are placed by their times', () => {
  const [mine, market] = plotOf(
    {
      lines: [
        [at(0), at(10)],
        [at(5), at(10), at(20)],
      ],
    },
    [],
  ).lines;
  // The times span 20 minutes, so minute 10 stands at 0.5 in both lines, although it ends one and
  // is the middle of the other.
  expect(mine!.places).toEqual([0, 0.5]);
  expect(market!.places).toEqual([0.25, 0.5, 1]);
});

test.each([
  ['on one scale where both of its bounds are known', { highest: 5000, lowest: 10 }, [0.802, 0.998]],
  ['each on its own otherwise', { highest: 5000, lowest: 0 }, [0, 0]],
])('lines that are compared lie %s', (_, bounds, highest) => {
  // Heights count from the top. On the shared scale 1000 lies at (5000 - 1000) / 4990 = 0.802. A
  // lowest price of 0 counts as unknown, so each line gets its own scale and ends at its top, 0.
  const { lines } = plotOf({ lines: [line(5, (i) => 996 + i), line(5, (i) => 16 + i)], ...bounds }, []);
  const heights = lines.map(({ points, scale }) => heightOf(points.at(-1)!.price, scale!));
  expect(heights.map((height) => Number(height.toFixed(3)))).toEqual(highest);
});

test('the labels below a chart show the time of the point above them', () => {
  const state = new PlotState({ lines: [line(101)], isToday: true });
  state.add(at(200));
  const minutes = timesAt(state.plot, [0, 0.25, 1]).map((time) => (time! - START) / MINUTE);
  expect(minutes).toEqual([0, 50, 200]);
  // a single price lies at the right end
  expect(timesAt(plotOf({ lines: [line(1)] }, []), [0.1, 0.5, 0.9])).toEqual([undefined, undefined, START]);
});

test('one price, or one that never moved, lies at half the height', () => {
  for (const points of [line(1), line(5, () => 100)]) {
    const [{ scale }] = plotOf({ lines: [points] }, []).lines as [PlottedLine];
    expect(heightOf(100, scale!)).toBe(0.5);
  }
  expect(plotOf({ lines: [[]] }, []).lines[0]?.scale).toBeUndefined();
});

test('the peaks of a long line are drawn', () => {
  const plot = plotOf({ lines: [line(10_000, (i) => (i === 5003 ? 900 : i === 5004 ? 1 : 100))] }, []);
  const drawn = pointsToDraw(plot, 0, size.width);
  // Each column gives at most two points, and the last point, at place 1, opens a 301st column: 2
  // * 301 = 602.
  expect(drawn.length).toBeLessThanOrEqual(2 * size.width + 2);
  expect(drawn).toEqual(expect.arrayContaining([0, 5003, 5004]));
  const heights = cornersOf(plot, 0, drawn, size).filter((_, i) => i % 2);
  expect([Math.min(...heights), Math.max(...heights)]).toEqual([0, size.height]);
});

test('a bent line goes through its points and never beyond them', () => {
  const corners = [0, 50, 10, 10, 20, 10, 30, 90, 40, 60];
  const soft = bent(corners, 4);
  for (let step = 0; step < 4; step++) {
    // Four parts add four corners, or eight numbers, for each step; ten numbers also take in the
    // corner where the step begins. Heights are at the odd indexes.
    const part = soft.slice(8 * step, 8 * step + 10);
    const [from, to] = [corners[2 * step + 1]!, corners[2 * step + 3]!];
    expect([part[1], part[9]]).toEqual([from, to]);
    for (let i = 1; i < 10; i += 2) {
      expect(part[i]).toBeGreaterThanOrEqual(Math.min(from, to));
      expect(part[i]).toBeLessThanOrEqual(Math.max(from, to));
    }
  }
});

test('the cursor shows a real price with its own time, exactly on the line', () => {
  const points = line(31, (i) => 100 + ((i * 7) % 13));
  const plot = plotOf({ lines: [points] }, []);
  const corners = cornersOf(plot, 0, pointsToDraw(plot, 0, size.width), size);
  const reading = readingOf(plot);
  for (let x = 0; x <= size.width; x += 7) {
    const spot = spotOf(reading, pointAt(reading, x, size.width), size)!;
    const [{ price, y }] = spot.points as [{ price: number; y: number }];
    expect(points).toContainEqual({ time: spot.time, price });
    // With 31 points on 300 pixels the line is bent, but its points remain corners of the curve.
    // Only even indexes hold an x, and its y follows.
    const corner = corners.findIndex((value, i) => i % 2 === 0 && Math.abs(value - spot.x) < 1e-9);
    expect(corners[corner + 1]).toBeCloseTo(y);
  }
  expect(spotOf(readingOf(plotOf({ lines: [[]] }, [])), 0, size)).toBeUndefined();
});

// On the left 15 gives 3 * 15 - 40 = 5, on the right 285 gives 2 * 285 + 20 - 300 = 290. For 10
// and 295 the results would be -10 and 310, so they are held at 0 and 300.
test.each([
  [10, 0],
  [15, 5],
  [20, 20],
  [150, 150],
  [285, 290],
  [295, 300],
])('a finger at %d leads the cursor to %d of 300', (x, place) => expect(cursorAt(x, 300)).toBe(place));
