import { heightOf } from '@/charts/model/scale';
import type { Plot, PlottedLine } from './plot';

/** The corners of a drawn line in pixels, as a flat list: x, y, x, y. */
export type Corners = readonly number[];

export interface Size {
  width: number;
  height: number;
}

/** Points that are more than this many pixels apart are joined by a curve. */
const WIDE = 4;
/** Pixels between the corners of such a curve. */
const FINE = 3;

/** No points: for a line that was just added, which is drawn a moment before the plot has it. */
const NONE: PlottedLine = { points: [], places: [] };

/**
 * The points that have to be drawn: only the lowest and the highest in each column of pixels. The others would lie on
 * the line between those two.
 */
export function pointsToDraw({ lines }: Plot, line: number, width: number): number[] {
  const { points, places } = lines[line] ?? NONE;
  if (points.length <= width) return points.map((_, i) => i);
  const drawn: number[] = [];
  for (let i = 0; i < points.length; ) {
    const column = Math.floor(places[i]! * width);
    let [low, high] = [i, i];
    for (; i < points.length && Math.floor(places[i]! * width) === column; i++) {
      if (points[i]!.price < points[low]!.price) low = i;
      if (points[i]!.price > points[high]!.price) high = i;
    }
    drawn.push(Math.min(low, high));
    if (low !== high) drawn.push(Math.max(low, high));
  }
  return drawn;
}

/**
 * The corners of the line through these points. A point that the plot does not have yet lies at the end of the line.
 */
export function cornersOf({ lines }: Plot, line: number, drawn: readonly number[], size: Size): Corners {
  const { points, places, scale } = lines[line] ?? NONE;
  if (!scale || !points.length) return [];
  const corners = drawn.flatMap((i) => {
    const at = Math.min(i, points.length - 1);
    return [places[at]! * size.width, heightOf(points[at]!.price, scale) * size.height];
  });
  const apart = size.width / drawn.length;
  return apart > WIDE ? bent(corners, Math.round(apart / FINE)) : corners;
}

/**
 * Turns a line into a curve, with `parts` corners for each of its steps. The curve never goes above or below the ends
 * of a step: it would show prices that never existed.
 */
export function bent(corners: Corners, parts: number): Corners {
  const x = (i: number) => corners[2 * i]!;
  const y = (i: number) => corners[2 * i + 1]!;
  const last = corners.length / 2 - 1;
  const slope = (i: number) => (x(i + 1) > x(i) ? (y(i + 1) - y(i)) / (x(i + 1) - x(i)) : 0);
  const tangent = (i: number) => {
    if (i === 0 || i === last) return slope(Math.max(0, Math.min(i, last - 1)));
    const [before, after] = [slope(i - 1), slope(i)];
    if (before * after <= 0) return 0;
    const steepest = 3 * Math.min(Math.abs(before), Math.abs(after));
    return Math.sign(before) * Math.min(Math.abs(before + after) / 2, steepest);
  };
  const soft = corners.slice(0, 2);
  for (let i = 0; i < last; i++) {
    const way = x(i + 1) - x(i);
    const [leave, arrive] = [tangent(i) * way, tangent(i + 1) * way];
    for (let part = 1; part <= parts; part++) {
      const t = part / parts;
      const [t2, t3] = [t * t, t * t * t];
      soft.push(
        x(i) + t * way,
        (2 * t3 - 3 * t2 + 1) * y(i) +
          (t3 - 2 * t2 + t) * leave +
          (3 * t2 - 2 * t3) * y(i + 1) +
          (t3 - t2) * arrive,
      );
    }
  }
  return soft;
}

/** Gives a line `count` corners without changing its shape: the additional ones lie on top of others. */
export function stretched(corners: Corners, count: number): Corners {
  const own = corners.length / 2;
  if (own === count) return corners;
  return Array.from({ length: 2 * count }, (_, i) => {
    const at = Math.floor(((i >> 1) * own) / count);
    return corners[2 * at + (i % 2)]!;
  });
}
