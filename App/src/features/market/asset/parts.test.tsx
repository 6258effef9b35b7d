/*
 * Checks how a route is turned into an asset, and which text the price header, the sheet of locked
 * amounts and the statistics show. Tests that depend on stored data write it first and then render
 * through `words`. The store is shared, so it is cleared before each test to keep one row's prices
 * or holdings out of the next.
 */
import { render } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { AnyRecord } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { clearStore } from '@/data/store/store';
import { Connected } from '@/testing/screen';
import { AssetStatistics, type AssetStatisticsProps } from './AssetStatistics';
import { LockedSheet } from './LockedSheet';
import { PriceHeader } from './PriceHeader';
import { type AssetParams, assetIn } from './route';

beforeEach(clearStore);

test.each<[AssetParams | undefined, object]>([
  [undefined, { symbol: 'btc', assetType: 'CRYPTO' }],
  [
    { symbol: 'ETH', assetType: 'Crypto' },
    { symbol: 'eth', assetType: 'CRYPTO' },
  ],
  [
    { navigation: 'ASSET', params: { symbol: 'eth' } },
    { symbol: 'eth', assetType: 'CRYPTO' },
  ],
  [
    { symbol: 'AAPL', assetType: 'USST' },
    { symbol: 'AAPL', assetType: 'USST', isCoin: false },
  ],
])('the route %o leads to %o', (params, asset) => {
  // Only the listed fields are compared, so a row need not mention the name or the logo.
  expect(assetIn(params)).toMatchObject(asset);
});

/**
 * Reads the whole body instead of the rendered container, so text that a component mounts
 * elsewhere in the document counts too.
 */
const words = (element: React.ReactElement) => {
  render(element, { wrapper: Connected });
  return document.body.textContent;
};

// `isLTP` switches both the label and the figure, from `buy_rate` to `ltp_rate`. Without any rate
// the header shows `--`.
test.each<[string, AnyRecord, string]>([
  ['asked for', { buy_rate: '1,010', ltp_rate: '990' }, 'Bitcoin Price₹1,010'],
  ['last paid', { buy_rate: '1,010', ltp_rate: '990', isLTP: true }, 'Last Traded Price₹990'],
  ['unknown', {}, 'Bitcoin Price--'],
])('the header tells which price it shows: the one %s', (_, btc, shown) => {
  setEntries({ allCoins: { btc } });
  expect(words(<PriceHeader symbol="btc" name="Bitcoin" />)).toBe(shown);
});

// The stored range is 900 to 1000. The live price of 1,010 lies above it, so it becomes the high,
// while the low stays at 900.
test('a live price outside the range of the chart widens that range', () => {
  setEntries({ allCoins: { btc: { buy_rate: '1,010' } } });
  put('graph', { timeIndexHighLow: { lowPrice: '900', highPrice: '1000', graphType: '1W' } });
  const header = <PriceHeader symbol="btc" name="Bitcoin" given={{ isHighLowVisible: true }} />;
  expect(words(header)).toBe('Bitcoin Price₹1,010High ₹1,010Low ₹900');
});

// The parts add up, 1.5 + 0.5 = 2, and a missing part or a missing holding counts as 0.
test.each([
  [{ blocked_balance_stake: '1.5', blocked_balance_order: '0.5' }, '2 BTC'],
  [{ blocked_balance_order: '0.5' }, '0.5 BTC'],
  [undefined, '0 BTC'],
])('for the holding %o the sheet shows %s as locked', (btc, locked) => {
  setEntries({ portfolioData: { portfolio_balance: { btc } } });
  put('localState', { portfolioStakBottomSheet: true });
  expect(words(<LockedSheet symbol="btc" isCoin />)).toContain(locked);
});

// An empty text and the number 0 are left out, but the text '0' is shown. 1234567 becomes 12.3L,
// in lakhs of 100,000, and a volume that is no number appears unchanged. The figures keep a fixed
// order, so the close comes before the volume even when given after it.
test.each<[AssetStatisticsProps['data'], string]>([
  [{ open: 12, ucl: '14' }, '12Open14Upper Circuit'],
  [{ vol: 1234567, low: 0, high: '' }, '12.3LVolume'],
  [{ vol: 'abc', close: '0' }, '0CloseabcVolume'],
  [undefined, ''],
])('the statistics of %o', (data, shown) => {
  expect(words(<AssetStatistics data={data} />)).toBe(shown);
});
