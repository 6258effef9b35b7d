import { expect, test } from 'vitest';
import { readChange } from './change';

test.each([
  ['-2.50', 'down 2.50%'],
  [3, 'up 3.00%'],
  [0, 'up 0.00%'],
  ['0.00', 'up 0.00%'],
  [-0.004, 'down 0.00%'],
  ['-0.00', 'down 0.00%'],
  [1.23456, 'up 1.23%'],
  ['1,234.5%', 'up 1,234.50%'],
  [null, undefined],
  ['--', undefined],
])('a change of %s goes %s', (value, told) => {
  const change = readChange(value);
  expect(change && `${change.isUp ? 'up' : 'down'} ${change.text}`).toBe(told);
});

test('with isZeroUp false, a change of 0 counts as a fall', () => {
  expect([0, '0.00', -0.004, 0.01].map((value) => readChange(value, false)?.isUp)).toEqual([
    false,
    false,
    false,
    true,
  ]);
});
