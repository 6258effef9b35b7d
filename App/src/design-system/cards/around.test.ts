import { expect, test } from 'vitest';
import { nearestPlace, placesAround } from './around';

test('places go around the middle counterclockwise, starting at the top', () => {
  const sides = placesAround(4, 120).map(({ x, y }) => `${x} ${y}`);
  expect(sides).toEqual(['0 -120', '-120 0', '0 120', '120 0']);
});

test.each([
  ['on a place', 0, -120, 0],
  ['between two, nearer to the second', -60, -100, 1],
  ['between two, nearer to the first', -25, -118, 0],
  ['in the middle', 0, 0, -1],
  ['outside', 0, -200, -1],
])('a finger %s chooses the nearest place within reach', (_, x, y, place) => {
  // eight of them are so close that a finger is in reach of two
  expect(nearestPlace(placesAround(8, 120), { x, y })).toBe(place);
});
