import { own } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import {
  AssetGraphMutualFundsHeader,
  type AssetGraphMutualFundsHeaderProps,
} from '@/design-system/financial/AssetGraphMutualFundsHeader';
import { widget } from '@/design-system/frame/widget';

export interface FundHeaderProps
  extends Omit<AssetGraphMutualFundsHeaderProps, 'priceColor' | 'price_change_label' | 'percentChange'> {
  /** The return in percent for each period, such as "one_month". */
  returnsData?: Readonly<Record<string, number>>;
  /** The label of each period. */
  completeDataSet?: Readonly<Record<string, { returnsKeyParam?: string }>>;
}

/** The value of a fund, and what it has gained over the time that the chart shows. */
export const FundHeader = widget<FundHeaderProps>(
  'FundHeader',
  {},
  ({ returnsData = {}, completeDataSet = {}, fail: _, ...fund }) => {
    const period = useStore(({ graph }) => graph.percentChangeMutualFunds);
    const label = own(completeDataSet, period)?.returnsKeyParam;
    return (
      <AssetGraphMutualFundsHeader
        {...fund}
        price_change_label={label ? `${label} Returns` : 'Returns'}
        percentChange={own(returnsData, period) ?? '-'}
      />
    );
  },
);
