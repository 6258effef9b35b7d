import { entryPath } from '@/core/entries';
import { useStore } from '@/data/store/useStore';

/**
 * Store path of the price change over the chart's period. The change of the day is live; the others come with the
 * prices of the chart.
 */
export function useChangePath(symbol: string): string {
  const isDay = useStore(({ graph }) => (graph.timeIndexHighLow.graphType || '1D') === '1D');
  return isDay ? entryPath(`allCoins.${symbol}.change_day`) : 'graph.timeIndexHighLow.percentChange';
}
