import { compare, percentOf, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';

/**
 * Where a value stands between a low and a high one, from 0 to 100 percent. Nothing where one of them is unknown, or
 * where all three are the same.
 */
export function positionIn(low: unknown, high: unknown, current: unknown): number | undefined {
  if ([low, high, current].some((value) => parseAmount(value) === undefined)) return undefined;
  if (compare(low, high) !== 0) return clampPercent(percentOf(subtract(current, low), subtract(high, low)));
  const side = compare(current, low);
  return side === 0 ? undefined : side > 0 ? 100 : 0;
}

/** Limits a position to 0 to 100 percent. Anything that is not a number counts as 0. */
export const clampPercent = (value: unknown) => Math.min(100, Math.max(0, parseAmount(value) ?? 0));
