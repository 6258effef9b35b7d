import { expect, test } from 'vitest';
import { positionIn } from './range';

test.each([
  [100, 200, 150, 50],
  ['1,00,000', '2,00,000', '₹1,25,000', 25],
  [100, 200, 100, 0],
  [100, 200, 250, 100],
  [100, 200, 50, 0],
  [100, 100, 120, 100],
  [100, 100, 80, 0],
  [100, 100, 100, undefined],
  [100, undefined, 100, undefined],
  ['--', 200, 100, undefined],
])('between %s and %s, %s stands at %s percent', (low, high, current, position) => {
  expect(positionIn(low, high, current)).toBe(position);
});
