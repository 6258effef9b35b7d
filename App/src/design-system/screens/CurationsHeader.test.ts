/*
 * Checks when the header starts to be held back: 300 high, it moves only beyond 220, so 400 gives
 * 180.
 */
import { expect, test } from 'vitest';
import { pinnedBy } from './CurationsHeader';

test.each([
  [150, 0, 0],
  [220, 300, 0],
  [400, 300, 180],
])('scrolled by %d, a header of %d is moved by %d', (scrolled, height, moved) => {
  expect(pinnedBy(scrolled, height)).toBe(moved);
});
