import { useMemo } from 'react';
import { directionOf, trendColour } from '@/core/money/change';
import { currencySymbol } from '@/core/money/format';
import type { RangeEntry } from '@/data/store/graph';
import { useStore } from '@/data/store/useStore';
import { useTheme } from '@/design-system/theme/useTheme';
import { ChartSkeleton } from './ChartSkeleton';
import { type ChartLine, LineChart, type LineChartProps } from './line/LineChart';
import { changeOver, parseSeries } from './model/points';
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
  /** The prices of the range that is shown. They stay while those of the next range load. */
  entry?: RangeEntry;
  /** Lines to compare, in place of `entry`. A line without prices is left out. */
  compared?: readonly ChartLine[];
  /** The change over the range, which gives the line its colour. Without it the change in `entry` counts. */
  change?: number;
  /** Other prices are being loaded. */
  isLoading?: boolean;
  /** Loads the prices again. The link for it appears only when there are none. */
  onRetry?: () => unknown;
  emptyTexts?: EmptyTexts;
  emptyImageUrl?: string;
  /** How many decimals a price has. */
  decimals?: number;
  currency?: string;
  height?: number;
}

/** Draws prices as lines. Without prices it shows that they are loading, or says that there are none. */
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
  // an asset always has a price: 0 only says that it was unknown
  const points = useMemo(() => parseSeries(texts).filter(({ price }) => price), [texts]);
  const told = change ?? entry?.change_percent ?? entry?.change_percentage;
  const trend = text[trendColour(directionOf(told ?? changeOver(points)))];
  const lines = compared?.filter((line) => line.points.length) ?? [{ points, colour: trend }];
  // before the market opens, today has no prices; the first live price then starts the line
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
