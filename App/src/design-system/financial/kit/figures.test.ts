import { expect, test } from 'vitest';
import { money, readChange } from './figures';

test.each([
  ['2,22,411', undefined, '₹2,22,411'],
  [5612345.1, undefined, '₹56,12,345.1'],
  ['₹4,500.20', undefined, '₹4,500.20'],
  [12.5, '$', '$12.5'],
  [-1200, undefined, '-₹1,200'],
  ['1.2L', undefined, '₹1.2L'],
  [0, undefined, '₹0'],
  ['₹--', undefined, '--'],
  [undefined, undefined, '--'],
])('%s in %s is shown as %s', (value, currency, text) => {
  expect(money(value, currency)).toBe(text);
});

test.each([
  ['-2.50', 'down 2.50%'],
  [3, 'up 3.00%'],
  [0, 'up 0.00%'],
  ['0.00', 'up 0.00%'],
  [-0.004, 'up 0.00%'],
  [1.23456, 'up 1.23%'],
  ['1,234.5%', 'up 1,234.50%'],
  [null, undefined],
  ['--', undefined],
])('a change of %s goes %s', (value, told) => {
  const change = readChange(value);
  expect(change && `${change.isUp ? 'up' : 'down'} ${change.text}`).toBe(told);
});
