import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { TimeRange } from '@/charts/model/ranges';
import { StockChart } from '@/charts/StockChart';
import { calculatedENV } from '@/core/config/settings';
import { parseAmount } from '@/core/money/parse';
import { hapticFeedback } from '@/core/platform/haptics';
import { useFocused } from '@/core/react/focus';
import { type AnyRecord, own, readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { GET_IE_ASSET_GRAPH_DATA } from '@/data/catalogue/prices';
import { ask } from '@/data/graphql/ask';
import { setEntries } from '@/data/store/entries';
import type { RangeEntry } from '@/data/store/graph';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { BackgroundGrid } from '@/design-system/basics/BackgroundGrid';
import { widget } from '@/design-system/frame/widget';
import { FAILED } from './emptyTexts';
import { rangeEntry } from './rangeEntry';
import { useRangeSeries } from './useRangeSeries';

export interface StockGraphProps {
  /** "INDIAN_EQUITIES": the line of today fills the trading day. */
  category: string;
  /** The symbol by which the backend knows the stock. */
  symbol?: string;
  symObj?: {
    /** The name under which the exchange streams its price. */
    streamSym?: string;
    compName?: string;
    sectorName?: string;
    assetClass?: string;
  } & AnyRecord;
  /** The ranges to choose from. */
  graphDataSet: readonly TimeRange[];
  /** The range that is shown first, and again when the user returns to the page. */
  defaultGraphIndex?: number;
  /** The change over each range in percent, by its key. */
  returnsData?: Readonly<Record<string, number | string>>;
  /** How many decimals a price has. */
  precisionTypeDetails?: { price?: number | string };
  /** Share of the window's height. */
  graphDisplayPercentage?: number;
  /** Minutes of a trading day, until the backend tells them. */
  realTimeDataPointsCount?: number;
  /** The live price continues the line of every range, not only that of today. */
  isCompleteGraphSetRealTime?: boolean;
  /** How far the scale reaches beyond the prices, as a share of them. */
  scaleAxisValue?: number | string;
  displayBackgroundGrid?: boolean;
  isGridHorizontallyExpanded?: boolean;
  /** The asset class that is logged with events. */
  eventCategory?: string;
}

interface StockPrices {
  /** The place of the range in `graphDataSet`. */
  index: number;
  entry: RangeEntry;
  /** Minutes of a trading day. */
  session?: number;
}

const TODAY = 'one_day';

/** The price chart of an Indian stock or index. It loads the prices itself. */
export const StockGraph = widget<StockGraphProps>(
  'StockGraph',
  { required: ['category'], isUsable: ({ graphDataSet }) => graphDataSet?.length > 0 },
  (props) => {
    const ranges = props.graphDataSet.map(({ key }) => key);
    return <Stock key={`${props.symbol} ${props.symObj?.streamSym} ${ranges}`} {...props} />;
  },
);

function Stock({ symbol, symObj = {}, graphDataSet: ranges, ...props }: StockGraphProps) {
  const { category, returnsData = {}, realTimeDataPointsCount = 390 } = props;
  const first = ranges[props.defaultGraphIndex ?? 0] ? (props.defaultGraphIndex ?? 0) : 0;
  const [selected, select] = useState(first);
  const isFocused = useFocused();
  // a user who returns to the page sees the first range again
  if (!isFocused && selected !== first) select(first);
  useEffect(() => {
    setEntries({ currentAssetPriceChangeOnTimeline: {} });
    if (isFocused) hapticFeedback('soft');
  }, [isFocused]);

  const { key, graphKey } = ranges[selected]!;
  const { series, kept, isLoading, hasFailed, refetch } = useRangeSeries<StockPrices>({
    range: key,
    isPassing: key === TODAY,
    load: async (signal) => {
      const params = { scheme: symbol, filter: graphKey, symObj };
      const answer = await ask(GET_IE_ASSET_GRAPH_DATA, { params }, { signal });
      const { prices, ...figures } = rangeEntry(answer);
      const session = parseAmount(readPath(answer, 'dataPointsCount'));
      const entry = {
        ...figures,
        prices: key === TODAY ? prices.slice(-(session || 390)) : prices,
        change_percent: parseAmount(own(returnsData, key)),
      };
      return { index: selected, entry, session };
    },
  });
  const { index = selected, entry } = series ?? {};
  usePublished(kept, ranges[index]!.key);

  const isPulled = useStore((_, entry) => entry('tabularScreenOnRefreshLoading') === true);
  const reload = useEffectEvent(refetch);
  useEffect(() => {
    if (isPulled && isFocused) reload();
  }, [isPulled, isFocused]);

  const { height } = useWindowDimensions();
  const share = props.graphDisplayPercentage ?? 0.35;
  const chart = (
    <StockChart
      ranges={ranges}
      selected={selected}
      shown={index}
      onSelect={(index) => {
        hapticFeedback('soft');
        logService({
          name: 'Asset Page Time Clicked',
          tenant: 'indian_stock',
          allProperties: {
            assetClass: props.eventCategory,
            assetName: symObj.compName,
            assetType: symObj.sectorName,
            time: ranges[index]?.graphLabel,
            category: symObj.assetClass === 'Index' ? 'index' : 'stock',
          },
        });
        if (index === selected) refetch();
        else select(index);
      }}
      entry={entry}
      isLoading={isLoading}
      onRetry={refetch}
      emptyTexts={hasFailed ? FAILED : undefined}
      emptyImageUrl={`${calculatedENV('ASSET_CLASS_IMAGE_URL')}icons/ie/empty_graph.png`}
      streamSym={symObj.streamSym ?? ''}
      isAlwaysLive={props.isCompleteGraphSetRealTime}
      session={category === 'INDIAN_EQUITIES' ? own(kept, TODAY)?.session || realTimeDataPointsCount : 0}
      margin={parseAmount(props.scaleAxisValue)}
      decimals={parseAmount(props.precisionTypeDetails?.price)}
      label={`${symObj.compName ?? 'Prices'}, ${ranges[index]!.graphLabel}`}
      height={Math.min(385, Math.max(230, height * share))}
    />
  );
  return props.displayBackgroundGrid ? (
    <BackgroundGrid onlyVertical isHorizontallyExpanded={props.isGridHorizontallyExpanded ?? true}>
      {chart}
    </BackgroundGrid>
  ) : (
    chart
  );
}

/** Puts the prices into the store while the user sees the chart: the page around it shows the change over the range. */
function usePublished(kept: Readonly<Record<string, StockPrices>>, range: string) {
  const isFocused = useFocused();
  useEffect(() => {
    if (!isFocused) return;
    const prices = Object.fromEntries(Object.entries(kept).map(([key, { entry }]) => [key, entry]));
    put('graph', { IEGraphData: { prices }, IEGraphCurrentTime: range });
  }, [isFocused, kept, range]);
  useEffect(() => () => put('graph', { IEGraphData: { prices: {} }, IEGraphCurrentTime: TODAY }), []);
}
