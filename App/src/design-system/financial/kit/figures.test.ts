import { expect, test } from 'vitest';
import { isLong, money, signedRupees } from './figures';

test.each([
  ['2,22,411', undefined, '₹2,22,411'],
  [5612345.1, undefined, '₹56,12,345.1'],
  ['₹4,500.20', undefined, '₹4,500.20'],
  [12.5, '$', '$12.5'],
  [-1200, undefined, '-₹1,200'],
  ['1.2L', undefined, '₹1.2L'],
  [0, undefined, '₹0'],
  // an amount keeps a currency and a grouping that it already has
  ['$187.30', undefined, '$187.30'],
  ['₹2,500', '', '₹2,500'],
  ['-$12.50', '₹', '-$12.50'],
  ['0.5 BTC', undefined, '0.5 BTC'],
  ['12,345,678', '$', '$12,345,678'],
  [1234567, 'USD', '$1,234,567'],
  [-1234567.5, '$', '-$1,234,567.5'],
  [8.9e-7, '', '0.00000089'],
  ['₹--', undefined, '--'],
  [undefined, undefined, '--'],
])('%s in %s is shown as %s', (value, currency, text) => {
  expect(money(value, currency)).toBe(text);
});

test.each([
  [['₹99,999.50'], false],
  [['₹1,23,456.70'], true],
  [['₹500', '₹1,23,456.70'], false],
  [['₹12,45,678.90', 1234567.5], true],
  [['₹1,23,456.70', undefined], false],
])('%j are long: %s', (amounts, long) => {
  expect(isLong(...amounts)).toBe(long);
});

test('gains in rupees are rounded and grouped, and none is "-0"', () => {
  expect([125.4, 125000, -3.456, -0.004, undefined].map(signedRupees)).toEqual([
    '+₹125.40',
    '+₹1,25,000.00',
    '-₹3.46',
    '₹0',
    '--',
  ]);
});
