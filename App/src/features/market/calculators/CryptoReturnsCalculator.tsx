import { useState } from 'react';
import { add, divide, multiply, roundAmount } from '@/core/money/decimal';
import { formatUnrealizedGain } from '@/core/money/format';
import { own } from '@/core/records';
import { ReturnsCalculator } from '@/design-system/fields/ReturnsCalculator';
import { widget } from '@/design-system/frame/widget';
import { type PastReturnsProps, rupees, useInvestment } from '@/features/shared/assets/returnsCalculator';

export interface CryptoReturnsCalculatorProps extends Omit<PastReturnsProps, 'isSingleFooter'> {
  /** What the coin has gained over each period, in percent. */
  returns?: Readonly<Record<string, string | number>>;
  coinSymbol?: string;
}

/** Calculates what an amount would be worth now if the user had invested it in the coin some time ago. */
export const CryptoReturnsCalculator = widget<CryptoReturnsCalculatorProps>(
  'CryptoReturnsCalculator',
  {},
  ({ sliderRange, snapStep, returns = {}, logServiceEvent, ...props }) => {
    const { assetType, assetCap, coinSymbol, fail: _, ...calculator } = props;
    const { amount, slider, logChoice } = useInvestment({ sliderRange, snapStep, logServiceEvent });
    const [period, setPeriod] = useState(0);
    const gainOver = (index: number) => own(returns, calculator.sortKeyList?.[index]?.key);
    const gain = gainOver(period) ?? 0;
    return (
      <ReturnsCalculator
        {...calculator}
        {...slider}
        showInvestedAndProfits
        isSingleFooter
        formattedCalculatedValue={rupees(add(amount, divide(multiply(amount, gain), 100)))}
        totalProfit={`(${formatUnrealizedGain(roundAmount(gain, 2), false)}%)`}
        onPillChange={(_, index) => {
          setPeriod(index);
          logChoice({
            assetClass: 'Crypto',
            assetType,
            assetCap,
            coinSymbol,
            duration: calculator.sortKeyList?.[index]?.key,
            return: gainOver(index),
          });
        }}
      />
    );
  },
);
