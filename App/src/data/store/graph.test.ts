import { expect, test } from 'vitest';
import { seriesOf } from './graph';

test.each([
  // asset class, points, points of the curve, drawn as a curve
  ['USST', ['1,1', '2,2'], ['1,1', '2,2', '2,2', '2,2'], true],
  ['USST', ['1,1'], ['1,1', '1,1', '1,1'], false],
  ['USST', ['1,1', '1,1'], ['1,1', '1,1', '1,1', '1,1'], false],
  ['USST', ['1,1', '2,2', '3,3'], ['1,1', '2,2', '3,3', '3,3', '3,3'], false],
  ['USST', [], [], false],
  ['CRYPTO', ['1,1', '2,2'], ['1,1', '2,2'], false],
])('%s series of %j', (assetType, price_list, prices, curved) => {
  const answer = Object.freeze({ price_list: Object.freeze(price_list), max_price: 3 });
  const series = seriesOf(answer, 'week', assetType);
  expect(series.prices.week).toEqual({ prices, max_price: 3, min_price: 0, change_percent: 0 });
  expect(series.prices.day).toEqual({ prices: [] });
  expect(series.interpolationNeededForUSStocks).toBe(curved);
});
