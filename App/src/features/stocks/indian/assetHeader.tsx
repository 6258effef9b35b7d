import { directionOf, trendColour } from '@/core/money/change';
import { parseAmount } from '@/core/money/parse';
import { own } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { RealtimeTextComponent, type RealtimeTextProps } from '@/design-system/basics/RealtimeTextComponent';
import { AssetChip, type AssetChipProps } from '@/design-system/financial/AssetChip';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';

// Both widgets show the change over the range that is chosen in the chart below them.

const useShownRange = () =>
  useStore(({ graph }) => {
    const range = graph.IEGraphCurrentTime;
    const prices = graph.IEGraphData.prices ?? {};
    return { isToday: range === 'one_day', change: own(prices, range)?.change_percent };
  });

/** The name of a share, and by how much it has changed over the range. */
export const IEAssetHeaderChip = widget<AssetChipProps>(
  'IEAssetHeaderChip',
  {},
  ({ percentageStateKey, percentChange, ...chip }) => {
    const { isToday, change } = useShownRange();
    const ofToday = useLive(percentageStateKey, percentChange);
    return (
      <AssetChip
        {...chip}
        percentageStateKey={isToday ? percentageStateKey : undefined}
        percentChange={change ?? percentChange}
        // a share that has not moved shows no change
        isPercentageVisible={!!parseAmount(isToday ? ofToday : change)}
      />
    );
  },
);

export interface HeaderPriceProps extends RealtimeTextProps {
  /** Path of today's change in the store. */
  percentageStateKey?: string;
}

/** The price of a share, in the colour of its change over the range. */
export const IEAssetHeaderPrice = widget<HeaderPriceProps>(
  'IEAssetHeaderPrice',
  {},
  ({ percentageStateKey, ...price }) => {
    const { isToday, change } = useShownRange();
    const shown = useLive<unknown>(isToday ? percentageStateKey : undefined, change);
    return <RealtimeTextComponent {...price} color={trendColour(directionOf(shown))} />;
  },
);
