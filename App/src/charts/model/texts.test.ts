import { expect, test } from 'vitest';
import { parseSeries } from './points';
import { momentText, priceLabel, priceText, timeLabel } from './texts';

test('points are read in seconds and in milliseconds, and left out without a price or a time', () => {
  const seconds = parseSeries(['5423100.5,1727427600', '0,1727427900.25', '', '99.5', 'x,1727428000', null]);
  expect(seconds).toEqual([
    { price: 5423100.5, time: 1727427600000 },
    { price: 0, time: 1727427900250 },
  ]);
  expect(parseSeries(['101.5,1727427600000'])).toEqual([{ price: 101.5, time: 1727427600000 }]);
});

test.each([
  [1234567.891, undefined, '₹12,34,567.891'],
  [1234567.891, 2, '₹12,34,567.89'],
  [100000, undefined, '₹1,00,000'],
  [999.5, 2, '₹999.50'],
  [0.123456, 5, '₹0.12346'],
  [-1234.5, 1, '-₹1,234.5'],
])('the cursor shows %d with %s decimals as %s', (price, decimals, text) => {
  expect(priceText(price, { symbol: '₹', decimals })).toBe(text);
});

test('times are written in the time zone of the user', () => {
  const moment = (...parts: [number, number, number, number, number]) => new Date(...parts).getTime();
  expect(momentText(moment(2024, 2, 4, 10, 30), true)).toBe('4 MAR 24, 10:30 am');
  expect(momentText(moment(2005, 0, 5, 0, 5), true)).toBe('5 JAN 05, 12:05 am');
  expect(momentText(moment(2025, 0, 1, 1, 0), false)).toBe('1 JAN 2025');
  expect(timeLabel(moment(2024, 2, 4, 12, 30), 'DAY')).toBe('12:30 pm');
  expect(timeLabel(moment(2024, 2, 4, 12, 30), 'WEEK')).toBe('04/03');
  expect(timeLabel(moment(2024, 2, 4, 12, 30), 'YEAR')).toBe('03/2024');
  expect(timeLabel(moment(2024, 2, 4, 12, 30), 'DECADE')).toBe('');
});

/** All labels of a scale, from the highest price to the lowest. */
const labels = (max: number, min: number, steps: number) => {
  const step = (max - min) / steps;
  return Array.from({ length: steps + 1 }, (_, i) => priceLabel(max - i * step, step, max)).join(' ');
};

test.each([
  [1000, 100, 3, '1.00K 700.00 400.00 100.00'],
  [2, 0.5, 5, '2.00 1.70 1.40 1.10 0.80 0.50'],
  [0.01, 0.001, 5, '0.01000 0.00820 0.00640 0.00460 0.00280 0.00100'],
  [150000, 90000, 5, '1.50L 1.38L 1.26L 1.14L 1.02L 90.00K'],
  [30000000, 9000000, 2, '3.00Cr 1.95Cr 90.00L'],
  [0.8, 0, 4, '0.80000 0.60000 0.40000 0.20000 '],
  // two decimals would call both 2.93K
  [2934, 2928, 2, '2.934K 2.931K 2.928K'],
])('the price labels of a chart from %d to %d', (max, min, steps, text) => {
  expect(labels(max, min, steps)).toBe(text);
});
