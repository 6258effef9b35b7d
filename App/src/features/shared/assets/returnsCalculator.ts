import { useRef } from 'react';
import { formatCurrency } from '@/core/money/format';
import { withNumbers } from '@/core/money/parse';
import { type AnyRecord, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import type { ReturnsCalculatorProps } from '@/design-system/fields/ReturnsCalculator';
import { stopsOf } from '@/design-system/fields/stops';
import { useChoice } from '@/design-system/fields/useChoice';

type Calculated =
  | 'formatedValue'
  | 'formattedCalculatedValue'
  | 'isProfit'
  | 'onPillChange'
  | 'onSliderChange'
  | 'showInvestedAndProfits'
  | 'sliderRange'
  | 'totalInvestedValue'
  | 'totalProfit';

/** The properties that a layout sets for a calculator of past returns. */
export interface PastReturnsProps extends Omit<ReturnsCalculatorProps, Calculated> {
  /** The smallest and the largest amount, in rupees. */
  sliderRange?: { min?: number; max?: number };
  assetType?: string;
  assetCap?: string;
  logServiceEvent?: object;
}

export const rupees = (amount: unknown) => formatCurrency(amount, { precision: 0 });

/** The amount that the user sets, the properties of its slider, and a function that logs their other choices. */
export function useInvestment({ sliderRange, snapStep = 500, logServiceEvent }: Partial<PastReturnsProps>) {
  const { min = 500, max = 100_000 } = withNumbers(sliderRange ?? {}, 'min', 'max');
  const [amount, setAmount] = useChoice(min);
  const isChosen = useRef(false);
  return {
    amount,
    slider: {
      sliderRange: { min, max: stopsOf(min, max, snapStep).last },
      snapStep,
      formatedValue: rupees(amount),
      onSliderChange: (value: number) => setAmount(Math.floor(value)),
    },
    logChoice: (properties: AnyRecord) => {
      const event = readPath(logServiceEvent, 'assetReturnsCalculatorInvestmentTypeClicked');
      // the first call comes from the preselected pill, not from the user
      if (isChosen.current) logRecord(event, properties);
      isChosen.current = true;
    },
  };
}
