import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { themes } from '@/design-system/theme/theme';
import { Connected } from '@/testing/screen';
import { AssetChart } from './AssetChart';
import { RANGES } from './model/ranges';
import { liftOf } from './RangeChart';
import { StockChart } from './StockChart';

const START = new Date(2024, 2, 4, 10).getTime();
const series = (step: number, ...prices: number[]) => ({
  prices: prices.map((price, i) => `${price},${START + i * step}`),
});
const day = series(3_600_000, 100, 104, 102, 105, 103, 108);
const colour = () => document.querySelector('path[d^=M]')?.getAttribute('stroke');
const { marketUp, marketDown } = themes.dark.text;

test('while another range loads, the old line keeps its own times', () => {
  const onSelect = vi.fn();
  const chart = (shown?: number) => (
    <AssetChart ranges={RANGES} selected={3} shown={shown} onSelect={onSelect} entry={day} />
  );
  const { rerender } = render(chart(0), { wrapper: Connected });
  expect(screen.getByText('3:00 pm')).toBeTruthy();
  expect(screen.getByRole('radio', { name: '1Y' }).getAttribute('aria-checked')).toBe('true');
  // a press on the selected range asks again
  fireEvent.click(screen.getByRole('radio', { name: '1Y' }));
  expect(onSelect).toHaveBeenCalledWith(3);
  rerender(chart());
  expect(screen.getByText('03/2024')).toBeTruthy();
});

test('the change over the range colours the line: the live one for today, else that of the backend', () => {
  setEntries({ allCoins: { btc: { buy_rate: '107.00', change_day: -1.2 } } });
  const chart = (selected: number, change_percentage?: number) => (
    <AssetChart
      ranges={RANGES}
      selected={selected}
      onSelect={() => {}}
      entry={{ ...day, change_percentage }}
      symbol="btc"
    />
  );
  const { rerender } = render(chart(0), { wrapper: Connected });
  expect(colour()).toBe(marketDown);
  rerender(chart(1, 4));
  expect(colour()).toBe(marketUp);
  rerender(chart(1, -4));
  expect(colour()).toBe(marketDown);
  rerender(chart(1));
  expect(colour()).toBe(marketUp);
});

test('a stock without prices says so, until the exchange sends the first one', async () => {
  const onRetry = vi.fn();
  const ranges = [{ key: 'one_day', graphLabel: '1D' }];
  render(
    <StockChart
      ranges={ranges}
      selected={0}
      onSelect={() => {}}
      streamSym="ABC.NS"
      entry={{ prices: [] }}
      onRetry={onRetry}
      emptyTexts={{ title: 'Nothing yet' }}
    />,
    { wrapper: Connected },
  );
  expect(screen.getByText('Nothing yet')).toBeTruthy();
  fireEvent.click(screen.getByText('Retry'));
  expect(onRetry).toHaveBeenCalled();
  act(() =>
    setEntries({ state_ie_asset_prices: { 'ABC.NS': { graphData: `101.5,${START}`, chngPer: '-0.42' } } }),
  );
  expect(await screen.findAllByText(/^101\.\d\d$/)).not.toEqual([]);
  await waitFor(() => expect(colour()).toBe(marketDown));
});

test.each([
  [0, -49],
  [30, -19],
  [60, 0],
])('on a page that is scrolled by %d the buttons are lifted by %d', (scrolled, lift) =>
  expect(liftOf(709, 700, scrolled)).toBe(lift),
);
