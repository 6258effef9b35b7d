import type { Tick } from '@/charts/model/live';
import type { Point } from '@/charts/model/points';
import { type PriceScale, scaleOf } from '@/charts/model/scale';

/** What a chart is to show. The lists stay the same as long as nothing in them changes. */
export interface Series {
  /** One line; or several to compare, which share their times. */
  lines: readonly (readonly Point[])[];
  /**
   * The highest and the lowest price of the range, as the backend tells them. Lines that are compared share a scale only
   * where both are known.
   */
  highest?: number;
  lowest?: number;
  /** The range is today: live prices add a point for each minute. To other ranges only the latest price is added. */
  isToday?: boolean;
  /** Points of a whole trading day, which the line fills as the day passes. */
  session?: number;
  /** How far the scale reaches beyond the prices, as a share of them. */
  margin?: number;
}

/** Whether nothing has changed in what a chart is to show. */
export const isSameSeries = (one: Series, other: Series) =>
  one.lines.length === other.lines.length &&
  one.lines.every((points, i) => points === other.lines[i]) &&
  one.highest === other.highest &&
  one.lowest === other.lowest &&
  one.isToday === other.isToday &&
  one.session === other.session &&
  one.margin === other.margin;

export interface PlottedLine {
  points: readonly Point[];
  /** Where each point stands, from 0 at the left edge to 1 at the right. */
  places: readonly number[];
  /** Nothing while there is no price. */
  scale?: PriceScale;
}

/** All that is drawn on a chart. */
export interface Plot {
  series: Series;
  lines: readonly PlottedLine[];
}

const MINUTE = 60_000;
const minuteOf = ({ time }: Point) => Math.floor(time / MINUTE);

/** Adds a price to the live points. Today has one point for each minute, other ranges only have the latest. */
export function withTick(live: readonly Point[], { lines, isToday }: Series, tick: Tick): readonly Point[] {
  const last = live.at(-1);
  const end = (last ?? lines[0]?.at(-1))?.time ?? 0;
  // a backend's clock may be ahead of this one
  const point = { price: tick.price, time: tick.time ?? Math.max(Date.now(), end) };
  if (point.time < end) return live;
  if (!isToday) return [point];
  return [...(last && minuteOf(last) === minuteOf(point) ? live.slice(0, -1) : live), point];
}

/**
 * Places points at equal steps, so that nights and holidays leave no gap. A live point lies as many steps after the
 * series as its time says, but a trading day ends at the right edge: a price that comes later is its last one. In other
 * ranges than today it is at most one step, because the market may have been closed.
 */
function atEqualSteps(delivered: readonly Point[], live: readonly Point[], series: Series): number[] {
  const { isToday, session = 0 } = series;
  const count = delivered.length;
  const last = delivered.at(-1) ?? live[0];
  const step = count > 1 ? (last!.time - delivered[0]!.time) / (count - 1) || MINUTE : MINUTE;
  const closing = session ? Math.max(session, count) : Number.POSITIVE_INFINITY;
  const behind = live.map(({ time }) => {
    const steps = (time - last!.time) / step;
    return Math.min(closing, Math.max(0, count - 1) + (isToday ? steps : Math.min(1, steps)));
  });
  // a single point lies at the right end, because it is the latest price
  const end = Math.max(session, behind.at(-1) ?? count - 1);
  const places = delivered.map((_, i) => (end ? i / end : 1));
  for (const at of behind) places.push(end ? at / end : 1);
  return places;
}

/** Places the points of compared lines by time, so that points above one another belong to the same moment. */
function inTime(lines: readonly (readonly Point[])[]) {
  const ends = lines.flatMap((points) => (points.length ? [points[0]!.time, points.at(-1)!.time] : []));
  const first = Math.min(...ends);
  const way = Math.max(...ends) - first;
  return (points: readonly Point[]) => points.map(({ time }) => (way ? (time - first) / way : 1));
}

/** `reached` is the scale that the same series had before: it does not shrink while prices move. */
export function plotOf(series: Series, live: readonly Point[], reached?: PriceScale): Plot {
  const { lines, highest, lowest, margin = 0 } = series;
  const [delivered = [], ...others] = lines;
  const points = live.length ? [...delivered, ...live] : delivered;
  const all = [points, ...others];
  const places = others.length ? inTime(all) : () => atEqualSteps(delivered, live, series);
  const isShared = !others.length || (highest && lowest);
  const scale = (points: readonly Point[]) => {
    const fitting = scaleOf(isShared ? all : [points], isShared ? [highest, lowest] : []);
    return (
      fitting && {
        min: Math.min(fitting.min * (1 - margin), reached?.min ?? Number.POSITIVE_INFINITY),
        max: Math.max(fitting.max * (1 + margin), reached?.max ?? Number.NEGATIVE_INFINITY),
      }
    );
  };
  return { series, lines: all.map((points) => ({ points, places: places(points), scale: scale(points) })) };
}
