/*
 * Checks the split by joining the logos of a line and parting lines with spaces, so seven logos
 * read `123 45 67`.
 */
import { expect, test } from 'vitest';
import { logoLines } from './logoLines';

test.each([
  [0, ''],
  [1, '1'],
  [2, '1 2'],
  [7, '123 45 67'],
  [9, '123 456 789'],
])('%i logos stand in lines', (count, lines) => {
  const logos = Array.from({ length: count }, (_, i) => i + 1);
  expect(
    logoLines(logos)
      .map((line) => line.join(''))
      .join(' '),
  ).toBe(lines);
});
