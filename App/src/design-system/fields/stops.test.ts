/*
 * Checks the slider arithmetic without drawing a slider. Each row of the table builds its stops
 * once and sends several places on the track through them; a second test covers the arrow keys.
 */
import { expect, test } from 'vitest';
import { keyStep, placeOf, stopAt, stopsOf } from './stops';

// In the first row, 0.53 of the way is 1742, nearer to 1500, while 0.54 is 1756 and goes to 2000.
test.each([
  // the last step may be shorter
  {
    min: 1000,
    max: 2400,
    step: 500,
    places: [0, 0.3, 0.53, 0.54, 0.85, 0.86, 1],
    values: [1000, 1500, 1500, 2000, 2000, 2400, 2400],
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
  // With min equal to max the track has no length, so the place is 0 and nothing is divided by
  // zero.
  expect(placeOf(max, stops)).toBe(max > min ? 1 : 0);
});

test('an arrow key misses no stop on the way back from the largest value', () => {
  const stops = stopsOf(500, 10_250, 500);
  expect([10_250, 10_000].map((value) => value - keyStep(value, stops))).toEqual([10_000, 9500]);
});
