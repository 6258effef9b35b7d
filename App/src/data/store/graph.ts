/** The prices of one time range. */
export interface RangeEntry {
  /** Price and time of each point, "12.5,1712345678", oldest first. */
  prices: readonly string[];
  max_price?: number;
  min_price?: number;
  change_percent?: number;
  /** Some backends send `change_percent` under this name. */
  change_percentage?: number;
}
export interface ChartSeries {
  /** By the key of the range, such as "day" or "one_month". */
  prices: Readonly<Record<string, RangeEntry>>;
  interpolationNeededForUSStocks?: boolean;
}

/** Texts, as the page shows them. */
interface HighLow {
  highPrice?: string;
  lowPrice?: string;
  /** The label of the range: "1D", "1W", "1M" or "1Y". */
  graphType?: string;
}

export const graph = {
  /** The figures of the range that is shown. */
  timeIndexHighLow: {} as HighLow & { highLabel?: string; lowLabel?: string; percentChange?: string },
  dayHighLow: {} as HighLow,
  graphline: {} as Partial<ChartSeries>,
  mutualFundGraphLine: {} as Partial<ChartSeries>,
  IEGraphData: {} as Partial<ChartSeries>,
  IEGraphCurrentTime: 'one_day',
  percentChangeUSStock: {} as unknown,
  percentChangeMutualFunds: 'one_month',
};

const emptyRanges = Object.fromEntries(
  ['day', 'week', 'month', 'year', 'one_month', 'six_month', 'one_year', 'five_year', 'all_time'].map(
    (range): [string, RangeEntry] => [range, { prices: [] }],
  ),
);

interface GraphAnswer extends Partial<RangeEntry> {
  price_list?: readonly string[];
}

/** The series of an answer for one time range, as `graphline` holds it. */
export function seriesOf(
  { price_list, prices = [], max_price = 0, min_price = 0, change_percent = 0 }: GraphAnswer,
  timeInterval: string,
  assetType?: string,
): ChartSeries {
  const isUSStock = assetType === 'USST';
  // the curve through a US stock's points needs its last one three times
  const last = isUSStock && price_list?.length ? price_list.slice(-1) : [];
  const points = price_list ? [...price_list, ...last, ...last] : prices;
  return {
    prices: { ...emptyRanges, [timeInterval]: { prices: points, max_price, min_price, change_percent } },
    interpolationNeededForUSStocks: isUSStock && price_list?.length === 2 && price_list[0] !== price_list[1],
  };
}
