import { expect, test } from 'vitest';
import {
  add,
  compare,
  cutAmount,
  divide,
  multiply,
  percentOf,
  raiseAmount,
  roundAmount,
  subtract,
} from './decimal';

test.each([
  [add(0.1, 0.2), '0.3'],
  [add('₹1,000.50', -0.5, undefined, '--'), '1000'],
  [add(), '0'],
  [subtract(100.1, 100), '0.1'],
  [subtract(250.02, 250), '0.02'],
  [subtract(1, '1.50'), '-0.5'],
  [multiply(187.3, 1.02), '191.046'],
  [multiply('0.12345678', '56,12,345.10'), '692882.054294778'],
  [multiply(-1e-7, 3), '-0.0000003'],
  [multiply(1e21, 10), '10000000000000000000000'],
  [divide(-1, 3), '-0.333333333333'],
  [divide(5, 0), '0'],
  [percentOf(5, 40), '12.5'],
  [percentOf(5, ''), '0'],
])('exactly %s', (result, exact) => {
  expect(result).toBe(exact);
});

test('amounts compare by value, however they are written', () => {
  const amounts = ['1,000', '₹20', -3, '20.01', 0.5];
  expect(amounts.sort(compare)).toEqual([-3, 0.5, '₹20', '20.01', '1,000']);
  expect(compare('12.50', 12.5)).toBe(0);
});

test.each([
  // amount, decimals, cut, rounded, raised
  [1.15, 1, '1.1', '1.2', '1.2'],
  [1.005, 2, '1', '1.01', '1.01'],
  [0.091, 2, '0.09', '0.09', '0.1'],
  [-0.004, 2, '0', '0', '-0.01'],
  [-12.345, 2, '-12.34', '-12.35', '-12.35'],
  ['999.999', 0, '999', '1000', '1000'],
  ['12.50', 2, '12.5', '12.5', '12.5'],
  [1e-7, 8, '0.0000001', '0.0000001', '0.0000001'],
  ['--', 2, '', '', ''],
])('%s to %i decimals', (amount, decimals, ...expected) => {
  expect([cutAmount, roundAmount, raiseAmount].map((shorten) => shorten(amount, decimals))).toEqual(expected);
});

test('no paisa is lost in any amount up to 1000', () => {
  for (let paise = 0; paise < 100_000; paise++) {
    const amount = paise / 100;
    if (cutAmount(amount, 2) !== String(amount)) expect(cutAmount(amount, 2)).toBe(String(amount));
  }
});
