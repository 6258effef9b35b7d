import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { onlyEntries } from '@/testing/entries';
import { backend } from '@/testing/pages';
import { screenForTest } from '@/testing/screen';
import { AssetGraph } from './AssetGraph';
import { StockGraph, type StockGraphProps } from './StockGraph';

beforeEach(() => onlyEntries({ allCoins: { btc: { coin_name: 'Bitcoin', coin_rate_precision: 2 } } }));
afterEach(() => vi.restoreAllMocks());

const START = Date.UTC(2024, 2, 4) / 1000;
const line = (...prices: number[]) => ({
  prices: prices.map((price, i) => `${price},${START + 3600 * i}`),
  max_price: Math.max(...prices),
  min_price: Math.min(...prices),
  change_percentage: 100 * (prices.at(-1)! / prices[0]! - 1),
});

const choose = (name: string) => act(async () => void fireEvent.click(screen.getByRole('radio', { name })));
/** The description of the chart for screen readers, up to its first price. */
const shown = () => screen.queryByRole('slider')?.getAttribute('aria-label')?.split(' on ')[0];
const figures = () => store.getState().graph.timeIndexHighLow;
const coin = (symbol = 'btc') => <AssetGraph category="CRYPTO" symbol={symbol} shouldFetch />;

test.each([
  ['CRYPTO', '1W', /from .* on 4 MAR 24, \d+:\d\d [ap]m to/],
  ['MUTUAL_FUNDS', '1D', /from .* on 4 MAR 2024 to/],
])('a price in %s over %s has a time that differs from the next', async (category, range, told) => {
  const { answer } = backend();
  render(<AssetGraph category={category} symbol="btc" shouldFetch />, screenForTest());
  await answer(line(100, 110));
  if (range !== '1D') {
    await choose(range);
    await answer(line(90, 95));
  }
  expect(screen.getByRole('slider').getAttribute('aria-label')).toMatch(told);
  expect(screen.getAllByText('04/03')[0]).toBeTruthy();
});

test('a line stays until the next one has loaded; a late answer for another range is ignored', async () => {
  const { asked, answer } = backend();
  render(coin(), screenForTest());
  await answer(line(100, 110));
  expect(shown()).toBe('Price of Bitcoin, 1D: from ₹100.00');

  await choose('1W');
  await choose('1M');
  await act(async () => asked[1]?.answer(line(70, 80)));
  expect(shown()).toBe('Price of Bitcoin, 1D: from ₹100.00');
  expect(figures()).toMatchObject({ graphType: '1D', highPrice: '110' });
  await answer(line(50, 40.129));
  expect(shown()).toBe('Price of Bitcoin, 1M: from ₹50.00');
  expect(figures()).toEqual({
    graphType: '1M',
    highLabel: '1M Highest',
    lowLabel: '1M Lowest',
    highPrice: '50',
    lowPrice: '40.12',
    percentChange: '-19.74',
  });

  // today is loaded again because it has gone on, the month is not
  await choose('1D');
  expect(shown()).toBe('Price of Bitcoin, 1D: from ₹100.00');
  await answer(line(101, 111));
  expect(shown()).toBe('Price of Bitcoin, 1D: from ₹101.00');
  await choose('1M');
  expect(shown()).toBe('Price of Bitcoin, 1M: from ₹50.00');
  expect(asked.map(({ variables }) => variables.range)).toEqual(['1day', '1week', '1month', '1day']);
});

test('a failed or empty range says so and can be tried again, and the page gets no figures', async () => {
  const { answer, fail } = backend();
  vi.spyOn(console, 'warn').mockReturnValue();
  render(coin(), screenForTest());
  await answer(line(100, 110));
  await choose('1W');
  await fail();
  expect(shown()).toBeUndefined();
  expect(figures()).toEqual({ graphType: '1W' });
  const retry = () => act(async () => void fireEvent.click(screen.getByText('Try again')));
  await retry();
  await answer(null);
  screen.getByText('Graph Data is not available');
  await retry();
  await answer(line(90, 95));
  expect(shown()).toBe('Price of Bitcoin, 1W: from ₹90.00');
});

