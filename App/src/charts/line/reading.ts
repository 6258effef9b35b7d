import { heightOf, type PriceScale } from '@/charts/model/scale';
import type { Size } from './corners';
import type { Plot } from './plot';

/** The points of a chart as plain lists of numbers, which the thread that follows a finger can read. */
export interface Reading {
  lines: {
    places: readonly number[];
    times: readonly number[];
    prices: readonly number[];
    scale?: PriceScale;
  }[];
}

const made = new WeakMap<Plot, Reading>();
export function readingOf(plot: Plot): Reading {
  const reading = made.get(plot) ?? {
    lines: plot.lines.map(({ places, points, scale }) => ({
      places,
      scale,
      times: points.map((point) => point.time),
      prices: points.map((point) => point.price),
    })),
  };
  made.set(plot, reading);
  return reading;
}

/** What the cursor shows: a point of each line. */
export interface Spot {
  time: number;
  /** Pixels. */
  x: number;
  points: { price: number; y: number }[];
}

/** Within this margin the cursor runs ahead of the finger, so that it reaches the ends of the line. */
const MARGIN = 20;

/** Where the cursor stands for a finger at `x`, in pixels. */
export function cursorAt(x: number, width: number): number {
  'worklet';
  if (x < MARGIN) return Math.max(0, 3 * x - 2 * MARGIN);
  return width - x < MARGIN ? Math.min(width, 2 * x + MARGIN - width) : x;
}

/** The point that stands nearest to a place. */
export function nearest(places: readonly number[], place: number): number {
  'worklet';
  let [low, high] = [0, places.length - 1];
  while (high - low > 1) {
    const middle = (low + high) >> 1;
    if (places[middle]! < place) low = middle;
    else high = middle;
  }
  return place - places[low]! < places[high]! - place ? low : high;
}

/** The point of the first line that belongs to a finger at `x`. */
export function pointAt({ lines: [first] }: Reading, x: number, width: number): number {
  'worklet';
  return first ? nearest(first.places, cursorAt(x, width) / width) : 0;
}

/** The time and price of a point of the first line, with the prices of the other lines at that time. */
export function spotOf({ lines }: Reading, point: number, { width, height }: Size): Spot | undefined {
  'worklet';
  const place = lines[0]?.places[point];
  if (place === undefined) return undefined;
  return {
    time: lines[0]!.times[point]!,
    x: place * width,
    points: lines.map(({ places, prices, scale }) => {
      const price = prices[nearest(places, place)]!;
      return { price, y: scale ? heightOf(price, scale) * height : 0 };
    }),
  };
}
