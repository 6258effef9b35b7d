import { expect, test } from 'vitest';
import { placeOf, stopAt, stopsOf } from './stops';

test.each([
  // the last step may end before the largest value
  {
    min: 1000,
    max: 2400,
    step: 500,
    places: [0, 0.3, 0.74, 0.76, 1],
    values: [1000, 1500, 1500, 2000, 2000],
  },
  // half way between two values the first one counts; a finger may leave the track
  { min: 0, max: 200, step: 100, places: [-1, 0.25, 0.26, 0.75, 7], values: [0, 0, 100, 100, 200] },
  { min: 0, max: 1, step: 0.1, places: [0.3, 0.7], values: [0.3, 0.7] },
  { min: 0, max: 10, step: 0, places: [0.123], values: [1.23] },
  { min: 0, max: 10, step: -5, places: [0.123], values: [1.23] },
  { min: 5, max: 5, step: 1, places: [0, 1], values: [5, 5] },
])('from $min to $max by $step', ({ min, max, step, places, values }) => {
  const stops = stopsOf(min, max, step);
  expect(places.map((place) => stopAt(place, stops))).toEqual(values);
  expect(placeOf(min, stops)).toBe(0);
  expect(placeOf(stops.last, stops)).toBe(max > min ? 1 : 0);
});
