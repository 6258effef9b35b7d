import { type CandleAnswer, parseCandles } from '@/charts/candles/parseCandles';
import type { Candle } from '@/charts/model/points';
import { RANGES } from '@/charts/model/ranges';
import { cutAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { isRecord } from '@/core/records';
import { GET_GRAPH_DATA } from '@/data/catalogue/prices';
import { ask } from '@/data/graphql/ask';
import type { RangeEntry } from '@/data/store/graph';
import { rangeEntry } from './rangeEntry';

/** The prices of an asset over one range: as a line, or as candles. */
export interface CoinPrices {
  /** Of the range. */
  index: number;
  entry: RangeEntry;
  candles?: readonly Candle[];
}

/** The figures of a range, worked out from its candles. An answer for a line brings them. */
function figuresOf(candles: readonly Candle[]): Omit<RangeEntry, 'prices'> {
  const [first, last] = [candles[0], candles.at(-1)];
  if (!first || !last) return {};
  return {
    max_price: Math.max(...candles.map(({ high }) => high)),
    min_price: Math.min(...candles.map(({ low }) => low)),
    change_percent: first.open ? 100 * (last.close / first.open - 1) : undefined,
  };
}

interface Wanted {
  symbol: string | undefined;
  /** Of the range. */
  index: number;
  isCandles: boolean;
  /** The prices of trades, not those that buyers pay. */
  isLTP: boolean | undefined;
}

export async function fetchCoinPrices(
  { symbol, index, isCandles, isLTP }: Wanted,
  signal: AbortSignal,
): Promise<CoinPrices> {
  const type = isCandles ? 'candle' : 'line';
  const answer = await ask(GET_GRAPH_DATA, { symbol, type, range: RANGES[index]!.query, isLTP }, { signal });
  if (!isCandles) return { index, entry: rangeEntry(answer) };
  const candles = parseCandles(isRecord(answer) ? (answer as CandleAnswer) : {});
  return { index, candles, entry: { prices: [], ...figuresOf(candles) } };
}

/** The figures of a range for the page around the chart. Without prices, only the name of the range. */
export function rangeFigures(index: number, entry: Partial<RangeEntry> = {}, decimals?: number) {
  const { graphLabel } = RANGES[index]!;
  const { max_price, min_price, change_percent, change_percentage = change_percent } = entry;
  if (!max_price || !min_price) return { graphType: graphLabel };
  return {
    graphType: graphLabel,
    highLabel: `${graphLabel} Highest`,
    lowLabel: `${graphLabel} Lowest`,
    highPrice: cutAmount(max_price, decimals),
    lowPrice: cutAmount(min_price, decimals),
    percentChange: cutAmount(change_percentage, 2),
  };
}

/** The highest and the lowest price of today, whichever range is visible. */
export function dayFigures({ max_price, min_price }: Partial<RangeEntry> = {}, decimals = 8) {
  if (!max_price || !min_price) return {};
  const text = (price: number) =>
    formatCurrency(price, { stripSymbols: true, stripTrailingZeros: true, precision: decimals });
  return { highPrice: text(max_price), lowPrice: text(min_price), graphType: RANGES[0].graphLabel };
}
