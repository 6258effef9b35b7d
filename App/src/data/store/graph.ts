import { slice } from './slice';

/** The prices of one time range. */
export interface RangeEntry {
  /** Price and time of each point, "12.5,1712345678", oldest first. */
  prices: readonly string[];
  max_price?: number;
  min_price?: number;
  change_percent?: number;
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

const initialState = {
  /** Of the range on show. */
  timeIndexHighLow: {} as HighLow & { highLabel?: string; lowLabel?: string; percentChange?: string },
  dayHighLow: {} as HighLow,
  graphline: {} as Partial<ChartSeries>,
  mutualFundGraphLine: {} as Partial<ChartSeries>,
  IEGraphData: {} as Partial<ChartSeries>,
  IEGraphCurrentTime: 'one_day',
  percentChangeUSStock: {} as unknown,
  percentChangeMutualFunds: 'one_month',
};

const { reducer, on, set } = slice('graphline', initialState);

export { reducer as graph };

const emptyRanges = Object.fromEntries(
  ['day', 'week', 'month', 'year', 'one_month', 'six_month', 'one_year', 'five_year', 'all_time'].map(
    (range): [string, RangeEntry] => [range, { prices: [] }],
  ),
);

interface GraphAnswer extends Partial<RangeEntry> {
  price_list?: readonly string[];
}
export const updateGraph = on(
  'updateGraph',
  (_, answer: { newData: GraphAnswer; timeInterval?: string; assetType?: string }) => {
    const { newData, timeInterval, assetType } = answer;
    if (!timeInterval) return { graphline: {} };
    const { price_list, max_price = 0, min_price = 0, change_percent = 0 } = newData;
    const isUSStock = assetType === 'USST';
    // the curve through a US stock's points needs its last one three times
    const last = isUSStock && price_list?.length ? price_list.slice(-1) : [];
    const prices = price_list ? [...price_list, ...last, ...last] : (newData.prices ?? []);
    return {
      graphline: {
        prices: { ...emptyRanges, [timeInterval]: { prices, max_price, min_price, change_percent } },
        interpolationNeededForUSStocks:
          isUSStock && price_list?.length === 2 && price_list[0] !== price_list[1],
      },
    };
  },
);
export const updateMutualFundsGraph = on(
  'updateMutualFundsGraph',
  (_, { newData }: { newData: ChartSeries['prices'] }) => ({ mutualFundGraphLine: { prices: newData } }),
);
export const updateIEGraph = on('updateIEGraph', (_, prices: ChartSeries['prices']) => ({
  IEGraphData: { prices },
}));
export const updateIEGraphCurrentTime = set('updateIEGraphCurrentTime', 'IEGraphCurrentTime');
export const updateHighLow = set('updateHighLow', 'timeIndexHighLow');
export const updateDayHighLow = set('updateDayHighLow', 'dayHighLow');
export const setPercentChangeUSStock = set('setPercentChangeUSStock', 'percentChangeUSStock');
export const setPercentChangeMutualFunds = set('setPercentChangeMutualFunds', 'percentChangeMutualFunds');
