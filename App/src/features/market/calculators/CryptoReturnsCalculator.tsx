import { useRef, useState } from 'react';
import { add, compare, divide, multiply, roundAmount } from '@/core/money/decimal';
import { formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import { own, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { ReturnsCalculator, type ReturnsCalculatorProps } from '@/design-system/fields/ReturnsCalculator';
import { stopsOf } from '@/design-system/fields/stops';
import { useChoice } from '@/design-system/fields/useChoice';
import { widget } from '@/design-system/frame/widget';

type Calculated =
  | 'formatedValue'
  | 'formattedCalculatedValue'
  | 'isProfit'
  | 'isSingleFooter'
  | 'onPillChange'
  | 'onSliderChange'
  | 'showInvestedAndProfits'
  | 'sliderRange'
  | 'totalInvestedValue'
  | 'totalProfit';

export interface CryptoReturnsCalculatorProps extends Omit<ReturnsCalculatorProps, Calculated> {
  /** Rupees. */
  sliderRange?: { min?: number; max?: number };
  /** What the coin has gained over each period, in percent. */
  returns?: Readonly<Record<string, string | number>>;
  assetType?: string;
  assetCap?: string;
  coinSymbol?: string;
  logServiceEvent?: object;
}

const rupees = (amount: unknown) => formatCurrency(amount, { precision: 0 });

/** What an amount would have become, had it bought the coin a while ago. */
export const CryptoReturnsCalculator = widget<CryptoReturnsCalculatorProps>(
  'CryptoReturnsCalculator',
  {},
  ({ sliderRange, snapStep = 500, returns = {}, logServiceEvent, ...props }) => {
    const { assetType, assetCap, coinSymbol, fail: _, ...calculator } = props;
    const { min = 500, max = 100_000 } = sliderRange ?? {};
    const [amount, setAmount] = useChoice(min);
    const [period, setPeriod] = useState(0);
    const gainOver = (index: number) => own(returns, calculator.sortKeyList?.[index]?.key);
    const gain = gainOver(period) ?? 0;

    const isChosen = useRef(false);
    const choose = (index: number) => {
      setPeriod(index);
      if (isChosen.current)
        logRecord(readPath(logServiceEvent, 'assetReturnsCalculatorInvestmentTypeClicked'), {
          assetClass: 'Crypto',
          assetType,
          assetCap,
          coinSymbol,
          duration: calculator.sortKeyList[index]?.key,
          return: gainOver(index),
        });
      // the first period is nobody's choice
      isChosen.current = true;
    };
    return (
      <ReturnsCalculator
        {...calculator}
        sliderRange={{ min, max: stopsOf(min, max, snapStep).last }}
        snapStep={snapStep}
        showInvestedAndProfits
        isSingleFooter
        formatedValue={rupees(amount)}
        formattedCalculatedValue={rupees(add(amount, divide(multiply(amount, gain), 100)))}
        totalProfit={`(${formatUnrealizedGain(roundAmount(gain, 2), false)}%)`}
        isProfit={compare(gain, 0) >= 0}
        onSliderChange={(value) => setAmount(Math.floor(value))}
        onPillChange={(_, index) => choose(index)}
      />
    );
  },
);
