import type { Point } from './points';

/** The prices at the lower and at the upper edge of a chart: for its lines, its labels and its dots alike. */
export interface PriceScale {
  min: number;
  max: number;
}

/** A price that has not moved lies at half the height. */
export function roomy(min: number, max: number): PriceScale {
  'worklet';
  const room = min === max ? Math.abs(min) / 100 || 1 : 0;
  return { min: min - room, max: max + room };
}

/** Takes in all the prices of the lines, and further ones; nothing where there are none. */
export function scaleOf(
  lines: readonly (readonly Point[])[],
  further: readonly (number | undefined)[] = [],
): PriceScale | undefined {
  let [min, max] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
  const take = (price: number) => {
    if (price < min) min = price;
    if (price > max) max = price;
  };
  for (const line of lines) for (const { price } of line) take(price);
  if (min > max) return undefined;
  for (const price of further) if (price) take(price);
  return roomy(min, max);
}

/** Where a price lies: 0 at the upper edge, 1 at the lower. */
export function heightOf(price: number, { min, max }: PriceScale): number {
  'worklet';
  return (max - price) / (max - min);
}
