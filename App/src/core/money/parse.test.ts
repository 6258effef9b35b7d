import { expect, test } from 'vitest';
import { firstAmountIn, parseAmount } from './parse';

test.each([
  [12.5, 12.5],
  [0, 0],
  ['12.5', 12.5],
  ['1,23,456.70', 123456.7],
  ['₹1,23,456.70', 123456.7],
  ['-₹ 500', -500],
  ['$-12', -12],
  ['- ₹8.05', -8.05],
  ['+1,000', 1000],
  ['1,234.5%', 1234.5],
  [' .5 ', 0.5],
  ['12.', 12],
  ['007', 7],
  ['1e-7', 1e-7],
  ['1.5E+21', 1.5e21],
  ['12.34e1', 123.4],
])('%j is the amount %d', (value, amount) => {
  expect(parseAmount(value)).toBe(amount);
});

test.each([
  '',
  ' ',
  '.',
  '-',
  '₹',
  '--',
  '12abc',
  '1.2.3',
  '0x10',
  'NaN',
  '1e9999999',
  Number.NaN,
  Number.POSITIVE_INFINITY,
  null,
  undefined,
  true,
  [5],
])('%j is no amount', (value) => {
  expect(parseAmount(value)).toBeUndefined();
});

test.each([
  ['₹1,00,000 in 24 hours', 100_000],
  ['₹100 (24x7)', 100],
  ['Rs.500.50 a day', 500.5],
  [250, 250],
  ['nothing today', 0],
  [null, 0],
])('the first amount in "%s" is %s', (text, amount) => {
  expect(firstAmountIn(text)).toBe(amount);
});
