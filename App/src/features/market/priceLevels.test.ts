import { expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { getCoinPerformanceData, getSupportResistanceValues } from './priceLevels';

test.each([
  [150, [100, 200]],
  ['₹350', [200, 300]],
  [50, [100, 200]],
  [200, [200, 300]],
  [300, [200, 300]],
  [undefined, ['N/A', 'N/A']],
])('the levels around %s', (price, [support, resistance]) => {
  onlyEntries({ supportResistanceValues: [100, 200, 300] });
  getSupportResistanceValues(price);
  expect(entries()).toMatchObject({ support, resistance });
});

test('the range of the day widens when the price leaves it, also for prices with commas', () => {
  onlyEntries({});
  const range = { coinPerformanceLowestPrice: '9,000', coinPerformanceHighestPrice: '10,000' };
  getCoinPerformanceData({ ...range, currentCoinLtp: '9,500' });
  getCoinPerformanceData({ currentCoinLtp: 1 });
  expect(entries()).toEqual({});
  getCoinPerformanceData({ ...range, currentCoinLtp: '10,001.5' });
  expect(entries()).toEqual({ coinPerformanceHighestPrice: '10,001.5' });
});
