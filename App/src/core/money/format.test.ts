import { expect, test } from 'vitest';
import { abbreviate, formatChangePercent, formatCurrency, formatUnrealizedGain, groupIndian } from './format';

test.each([
  [999, '999'],
  [1000, '1,000'],
  [100000, '1,00,000'],
  ['12345678.90', '1,23,45,678.90'],
  [-123, '-123'],
  [-123456.7, '-1,23,456.7'],
  [1e-7, '0.0000001'],
  [undefined, ''],
])('%s grouped is "%s"', (amount, text) => {
  expect(groupIndian(amount)).toBe(text);
});

const plain = { stripSymbols: true, stripTrailingZeros: true };

test.each([
  [0, {}, '₹0.00'],
  [1234.567, {}, '₹1,234.56'],
  ['1,23,456.70', {}, '₹1,23,456.70'],
  [-123456.7, {}, '-₹1,23,456.70'],
  [-0.001, {}, '₹0.00'],
  [1234.5, { precision: 0 }, '₹1,234'],
  [12.5, plain, '12.5'],
  [-1200, plain, '-1,200'],
  [12.5, { stripTrailingZeros: true }, '₹12.50'],
  [-12, { stripTrailingZeros: true }, '-₹12'],
  [12, { currency: 'USD' }, '$12.00'],
  [0.12345678, { currency: '' }, '0.12345678'],
  [0.12345678, { currency: '', precision: 4 }, '0.1234'],
  [-12.5, { currency: '$' }, '-$12.50'],
  [5, { currency: 'constructor' }, 'constructor5.00'],
  ['--', {}, ''],
  [undefined, {}, ''],
])('%s with %j is money as "%s"', (amount, options, text) => {
  expect(formatCurrency(amount, options)).toBe(text);
});

test.each([
  [0, {}, '0'],
  [999.999, {}, '999.99'],
  [1000, {}, '1K'],
  [99999, {}, '99.9K'],
  [9999999, {}, '99.9L'],
  [10000000, {}, '1Cr'],
  [123456789, {}, '12.3Cr'],
  [15e11, {}, '1,50,000Cr'],
  [-115000, { currency: 'INR', precision: 2 }, '-₹1.15L'],
  [26500, { currency: 'INR', precision: 2 }, '₹26.5K'],
  [568.5, { currency: 'USD', precision: 2 }, '$568.50'],
  [undefined, {}, ''],
])('%d with %j in short is "%s"', (amount, options, text) => {
  expect(abbreviate(amount, options)).toBe(text);
});

test('a gain has two decimals, cut, and a sign on demand', () => {
  const gains = [12.345, -12.3, 7, -0.5, -0.004, undefined, '--'];
  expect(gains.map((gain) => formatUnrealizedGain(gain))).toEqual([
    '12.34',
    '12.30',
    '7.00',
    '0.50',
    '0.00',
    '0.00',
    '0.00',
  ]);
  expect([-12.3, -0.5, -0.004].map((gain) => formatUnrealizedGain(gain, false))).toEqual([
    '-12.30',
    '-0.50',
    '0.00',
  ]);
});

test.each([
  [-1.5, '1.50%'],
  ['2.5', '2.50%'],
  [-0.005, '0.01%'],
  [1.005, '1.01%'],
  [0, '0.00%'],
  [null, '0.00%'],
  ['', '0.00%'],
  [undefined, 'Not a valid percent'],
  ['n/a', 'Not a valid percent'],
  [5 / 0, 'Not a valid percent'],
])('a change of %s reads %s', (change, text) => {
  expect(formatChangePercent(change)).toBe(text);
});
