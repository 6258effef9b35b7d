import { compare } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { entries, setEntries } from '@/data/store/entries';

// The range of the day, and the support and resistance levels around a coin's live price.

interface DayRange {
  coinPerformanceLowestPrice?: unknown;
  coinPerformanceHighestPrice?: unknown;
  currentCoinLtp?: unknown;
}

/** Widens the range of the day when the price leaves it. */
export function getCoinPerformanceData({
  coinPerformanceLowestPrice: lowest,
  coinPerformanceHighestPrice: highest,
  currentCoinLtp: price,
}: DayRange) {
  if ([lowest, highest, price].some((each) => parseAmount(each) === undefined)) return;
  if (compare(price, highest) > 0) setEntries({ coinPerformanceHighestPrice: price });
  if (compare(price, lowest) < 0) setEntries({ coinPerformanceLowestPrice: price });
}

/**
 * Stores the two levels between which the price lies, as support and resistance. For a price outside all levels, these
 * are the two nearest.
 */
export function getSupportResistanceValues(price: unknown) {
  const levels = entries().supportResistanceValues;
  if (!Array.isArray(levels)) return;
  const isKnown = levels.length > 1 && parseAmount(price) !== undefined;
  const above = levels.findIndex((level) => compare(level, price) > 0);
  const upper = above < 0 ? levels.length - 1 : Math.max(above, 1);
  setEntries({
    support: isKnown ? levels[upper - 1] : 'N/A',
    resistance: isKnown ? levels[upper] : 'N/A',
  });
}
