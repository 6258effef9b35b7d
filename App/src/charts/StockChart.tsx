import { parseAmount } from '@/core/money/parse';
import { useStore } from '@/data/store/useStore';
import { stockPrice, stockRecord } from './model/live';
import type { RangeButtonsProps } from './RangeButtons';
import { type PageScroll, RangeChart } from './RangeChart';
import { SeriesChart, type SeriesChartProps } from './SeriesChart';

export interface StockChartProps
  extends RangeButtonsProps,
    Omit<SeriesChartProps, 'live' | 'isToday' | 'timeFormat' | 'hasClock' | 'compared' | 'change'> {
  /** The name under which the exchange streams the live price. */
  streamSym: string;
  /** Live prices go on with every range, not only with the day's. */
  isAlwaysLive?: boolean;
  scroll?: PageScroll;
}

/** The range in which the line fills the trading day, minute by minute. */
const TODAY = 'one_day';

/** How an Indian stock or index has fared. */
export function StockChart({ ranges, selected, onSelect, ...props }: StockChartProps) {
  const { streamSym, isAlwaysLive = true, scroll, session = 390, ...chart } = props;
  const key = ranges[selected]?.key ?? '';
  const isToday = key === TODAY;
  const trend = useStore((state, entry) => {
    const live = isToday
      ? stockRecord(streamSym)(state, entry)?.chngPer
      : entry(`currentAssetPriceChangeOnTimeline.${key}`);
    const percent = parseAmount(live);
    return percent === undefined ? undefined : Math.sign(percent);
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
