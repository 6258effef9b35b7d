import { useState } from 'react';
import { formatUnrealizedGain } from '@/core/money/format';
import { ReturnsCalculator } from '@/design-system/fields/ReturnsCalculator';
import { widget } from '@/design-system/frame/widget';
import { type PastReturnsProps, rupees, useInvestment } from '@/features/shared/assets/returnsCalculator';
import { type PastReturns, type Period, pastResult } from './returns';

export interface FundReturnsCalculatorProps extends Omit<PastReturnsProps, 'sortKeyList'>, PastReturns {
  sortKeyList: readonly Period[];
  assetName?: string;
}

/** What an amount would have become in a fund, invested once or every month. */
export const FundReturnsCalculator = widget<FundReturnsCalculatorProps>(
  'FundReturnsCalculator',
  {},
  ({ sliderRange, snapStep, returns, duration_set, sipReturnsData, logServiceEvent, ...props }) => {
    const { assetType, assetCap, assetName, fail: _, ...calculator } = props;
    const { amount, slider, logChoice } = useInvestment({ sliderRange, snapStep, logServiceEvent });
    const [{ type, index }, choose] = useState({
      type: calculator.pillTypeList?.[calculator.selectedIndex ?? 0]?.key ?? 'LUMPSUM',
      index: 0,
    });
    const past = { returns, duration_set, sipReturnsData };
    const { invested, worth, gain } = pastResult(amount, type, calculator.sortKeyList?.[index], past);
    return (
      <ReturnsCalculator
        {...calculator}
        {...slider}
        showInvestedAndProfits
        flexWrapProfitPercentageText
        totalInvestedValue={rupees(invested)}
        formattedCalculatedValue={worth === undefined ? '--' : rupees(worth)}
        totalProfit={gain === undefined ? '' : `(${formatUnrealizedGain(gain, false)}%)`}
        onPillChange={(pill, index) => {
          const type = pill?.key ?? 'LUMPSUM';
          choose({ type, index });
          logChoice({ investment_type: type, assetClass: 'Mutual Funds', assetType, assetCap, assetName });
        }}
      />
    );
  },
);
