import type { Point } from './points';

/** The prices at the lower and at the upper edge of a chart: for its lines, its labels and its dots alike. */
export interface PriceScale {
  min: number;
  max: number;
}

/** Widens the scale of a price that has not moved, so that it lies at half the height. */
export function roomy(min: number, max: number): PriceScale {
  'worklet';
  const room = min === max ? Math.abs(min) / 100 || 1 : 0;
  return { min: min - room, max: max + room };
}

/** The lowest and the highest price; nothing where there is none. */
export function extremesOf(points: readonly Point[]): PriceScale | undefined {
  let [min, max] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
  for (const { price } of points) {
    if (price < min) min = price;
    if (price > max) max = price;
  }
  return min > max ? undefined : { min, max };
}

/** The scale that fits all lines, and further prices where they are known. */
export function scaleOf(
  lines: readonly (readonly Point[])[],
  further: readonly (number | undefined)[] = [],
): PriceScale | undefined {
  const known = lines.map(extremesOf).filter((extremes) => extremes !== undefined);
  if (!known.length) return undefined;
  const prices = known.flatMap(({ min, max }) => [min, max]);
  for (const price of further) if (price) prices.push(price);
  const [min, max] = [Math.min(...prices), Math.max(...prices)];
  // a price that has not moved lies at half the height
  const room = min === max ? Math.abs(min) / 100 || 1 : 0;
  return { min: min - room, max: max + room };
}

/** Where a price lies: 0 at the upper edge, 1 at the lower. */
export function heightOf(price: number, { min, max }: PriceScale): number {
  'worklet';
  return (max - price) / (max - min);
}
