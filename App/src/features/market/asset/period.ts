import { entryPath } from '@/core/entries';
import { useStore } from '@/data/store/useStore';

/**
 * Where the store has the change of the period that the chart shows: that of the day moves with the price, the others
 * come with their prices.
 */
export function useChangePath(symbol: string): string {
  const isDay = useStore(({ graph }) => (graph.timeIndexHighLow.graphType || '1D') === '1D');
  return isDay ? entryPath(`allCoins.${symbol}.change_day`) : 'graph.timeIndexHighLow.percentChange';
}