test('on return to the page today is loaded again, and the page has its own figures back', async () => {
  const { asked, answer } = backend();
  const { wrapper, cover } = screenForTest();
  render(coin(), { wrapper });
  await answer(line(100, 110));
  cover(true);
  put('graph', { timeIndexHighLow: { highPrice: '7' }, dayHighLow: { highPrice: '7' } });
  cover(false);
  expect(asked).toHaveLength(2);
  expect(figures().highPrice).toBe('110');
  await answer(line(100, 120.5));
  expect(store.getState().graph.dayHighLow).toEqual({ graphType: '1D', highPrice: '120.5', lowPrice: '100' });
});

test('a line stays when the user returns to it without a network', async () => {
  const { asked, answer, fail } = backend();
  vi.spyOn(console, 'warn').mockReturnValue();
  const { wrapper, cover } = screenForTest();
  render(coin(), { wrapper });
  await answer(line(100, 110));
  cover(true);
  cover(false);
  await fail();
  expect(shown()).toBe('Price of Bitcoin, 1D: from ₹100.00');
  expect(figures().highPrice).toBe('110');
  // the next return loads it again
  cover(true);
  cover(false);
  expect(asked).toHaveLength(3);
});

test('when a coin turns out to be priced by its trades, their line replaces the first one', async () => {
  const { asked, answer } = backend();
  onlyEntries({});
  render(coin(), screenForTest());
  await answer(line(100, 110));
  await act(async () => setEntries({ allCoins: { btc: { coin_name: 'Bitcoin', is_ltp_enabled: true } } }));
  expect(shown()).toBe('Price of Bitcoin, 1D: from ₹100');
  await answer(line(90, 95));
  expect(shown()).toBe('Price of Bitcoin, 1D: from ₹90');
  expect(asked.map(({ variables }) => variables.isLTP)).toEqual([undefined, true]);
});

test('another coin shows nothing of the last one, not even a late answer', async () => {
  const { asked, answer } = backend();
  const { rerender } = render(coin(), screenForTest());
  await answer(line(100, 110));
  await choose('1W');
  rerender(coin('eth'));
  expect(shown()).toBeUndefined();
  expect(figures()).toEqual({ graphType: '1D' });
  await act(async () => asked[1]?.answer(line(70, 80)));
  expect(shown()).toBeUndefined();
  await answer(line(5, 6));
  expect(shown()).toBe('Prices, 1D: from ₹5');
});

test('candles also give the page the figures of their range', async () => {
  const { asked, answer } = backend();
  render(coin(), screenForTest());
  await answer(line(100, 110));
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Show candles' })));
  await choose('1M');
  expect(asked.at(-1)?.variables).toMatchObject({ type: 'candle', range: '1month' });
  await answer({
    x: [START, START + 1],
    open: [80, 90],
    close: [90, 88],
    shadowH: [99, 92],
    shadowL: [79, 60],
  });
  screen.getByRole('slider', { name: /^Price of Bitcoin, 1M/ });
  expect(figures()).toMatchObject({ graphType: '1M', highPrice: '99', lowPrice: '60', percentChange: '10' });
  expect(store.getState().graph.dayHighLow.highPrice).toBe('110');
});

test('without candles the chart says so, although the coin has a live price', async () => {
  const { answer } = backend();
  onlyEntries({ allCoins: { btc: { buy_rate: '100' } } });
  render(coin(), screenForTest());
  await answer(line(100, 110));
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Show candles' })));
  await answer({});
  screen.getByText('Graph Data is not available');
});

const stock: StockGraphProps = {
  category: 'INDIAN_EQUITIES',
  symbol: 'TCS',
  symObj: { streamSym: 'TCS_NSE', compName: 'TCS' },
  graphDataSet: [
    { key: 'one_day', graphKey: '1D', graphLabel: '1D' },
    { key: 'one_year', graphKey: '1Y', graphLabel: '1Y' },
  ],
  returnsData: { one_day: 0, one_year: '-4.2' },
  precisionTypeDetails: { price: 2 },
};

