import type { ReactNode } from 'react';
import { directionOf } from '@/core/money/change';
import { useStore } from '@/data/store/useStore';
import { coinPrice } from './model/live';
import { RangeChart, type RangeChartProps } from './RangeChart';
import { SeriesChart, type SeriesChartProps } from './SeriesChart';

export interface AssetChartProps
  extends RangeChartProps,
    Omit<SeriesChartProps, 'live' | 'isToday' | 'session' | 'timeFormat' | 'change'> {
  /** The coin whose live price the line follows. */
  symbol?: string;
  /** Today's change in percent, until a live price brings a newer one. Other ranges bring their own. */
  dayChange?: number;
  /** Candles, in place of the line. */
  candles?: ReactNode;
}

/** The price chart of a coin, a fund or a whole portfolio. */
export function AssetChart({ ranges, selected, onSelect, onCandles, isCandles, ...props }: AssetChartProps) {
  const { shown = selected, symbol, candles, hasTimes = true, scroll, dayChange, ...chart } = props;
  const range = ranges[shown];
  const isToday = range?.key === 'day';
  // selects only the direction of the change, so that the chart does not render with each price
  const trend = useStore((_, entry) => {
    const told = (field: string) => (symbol ? directionOf(entry(`allCoins.${symbol}.${field}`)) : undefined);
    return isToday ? (told('change_day') ?? told('price_change') ?? directionOf(dayChange)) : undefined;
  });
  return (
    <RangeChart {...{ ranges, selected, onSelect, onCandles, isCandles, scroll }} isLoading={chart.isLoading}>
      {candles ?? (
        <SeriesChart
          key={symbol}
          {...chart}
          change={trend}
          live={symbol ? coinPrice(symbol) : undefined}
          isToday={isToday}
          hasTimes={hasTimes}
          timeFormat={range?.timeFormat}
        />
      )}
    </RangeChart>
  );
}
