import { expect, test } from 'vitest';
import { directionOf, readChange, spokenChange } from './change';

test.each<[value: unknown, told: string | undefined, isRise?: boolean]>([
  ['-2.50', 'Down 2.50%'],
  [3, 'Up 3.00%'],
  ['1,234.5%', 'Up 1,234.50%'],
  [0.005, 'Up 0.01%'],
  [0, '0.00%'],
  [-0.004, '0.00%'],
  ['-0.00', '0.00%'],
  ['2.50', 'Down 2.50%', false],
  ['-2.50', 'Up 2.50%', true],
  [0.004, '0.00%', false],
  [null, undefined],
  ['--', undefined, true],
])('a change of %s reads %s', (value, told, isRise) => {
  const change = readChange(value, isRise);
  expect(change && spokenChange(change)).toBe(told);
});

test('a gain of less than half a paisa has no direction', () => {
  expect(['-₹0.004', '₹0.005', '-₹1,200', ''].map(directionOf)).toEqual([0, 1, -1, undefined]);
});
