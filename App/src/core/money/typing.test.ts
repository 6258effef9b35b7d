import { expect, test } from 'vitest';
import { formatKeyboardInput, typeAmount, typeNumber } from './typing';

test('typing groups the digits and keeps the point and zeros that are still in the making', () => {
  const fields: string[] = [];
  for (const key of '0123456.70.9x')
    fields.push(formatKeyboardInput((fields.at(-1) ?? '') + key, { precision: 2 }));
  expect(fields).toEqual(
    ['0', '1', '12', '123', '1,234', '12,345', '1,23,456', '1,23,456.', '1,23,456.7', '1,23,456.70'].concat(
      Array(3).fill('1,23,456.70'),
    ),
  );
});

test.each([
  ['', {}, ''],
  ['₹', {}, ''],
  ['.5', {}, '.5'],
  ['₹12,3456', {}, '1,23,456'],
  ['₹1,23,456.70', {}, '1,23,456.70'],
  ['Rs. 1,234.50', {}, '1,234.50'],
  ['12e', {}, '12'],
  ['1e2', {}, '12'],
  ['12.5', { precision: 0 }, '12.'],
  [12.5, { precision: 0 }, '12'],
  ['-500', {}, ''],
  [-500, {}, ''],
  [25.025, {}, '25.025'],
  [191.046, { precision: 2 }, '191.04'],
  [1e-7, {}, '0.0000001'],
  ['1e-7', {}, '0.0000001'],
  ['1234', { stripSymbols: false }, '₹1,234'],
  ['', { stripSymbols: false }, ''],
])('%j with %j shows "%s"', (text, options, shown) => {
  expect(formatKeyboardInput(text, options)).toBe(shown);
});

test.each([
  // text before, text after one change, limits, text that the field then shows
  ['1,234', '1,2345', {}, '12,345'],
  ['1,23,456', '1,923,456', {}, '19,23,456'],
  ['1,23,456', '1,3,456', {}, '13,456'],
  ['1,23,456', '1,23456', {}, '12,456'],
  ['12', '1e2', {}, '12'],
  ['500', '-500', {}, '500'],
  ['12', '1 2', {}, '12'],
  ['12.5', '1.2.5', { precision: 2 }, '12.5'],
  ['12', '12.', {}, '12.'],
  ['12.', '12.5', {}, '12.'],
  ['1,234', '1.,234', { precision: 2 }, '1,234'],
  ['1,234', '1,2.34', { precision: 2 }, '12.34'],
  ['1.23', '1.234', { precision: 2 }, '1.23'],
  ['12,345.5', '12,345.', { precision: 2 }, '12,345'],
  ['12,345', '12,3456', { maxLength: 6 }, '12,345'],
  ['', '₹1,23,456.70', { precision: 2, maxLength: 12 }, '1,23,456.70'],
  ['', '₹1,23,456.70', { precision: 2, maxLength: 8 }, ''],
  ['12,34,567', '99999999', { maxLength: 9 }, '12,34,567'],
  ['12,34,567', '12,34,56', { maxLength: 5 }, '1,23,456'],
  ['', 'Rs. 500/-', {}, '500'],
  ['', '0.5 BTC', { precision: 8 }, '0.5'],
  ['1,234', '12,34,567', {}, '12,34,567'],
  ['', ' ₹ 1 23 456\n', {}, '1,23,456'],
  // what is no amount is not made into one
  ['', '1e9', {}, ''],
  ['', '500-1000', {}, ''],
  ['', '₹5 Lakh', {}, ''],
  ['', '12abc34', {}, ''],
  ['', '500 500', {}, ''],
  ['', '100\n200', {}, ''],
  ['', '₹500 ₹20', {}, ''],
  ['', '12,5', { precision: 2 }, ''],
  ['', '0,001', { precision: 8 }, ''],
  ['500', '1.000.000', { precision: 2 }, '500'],
])('%j changed to %j with %j shows %j', (shown, typed, limits, next) => {
  expect(typeAmount(shown, typeNumber(shown, typed), limits)).toBe(next);
});

test.each([
  // text before, text after one change, what the browser tells about it, text that the field then shows
  ['12,345', '12345', { isForward: true }, '1245'],
  ['2,500', '2500', { inserted: '2500' }, '2500'],
  ['12,500', '12,5', { inserted: '5' }, '12,5'],
  ['12,500', '12,5', { inserted: '12,5' }, '12,500'],
])('%j changed to %j by %j is %j', (shown, typed, edit, next) => {
  expect(typeNumber(shown, typed, edit)).toBe(next);
});