test('a stock returns to its first range, and the page knows the change over the visible one', async () => {
  const { asked, answer } = backend();
  const { wrapper, cover } = screenForTest();
  const { unmount } = render(<StockGraph {...stock} />, { wrapper });
  const page = () => {
    const { IEGraphData, IEGraphCurrentTime: range } = store.getState().graph;
    return [range, IEGraphData.prices?.[range]?.change_percent];
  };
  await answer({ ...line(1, 2, 3, 4, 5), dataPointsCount: 3 });
  expect(shown()).toBe('TCS, 1D: from ₹3.00');
  expect(page()).toEqual(['one_day', 0]);

  await choose('1Y');
  expect(page()).toEqual(['one_day', 0]);
  await answer(line(7, 6));
  expect(asked[1]?.variables.params).toMatchObject({ scheme: 'TCS', filter: '1Y', symObj: stock.symObj });
  expect(page()).toEqual(['one_year', -4.2]);

  cover(true);
  cover(false);
  expect(shown()).toBe('TCS, 1D: from ₹3.00');
  expect(asked[2]?.variables.params).toMatchObject({ filter: '1D' });
  unmount();
  expect(page()).toEqual(['one_day', undefined]);
});

test('a share without a price for a moment, and with figures that come as texts, keeps its scale', async () => {
  const { answer } = backend();
  render(<StockGraph {...stock} {...{ scaleAxisValue: '0' }} />, screenForTest());
  await answer({ ...line(100, 0, 110), max_price: '110', min_price: '0' });
  await screen.findByText('110.00');
  screen.getByText('100.00');
});

test('a portfolio is compared over the chosen range, which the store keeps for the page', async () => {
  const { asked, answer } = backend();
  render(<AssetGraph category="PORTFOLIO_ANALYSIS_GRAPH" />, screenForTest());
  const ranges = [
    { key: 'week', graphLabel: '1W' },
    { key: 'year', graphLabel: '1Y' },
  ];
  const comparison = (key: string, ...starts: number[]) => ({
    comparisionDataTimeLine: ranges,
    // the answer may also contain a range that was not asked for
    graphComparisonPoints: starts.map((start) => ({
      prices: { [key]: line(start, 9), other: line(1, 2) },
    })),
    comparisionGraphColor: ['#fff', '#000'],
    max_days: 365,
  });
  await answer(comparison('week', 100, 200));
  expect(shown()).toBe('Your portfolio beside the market, 1W: Portfolio Value from ₹100.00');
  await choose('1Y');
  expect(entries()).toMatchObject({
    portfolioGraphIndex: '1',
    portfolioAxis: ranges,
    totalMaxDays: 365,
  });
  expect(asked[1]?.variables.params).toEqual({
    currentIndex: 1,
    currentAxisCords: ranges,
    totalMaxDays: 365,
  });
  await answer(comparison('year', 300, 400));
  expect(shown()).toContain('1Y: Portfolio Value from ₹300');
  expect(screen.getByRole('slider').getAttribute('aria-label')).toContain('Market Value from ₹400');
});

test('one of two compared lines may have no prices, and the other one those under another key', async () => {
  const { answer } = backend();
  render(<AssetGraph category="PORTFOLIO_ANALYSIS_GRAPH" />, screenForTest());
  await answer({
    comparisionDataTimeLine: [{ key: 'week', graphLabel: '1W' }],
    graphComparisonPoints: [{ prices: { week: line() } }, { prices: { all: line(200, 9) } }],
  });
  expect(shown()).toBe('Your portfolio beside the market, 1W: Market Value from ₹200.00');
  await screen.findByText('Market Value');
  expect(screen.queryByText('Portfolio Value')).toBeNull();
});
