import { add, divide, multiply, percentOf, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';

export interface DayValue {
  value: unknown;
  /** The price's change of the day, in percent. */
  change: unknown;
}

/**
 * What holdings have gained since yesterday, as if all of them had been held that long. Nothing while the day's change
 * of one of them is not known.
 */
export function dayGain(holdings: readonly DayValue[]): { amount: string; percentage: string } | undefined {
  if (holdings.some(({ change }) => parseAmount(change) === undefined)) return undefined;
  const gains = holdings.map(({ value, change }) => divide(multiply(value, change), add(100, change)));
  const amount = add(...gains);
  const yesterday = subtract(add(...holdings.map(({ value }) => value)), amount);
  return { amount, percentage: percentOf(amount, yesterday) };
}
