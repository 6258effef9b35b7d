import { expect, test } from 'vitest';
import { ordinal, readDate } from './dates';

test.each(['2024-01-05', '05/01/2024', '05-01-2024', '5 Jan 2024', 'Jan 5, 2024', 'January 5, 2024'])(
  '%s is the fifth of January',
  (text) => expect(readDate(text).format('YYYY-MM-DD')).toBe('2024-01-05'),
);

test('a text that is no real date is not valid', () => {
  expect(['31/02/2024', '02/13/2024', 'Select', ''].some((text) => readDate(text).isValid())).toBe(false);
});

test('days of the month get their endings', () => {
  expect([1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 30, 31].map(ordinal).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 30th 31st',
  );
});
