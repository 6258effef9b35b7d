/*
 * Checks the pixel layout for mixed, rising, falling, all-zero and unreadable changes.
 */
import { expect, test } from 'vitest';
import { layOut } from './Bars';

// With 4, -2 and '1', each direction gets 100 pixels, so -2 becomes -2 / 4 * 100 = -50.
test.each([
  [[4, -2, '1'], { up: 100, down: 100, heights: [100, -50, 25] }],
  [[3, 1.5, 0], { up: 200, down: 0, heights: [200, 100, 0] }],
  [['-1,000.5%', -500.25], { up: 0, down: 200, heights: [-200, -100] }],
  [[0, 0], { up: 200, down: 0, heights: [0, 0] }],
  [['--'], { up: 200, down: 0, heights: [0] }],
])('bars of %j share 200 pixels', (changes, expected) => {
  expect(
    layOut(
      changes.map((percentChange) => ({ percentChange })),
      200,
    ),
  ).toEqual(expected);
});
