import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { BarChart, barHeights } from './BarChart';
import { slicesOf } from './PieChart';

test.each([
  [
    [10, 5, 2.5],
    [160, 80, 40],
  ],
  [
    [3, 2, 1],
    [160, 106, 53],
  ],
  [
    [0, 0],
    [0, 0],
  ],
  [
    [-4, undefined, 8],
    [0, 0, 160],
  ],
])('bars of %j', (values, heights) => expect(barHeights(values, 160)).toEqual(heights));

test('a bar chart does not change the data that it is given', () => {
  const chartData = Object.freeze([Object.freeze({ percentChange: '12.50', name: 'Gold' })]);
  render(<BarChart chartData={chartData} />);
  screen.getByRole('img', { name: 'Gold ~12.5%' });
});

test.each([
  [
    [60, 30, 10],
    [0, 0.6, 0.9],
    [0.6, 0.3, 0.1],
  ],
  [
    [-5, 2, Number.NaN, 2],
    [0, 0, 0.5, 0.5],
    [0, 0.5, 0, 0.5],
  ],
  [
    [0, 0],
    [0, 0],
    [0, 0],
  ],
])('slices of %j', (values, starts, lengths) => {
  const slices = slicesOf(values);
  expect(slices.map(({ start }) => start)).toEqual(starts.map((start) => expect.closeTo(start)));
  expect(slices.map(({ length }) => length)).toEqual(lengths);
});
