import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { boundsOf, isOffered, type Part, turned, within } from './dateWheels';

test.each<[string, Part, number, string]>([
  ['2026-01-31', 'month', 1, '2026-02-28'],
  ['2024-02-29', 'year', 2025, '2025-02-28'],
  ['2026-02-10', 'date', 31, '2026-02-28'],
  ['2026-12-31', 'month', 0, '2026-01-31'],
])('%s with the %s turned to %i is %s', (date, part, value, next) => {
  expect(turned(dayjs(date), part, value).format('YYYY-MM-DD')).toBe(next);
});

test('a date beyond a limit becomes that limit, and the last day counts as a whole', () => {
  const bounds = boundsOf('2021-06-15', '2026-03-10');
  const dates = ['2020-01-01', '2023-05-05', '2026-03-10T18:00', '2026-03-11'];
  expect(dates.map((date) => within(dayjs(date), bounds).format('YYYY-MM-DD'))).toEqual([
    '2021-06-15',
    '2023-05-05',
    '2026-03-10',
    '2026-03-10',
  ]);
});

test('only entries that lead to a date within the limits are offered', () => {
  const offered = (date: string, part: Part, values: number[]) =>
    values.filter((value) => isOffered(dayjs(date), part, value, boundsOf('2021-06-15', '2026-03-10')));
  expect(offered('2026-03-05', 'month', [0, 2, 3])).toEqual([0, 2]);
  expect(offered('2026-03-05', 'date', [1, 10, 11])).toEqual([1, 10]);
  expect(offered('2021-07-01', 'month', [4, 5, 6])).toEqual([5, 6]);
  expect(offered('2022-02-01', 'date', [28, 29])).toEqual([28]);
});
