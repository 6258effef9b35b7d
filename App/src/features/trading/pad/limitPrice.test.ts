/*
 * Checks that both ends of the price range are allowed, and that an empty or zero price is refused
 * without a message.
 */
import { expect, test } from 'vitest';
import { judgePrice, priceAt } from './limitPrice';

const range = { inputRangeMin: '28,06,172.55', inputRangeMax: '84,18,517.65' };

test.each([
  ['28,06,172.55', true, true, ''],
  ['84,18,517.65', true, true, ''],
  ['28,06,172.54', true, false, 'Min limit price: ₹28,06,172.55'],
  ['84,18,517.66', false, false, 'Max limit price: 84,18,517.65'],
  ['', true, false, ''],
  ['0.0', true, false, ''],
])('for "%s" (a purchase: %s) an order can wait: %s %s', (price, isBuy, isFine, error) => {
  expect(judgePrice(price, range, isBuy, 2)).toEqual({ isFine, error });
});

test('a price is picked as a part of the one of now', () => {
  // Digits beyond the precision are dropped: 5612345.1 × 1.02 is 5724592.002, which leaves 5724592
  // at two decimals.
  expect([priceAt(100, 0.98, 2), priceAt(5612345.1, 1.02, 2), priceAt(0.001524, 0.98, 7)]).toEqual([
    '98',
    '5724592',
    '0.0014935',
  ]);
});
