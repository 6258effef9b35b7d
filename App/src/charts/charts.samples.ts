/*
 * Shows the line charts with made-up prices: a coin and a stock whose ranges can be switched, two
 * lines to compare, and small charts for low, unmoved, loading and missing prices. The series are
 * built once, when the module loads, in the text form of price and time that the charts take. The
 * coin and the stock each keep the selected range in their own state and look up its entry by key.
 */
import { createElement, useState } from 'react';
import type { RangeEntry } from '@/data/store/graph';
import { fromCode, named, type Samples } from '@/design-system/frame/samples';
import { AssetChart } from './AssetChart';
import { parseSeries } from './model/points';
import { RANGES } from './model/ranges';
import { StockChart } from './StockChart';

const MINUTE = 60_000;
const now = Math.floor(Date.now() / MINUTE) * MINUTE;

/** Random-looking prices, which are the same at each visit. */
function prices(count: number, step: number, last: number, drift: number): RangeEntry {
  // The walk goes back in time from the last price and puts each older one in front, so the series
  // ends at exactly the price asked for.
  const points: number[] = [last];
  for (let i = 1; i < count; i++) {
    const chance = Math.sin(i * 12.9898) * 43758.5453;
    // The fraction less 0.5 lies between -0.5 and 0.5, so with a drift of 0.004 an older price is
    // 0.9979 to 1.0019 times the next one. The last term makes older prices lower on average, and
    // the line tends to rise.
    points.unshift(points[0]! * (1 + (chance - Math.floor(chance) - 0.5) * drift - drift / 40));
  }
  return {
    prices: points.map((price, i) => `${price.toPrecision(9)},${now - (count - 1 - i) * step}`),
    max_price: Math.max(...points),
    min_price: Math.min(...points),
  };
}

const LAST = 5612345.1;
/**
 * The keys have to match those in RANGES, or a range finds no entry. 288 steps of 5 minutes make a
 * day, and 168 hours a week.
 */
const coin: Record<string, RangeEntry> = {
  day: prices(288, 5 * MINUTE, LAST, 0.004),
  week: prices(168, 60 * MINUTE, LAST, 0.012),
  month: prices(30, 24 * 60 * MINUTE, LAST, 0.05),
  year: prices(365, 24 * 60 * MINUTE, LAST, 0.05),
};

function Coin() {
  const [selected, onSelect] = useState(0);
  const entry = coin[RANGES[selected]!.key];
  return createElement(AssetChart, {
    ranges: RANGES,
    selected,
    onSelect,
    onCandles: () => {},
    entry,
    symbol: 'sample_coin',
    decimals: 2,
    hasClock: true,
    label: 'Price of Bitcoin',
  });
}

/**
 * StockChart knows today's range by the key one_day and gives the clock and the session to that
 * one alone.
 */
const sessions = [
  { key: 'one_day', graphLabel: '1D' },
  { key: 'one_month', graphLabel: '1M' },
  { key: 'all_time', graphLabel: 'All' },
];
/**
 * The last range is empty on purpose, to show a stock without prices.
 */
const stock: Record<string, RangeEntry> = {
  one_day: prices(200, MINUTE, 2931.4, 0.002),
  one_month: prices(22, 24 * 60 * MINUTE, 2931.4, 0.03),
  all_time: { prices: [] },
};

function Stock() {
  const [selected, onSelect] = useState(0);
  const entry = stock[sessions[selected]!.key];
  return createElement(StockChart, {
    ranges: sessions,
    selected,
    onSelect,
    entry,
    streamSym: 'SAMPLE',
    height: 280,
    onRetry: () => {},
    label: 'A stock',
  });
}

/**
 * Both compared lines take their times from this month. Divided by 40, the coin's last price is
 * about 140,309, close to the 138,000 at which the other line starts, so both fit on one price
 * scale.
 */
const month = parseSeries(coin.month!.prices);
const analysis = {
  ranges: [
    { key: 'sixMonths', graphLabel: '6M', timeFormat: 'WEEK' },
    { key: 'all', graphLabel: 'All', timeFormat: 'YEAR' },
  ],
  selected: 0,
  onSelect: () => {},
  compared: [
    {
      points: month.map(({ time, price }) => ({ time, price: price / 40 })),
      colour: '#8583E4',
      name: 'Portfolio Value',
    },
    {
      points: month.map(({ time }, i) => ({ time, price: 138000 + 900 * Math.sin(i / 3) + 60 * i })),
      colour: '#B1E50E',
      name: 'Market Value',
    },
  ],
  decimals: 2,
  label: 'Your portfolio beside the market',
} as const;

const small = (props: Partial<Parameters<typeof AssetChart>[0]>) =>
  fromCode(AssetChart, { ranges: [], selected: 0, onSelect: () => {}, height: 200, ...props });

/**
 * The keys in the state must equal the symbol and the stream name that the samples pass on. The
 * live price of the stock is stamped one minute after the last point of its series.
 */
export const samples: Samples = {
  title: 'Lines of prices',
  about: 'Hold a finger on a line, or point at it with a mouse, to read a price and its time.',
  group: 'charts',
  state: {
    allCoins: { sample_coin: { buy_rate: '56,12,345.10', change_day: 1.2 } },
    state_ie_asset_prices: { SAMPLE: { graphData: `2934.2,${now + MINUTE}`, chngPer: '-0.4' } },
  },
  nodes: [
    named('A coin', fromCode(Coin, {})),
    named('A stock', fromCode(Stock, {})),
    named('Two lines to compare', fromCode(AssetChart, analysis)),
    named('A price below 1', small({ entry: prices(60, MINUTE, 0.1234, 0.02) })),
    named('One that has not moved', small({ entry: { prices: [`85.4,${now - MINUTE}`, `85.4,${now}`] } })),
    named('Processing', small({ isLoading: true })),
    named('None', small({ onRetry: () => {} })),
  ],
};
