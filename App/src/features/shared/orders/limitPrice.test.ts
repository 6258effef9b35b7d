import { expect, test } from 'vitest';
import type { CurrencyOptions } from '@/core/money/format';
import { judgePrice, priceAt } from './limitPrice';

const range = { inputRangeMin: '28,06,172.55', inputRangeMax: '84,18,517.65' };
const bare = { precision: 2, stripSymbols: true };

test.each<[price: string, format: CurrencyOptions, isFine: boolean, error: string]>([
  ['28,06,172.55', {}, true, ''],
  ['84,18,517.65', {}, true, ''],
  ['28,06,172.54', {}, false, 'Min limit price: ₹28,06,172.55'],
  ['84,18,517.66', bare, false, 'Max limit price: 84,18,517.65'],
  ['84,18,517.66', { currency: 'USD' }, false, 'Max limit price: $84,18,517.65'],
  ['', {}, false, ''],
  ['0.0', {}, false, ''],
])('whether the limit price "%s" with the format %j is accepted: %s %s', (price, format, isFine, error) => {
  expect(judgePrice(price, range, format)).toEqual({ isFine, error });
});

test('a picked price is a percentage of the current price', () => {
  expect([priceAt(100, 0.98, 2), priceAt(5612345.1, 1.02, 2), priceAt(0.001524, 0.98, 7)]).toEqual([
    '98',
    '5724592',
    '0.0014935',
  ]);
});
