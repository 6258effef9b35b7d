import { expect, test } from 'vitest';
import { formatKeyboardInput } from './typing';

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
  ['1000.50', { precision: 0 }, '1,000'],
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
