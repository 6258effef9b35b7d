/*
 * Checks the interest figures against worked amounts, and the end date against a fixed clock.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { interestPerCycle, maturedAmount, maturityDate, totalInterest } from './interest';

afterEach(() => void vi.useRealTimers());

// For 25,000 at 7.1% over 13 months, the total of 1922.9167 is cut to 1922.91, and a thirteenth of
// that, 147.916, to 147.91.
test.each<[principal: number, rate: number, months: number, frequency: string, ...expected: number[]]>([
  [100_000, 7.5, 12, 'At Maturity', 107_500, 7500, 7500],
  // in the second year the interest earns interest, too
  [100_000, 7.5, 24, 'Cumulative', 115_562, 15_562.5, 15_000],
  [50_000, 7.25, 18, 'Quarterly', 55_438, 5437.5, 906.25],
  [25_000, 7.1, 13, 'Monthly', 26_923, 1922.9167, 147.91],
  // no paisa is lost to binary fractions
  [5000, 6.96, 12, 'Monthly', 5348, 348, 29],
])('%i at %f %% for %i months, paid %s', (principal, rate, months, frequency, matured, total, cycle) => {
  expect(maturedAmount(principal, rate, months, frequency)).toBe(matured);
  expect(totalInterest(principal, rate, months, frequency)).toBeCloseTo(total!, 4);
  expect(interestPerCycle(principal, rate, months, frequency)).toBe(cycle);
});

test('a deposit ends on the last day of a month that is too short', () => {
  // Months count from 0, so this is 31 January 2027, a year whose February has 28 days.
  vi.useFakeTimers({ now: new Date(2027, 0, 31, 12) });
  expect([maturityDate(1), maturityDate(12)]).toEqual(['28 Feb, 2027', '31 Jan, 2028']);
});
