import { useRef, useState } from 'react';
import { formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import { readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { ReturnsCalculator, type ReturnsCalculatorProps } from '@/design-system/fields/ReturnsCalculator';
import { stopsOf } from '@/design-system/fields/stops';
import { useChoice } from '@/design-system/fields/useChoice';
import { widget } from '@/design-system/frame/widget';
import { outcomeOf, type PastReturns, type Period } from './returns';

type Calculated =
  | 'formatedValue'
  | 'formattedCalculatedValue'
  | 'isProfit'
  | 'onPillChange'
  | 'onSliderChange'
  | 'showInvestedAndProfits'
  | 'sliderRange'
  | 'sortKeyList'
  | 'totalInvestedValue'
  | 'totalProfit';

export interface FundReturnsCalculatorProps extends Omit<ReturnsCalculatorProps, Calculated>, PastReturns {
  /** Rupees. */
  sliderRange?: { min?: number; max?: number };
  sortKeyList: readonly Period[];
  assetType?: string;
  assetCap?: string;
  assetName?: string;
  logServiceEvent?: object;
}

const rupees = (amount: unknown) => formatCurrency(amount, { precision: 0 });

/** What an amount would have become in a fund, invested once or every month. */
export const FundReturnsCalculator = widget<FundReturnsCalculatorProps>(
  'FundReturnsCalculator',
  {},
  ({ sliderRange, snapStep = 500, returns, duration_set, sipReturnsData, logServiceEvent, ...props }) => {
    const { assetType, assetCap, assetName, fail: _, ...calculator } = props;
    const { min = 500, max = 100_000 } = sliderRange ?? {};
    const [amount, setAmount] = useChoice(min);
    const [{ type, index }, choose] = useState({
      type: calculator.pillTypeList?.[calculator.selectedIndex ?? 0]?.key ?? 'LUMPSUM',
      index: 0,
    });
    const past = { returns, duration_set, sipReturnsData };
    const { invested, worth, gain, isProfit } = outcomeOf(
      amount,
      type,
      calculator.sortKeyList?.[index],
      past,
    );

    // the first choice is the layout's
    const isChosen = useRef(false);
    const log = (investment_type: string) => {
      const event = readPath(logServiceEvent, 'assetReturnsCalculatorInvestmentTypeClicked');
      const fund = { assetClass: 'Mutual Funds', assetType, assetCap, assetName };
      if (isChosen.current) logRecord(event, { investment_type, ...fund });
      isChosen.current = true;
    };
    return (
      <ReturnsCalculator
        {...calculator}
        sliderRange={{ min, max: stopsOf(min, max, snapStep).last }}
        snapStep={snapStep}
        showInvestedAndProfits
        flexWrapProfitPercentageText
        formatedValue={rupees(amount)}
        totalInvestedValue={rupees(invested)}
        formattedCalculatedValue={worth === undefined ? '--' : rupees(worth)}
        totalProfit={gain === undefined ? '' : `(${formatUnrealizedGain(gain, false)}%)`}
        isProfit={isProfit}
        onSliderChange={(value) => setAmount(Math.floor(value))}
        onPillChange={(pill, index) => {
          const type = pill?.key ?? 'LUMPSUM';
          choose({ type, index });
          log(type);
        }}
      />
    );
  },
);
