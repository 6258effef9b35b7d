import { directionOf } from '@/core/money/change';
import { useStore } from '@/data/store/useStore';
import { stockPrice, stockRecord } from './model/live';
import { RangeChart, type RangeChartProps } from './RangeChart';
import { SeriesChart, type SeriesChartProps } from './SeriesChart';

export interface StockChartProps
  extends RangeChartProps,
    Omit<SeriesChartProps, 'live' | 'isToday' | 'timeFormat' | 'hasClock' | 'compared' | 'change'> {
  /** The name under which the exchange streams the live price. */
  streamSym: string;
  /** The live price continues the line of every range, not only that of today. */
  isAlwaysLive?: boolean;
}

/** The range in which the line fills the trading day, minute by minute. */
const TODAY = 'one_day';

/** The price chart of an Indian stock or index. */
export function StockChart({ ranges, selected, onSelect, ...props }: StockChartProps) {
  const { shown = selected, streamSym, isAlwaysLive = true, scroll, session = 390, ...chart } = props;
  const key = ranges[shown]?.key ?? '';
  const isToday = key === TODAY;
  const trend = useStore((state, entry) => {
    const live = isToday
      ? stockRecord(streamSym)(state, entry)?.chngPer
      : entry(`currentAssetPriceChangeOnTimeline.${key}`);
    return directionOf(live);
  });
  return (
    <RangeChart {...{ ranges, selected, onSelect, scroll }}>
      <SeriesChart
        key={streamSym}
        {...chart}
        change={trend}
        live={isToday || isAlwaysLive ? stockPrice(streamSym) : undefined}
        isToday={isToday}
        session={isToday ? session : undefined}
        hasClock={isToday}
      />
    </RangeChart>
  );
}
