import { heightOf, type PriceScale } from '@/charts/model/scale';
import type { Size } from './corners';
import type { Plot } from './plot';

/** The points of a chart as the thread that follows the finger can read them: lists of numbers. */
export interface Reading {
  lines: { places: readonly number[]; times: readonly number[]; prices: readonly number[] }[];
  scale?: PriceScale;
}

export const readingOf = ({ lines, scale }: Plot): Reading => ({
  lines: lines.map(({ places, points }) => ({
    places,
    times: points.map((point) => point.time),
    prices: points.map((point) => point.price),
  })),
  scale,
});

/** What the cursor shows: a point of each line. */
export interface Spot {
  time: number;
  /** Pixels. */
  x: number;
  points: { price: number; y: number }[];
}

/** Within this margin the cursor runs ahead of the finger, so that it reaches the ends of the line. */
const MARGIN = 20;

/** Where a finger at that place leads the cursor, in pixels. */
export function cursorAt(x: number, width: number): number {
  'worklet';
  if (x < MARGIN) return Math.max(0, 3 * x - 2 * MARGIN);
  return width - x < MARGIN ? Math.min(width, 2 * x + MARGIN - width) : x;
}

function nearest(places: readonly number[], place: number): number {
  'worklet';
  let [low, high] = [0, places.length - 1];
  while (high - low > 1) {
    const middle = (low + high) >> 1;
    if (places[middle]! < place) low = middle;
    else high = middle;
  }
  return place - places[low]! < places[high]! - place ? low : high;
}

/** The point under the finger: a price that was, and the time at which it was. */
export function spotAt({ lines, scale }: Reading, x: number, { width, height }: Size): Spot | undefined {
  'worklet';
  const first = lines[0];
  if (!first?.places.length || !scale) return undefined;
  const i = nearest(first.places, cursorAt(x, width) / width);
  const place = first.places[i]!;
  return {
    time: first.times[i]!,
    x: place * width,
    points: lines.map(({ places, prices }) => {
      const price = prices[nearest(places, place)]!;
      return { price, y: heightOf(price, scale) * height };
    }),
  };
}
