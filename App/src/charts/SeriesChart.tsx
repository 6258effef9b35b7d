import { useMemo } from 'react';
import { currencySymbol } from '@/core/money/format';
import type { RangeEntry } from '@/data/store/graph';
import { useStore } from '@/data/store/useStore';
import { useTheme } from '@/design-system/theme/useTheme';
import { ChartSkeleton } from './ChartSkeleton';
import { type ChartLine, LineChart, type LineChartProps } from './line/LineChart';
import { type Point, parseSeries } from './model/points';
import { type EmptyTexts, NothingToShow } from './NothingToShow';
import { Passing } from './Passing';

export interface SeriesChartProps
  extends Pick<
    LineChartProps,
    | 'live'
    | 'isToday'
    | 'session'
    | 'margin'
    | 'hasClock'
    | 'hasTimes'
    | 'timeFormat'
    | 'label'
    | 'highest'
    | 'lowest'
  > {
  /** The prices of the range on show. While others are on their way, still those. */
  entry?: RangeEntry;
  /** In place of an entry: lines to compare with one another. One without prices is left out. */
  compared?: readonly ChartLine[];
  /** Over the range; without it that of the entry. It gives the line its colour. */
  change?: number;
  /** Other prices are on their way. */
  isLoading?: boolean;
  /** Without prices and not loading, the chart says so and offers this. */
  onRetry?: () => unknown;
  emptyTexts?: EmptyTexts;
  emptyImageUrl?: string;
  /** Of prices. */
  decimals?: number;
  currency?: string;
  height?: number;
}

const changeOf = (points: readonly Point[]) => (points.at(-1)?.price ?? 0) - (points[0]?.price ?? 0);

/** The line of an answer; or what there is to say while there is none. */
export function SeriesChart({
  entry,
  compared,
  change,
  isLoading,
  height = 385,
  ...props
}: SeriesChartProps) {
  const { onRetry, emptyTexts, emptyImageUrl, decimals, currency = 'INR', ...chart } = props;
  const { text } = useTheme();
  const texts = entry?.prices;
  const points = useMemo(() => parseSeries(texts), [texts]);
  const told = change ?? entry?.change_percent ?? entry?.change_percentage;
  const trend = (told ?? changeOf(points)) < 0 ? text.marketDown : text.marketUp;
  const lines = compared?.filter((line) => line.points.length) ?? [{ points, colour: trend }];
  // before a market opens there is nothing, and then the first price
  const hasBegun = useStore((state, read) => Boolean(entry && chart.isToday && chart.live?.(state, read)));
  if (!hasBegun && !lines.some((line) => line.points.length)) {
    return isLoading ? (
      <ChartSkeleton height={height} />
    ) : (
      <NothingToShow height={height} texts={emptyTexts} src={emptyImageUrl} onRetry={onRetry} />
    );
  }
  const { max_price: highest = chart.highest ?? 0, min_price: lowest = chart.lowest ?? 0 } = entry ?? {};
  const isFraction = lowest > 0 && highest > 0 && highest < 1;
  return (
    <Passing isPassing={isLoading}>
      <LineChart
        {...chart}
        lines={lines}
        highest={highest}
        lowest={lowest}
        look={{
          symbol: currencySymbol(currency),
          decimals: isFraction ? Math.max(5, decimals ?? 0) : decimals,
        }}
        hasPrices={!compared}
        height={height}
      />
    </Passing>
  );
}
