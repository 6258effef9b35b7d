import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { appendEntry, entries, setEntries } from '@/data/store/entries';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { useUsStocksRealtime } from '@/features/stocks/usStockRows';
import { currentState } from '@/sdui/kit/actionValues';
import { install } from '@/sdui/kit/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected, onScreen } from '@/testing/screen';
import { AssetCardLite, type LiteAsset } from './AssetCardLite';
import { useAssetRealtime } from './listHooks';

vi.mock('@/design-system/basics/CoinIcon', () => ({ CoinIcon: vi.fn(() => null) }));

const show = (...assets: LiteAsset[]) =>
  render(
    <Connected>
      {assets.map((attributes) => (
        <AssetCardLite key={attributes.coinSymbol} item={{ attributes }} />
      ))}
    </Connected>,
  );
const tick = (symbol: string, price: object) => act(() => appendEntry('allCoins', { [symbol]: price }));

test('a new price only changes the figures, and no row is drawn again', () => {
  onlyEntries({ allCoins: {} });
  show(
    { coinSymbol: 'btc', price: '56,00,000', percentChange: 0 },
    { coinSymbol: 'eth', price: '2,85,000', percentChange: -1 },
  );
  const before = document.body.textContent;
  expect(before).toContain('₹56,00,000');
  expect(before).toContain('0.00%');
  const drawn = vi.mocked(CoinIcon).mock.calls.length;
  tick('btc', { buy_rate: '56,12,345.10', change_day: 1.25 });
  expect(screen.getByText('₹56,12,345.10')).toBeTruthy();
  expect(screen.getByText('1.25%')).toBeTruthy();
  expect(screen.getByText('₹2,85,000')).toBeTruthy();
  expect(vi.mocked(CoinIcon).mock.calls.length).toBe(drawn);
});

test('a row opens its page, or carries out the action that it names', () => {
  const choose = vi.fn();
  install([{ actions: { choose } }]);
  onlyEntries({});
  const onClick = { name: 'choose', page: 'ASSET', params: { symbol: 'btc' } };
  show({
    coinSymbol: 'btc',
    coinName: 'Bitcoin',
    price: '56,00,000',
    percentChange: -1,
    actions: { onClick },
  });
  fireEvent.click(screen.getByRole('button', { name: 'BTC Bitcoin ₹56,00,000 Down 1.00%' }));
  expect(choose.mock.calls[0]?.[0]).toEqual({
    page: 'ASSET',
    params: { symbol: 'btc', hapticReference: true },
  });
});

test('in a list for picking assets, a star changes the value at its store path', () => {
  const [onStarClicked, onUnStarClicked] = [vi.fn(), vi.fn()];
  onlyEntries({ chosen: { btc: true, eth: true } });
  const watchListStateKey = 'localState.componentState.chosen.btc';
  show({ coinSymbol: 'btc', isWatchList: true, watchListStateKey, onStarClicked, onUnStarClicked });
  fireEvent.click(screen.getByRole('button', { name: 'Unstar btc' }));
  expect(entries().chosen).toEqual({ btc: false, eth: true });
  fireEvent.click(screen.getByRole('button', { name: 'Star btc' }));
  expect(entries().chosen).toEqual({ btc: true, eth: true });
  expect([onStarClicked, onUnStarClicked].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

const symbolsIn = (node?: LayoutNode | null) =>
  node?.subComponents?.map(({ attributes }) => attributes?.coinSymbol);

test('a list asks for its rows only when it came without any', async () => {
  await sandbox.reset();
  await signInForTest();
  const dataFetchDetails = { query: 'getPopularCoins', params: {} };
  const rows = [{ type: 'assetCard', attributes: { coinSymbol: 'ada' } }];
  expect(
    symbolsIn(onScreen(useAssetRealtime, { type: 'x', dataFetchDetails, subComponents: rows }).shown()),
  ).toEqual(['ada']);
  const list = onScreen(useAssetRealtime, { type: 'x', dataFetchDetails });
  expect(list.shown()?.subComponents?.at(-1)?.type).toBe('shimmer');
  await vi.waitFor(() => expect(symbolsIn(list.shown())).toContain('btc'));
  expect(await sandbox.arrived('getPopularCoins')).toHaveLength(1);
});

test('a list of gaining US stocks leaves out those that lose, and its rows follow the feed', async () => {
  await signInForTest();
  setEntries({ allCoins: {} });
  const params = { usStockSymbols: ['AAPL', 'MSFT', 'NVDA', 'BRK.B'], listType: 'top_gainers' };
  const list = onScreen(useUsStocksRealtime, {
    type: 'x',
    dataFetchDetails: { query: 'getUsStocks', params },
  });
  await vi.waitFor(() => expect(symbolsIn(list.shown())).toEqual(['AAPL', 'NVDA']));
  const [apple] = list.shown()?.subComponents ?? [];
  const path = String(apple?.attributes?.priceStateKey);
  const before = currentState(path);
  expect(before).toMatch(/^\d{3}\.\d\d$/);
  await vi.waitFor(() => expect(currentState(path)).not.toBe(before));
});
