import { useState } from 'react';
import { View } from 'react-native';
import { parseAmount } from '@/core/money/parse';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { InputRange } from '@/design-system/fields/InputRange';
import { RadioInput } from '@/design-system/fields/RadioInput';
import { widget } from '@/design-system/frame/widget';
import { maturedAmount } from '@/features/fixedDeposits/booking/interest';
import { log } from '@/features/fixedDeposits/log';
import { amountsFrom, type EarlyEnd, inMonths, inShort, type Rate, rateFor } from './growth';
import { WithdrawalTable } from './WithdrawalTable';

export interface InterestCalculatorProps {
  /** Rupees. */
  minAmount: number;
  maxAmount: number;
  /** Months. */
  minTenure: number;
  maxTenure: number;
  initialMonths?: number;
  regularRates?: readonly Rate[];
  seniorCitizenRates?: readonly Rate[];
  /** What the issuer pays when the deposit ends early, by the label for the time of that. */
  withdrawalInterest?: Readonly<Record<string, EarlyEnd>>;
  calculatorTitle?: string;
  amountTitle?: string;
  tenureTitle?: string;
  interestRateTitle?: string;
  seniorCitizenTitle?: string;
  withdrawalTitle?: string;
  withdrawalSubTitle?: string;
  withdrawalNote?: string;
}

const answers = [
  { label: 'Yes', value: true },
  { label: 'No', value: false },
];
const logHome = (name: string, properties: object) => log(name, { page: 'FD Home', ...properties });

interface RowProps {
  title: string | undefined;
  value: string;
}

const Row = ({ title, value }: RowProps) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: 12 }}>
    <Text variant="label1" weight={700} color="grey01_black04" flexShrink={1}>
      {title}
    </Text>
    <Text variant="header4" weight={700}>
      {value}
    </Text>
  </View>
);

interface SliderProps extends RowProps {
  min: number;
  max: number;
  at: number;
  onMove: (place: number) => void;
  onEnd: (place: number) => void;
}

const Slider = ({ min, max, at, onMove, onEnd, ...row }: SliderProps) => (
  <View style={{ gap: 8 }}>
    <Row {...row} />
    <InputRange
      min={min}
      max={max}
      step={1}
      value={at}
      valueText={row.value}
      accessibilityLabel={row.title}
      activeBarColor="blue01"
      dotColor="blue01"
      onSliderChange={onMove}
      onDragEnd={onEnd}
    />
  </View>
);

/** Shows what an amount would grow to in a deposit, and what the user would get back if they ended it early. */
export const InterestCalculator = widget<InterestCalculatorProps>(
  'FDInterestCalculator',
  {
    required: ['minAmount', 'maxAmount', 'minTenure', 'maxTenure'],
    kinds: {
      minAmount: 'number',
      maxAmount: 'number',
      minTenure: 'number',
      maxTenure: 'number',
      initialMonths: 'number',
    },
  },
  ({ minAmount, maxAmount, minTenure, maxTenure, initialMonths = minTenure, ...props }) => {
    const { regularRates, seniorCitizenRates, withdrawalInterest = {} } = props;
    const amounts = amountsFrom(minAmount, maxAmount);
    /** Where the slider's handles are while the user drags them. The results change only when a handle is released. */
    const [moved, move] = useState({ place: 0, months: initialMonths });
    const [chosen, setChosen] = useState({
      principal: minAmount,
      months: initialMonths,
      isSenior: false,
      rate: rateFor(initialMonths, regularRates) ?? parseAmount(regularRates?.[0]?.interest_rate),
    });
    const { isSenior, rate } = chosen;
    const choose = (change: Partial<typeof chosen>) =>
      setChosen((held) => {
        const next = { ...held, ...change };
        const rates = next.isSenior ? seniorCitizenRates : regularRates;
        return { ...next, rate: rateFor(next.months, rates) ?? held.rate };
      });

    const amount = amounts.at(moved.place);
    const months = inMonths(moved.months);
    return (
      <View style={{ gap: 32 }}>
        <Card color="black01" radius="lg" p="sm" gap={24}>
          <Text variant="header4" weight={700} textAlign="center">
            {props.calculatorTitle}
          </Text>
          <Slider
            title={props.amountTitle}
            value={inShort(amount)}
            min={0}
            max={amounts.last}
            at={moved.place}
            onMove={(place) => move((held) => ({ ...held, place }))}
            onEnd={(place) => {
              const principal = amounts.at(place);
              choose({ principal });
              logHome('Total Investment Setup', { amount: principal });
            }}
          />
          <Slider
            title={props.tenureTitle}
            value={months}
            min={minTenure}
            max={maxTenure}
            at={moved.months}
            onMove={(months) => move((held) => ({ ...held, months }))}
            onEnd={(months) => {
              choose({ months });
              logHome('Tenure Setup', { months });
            }}
          />
          <Row title={props.interestRateTitle} value={rate === undefined ? '--' : `${rate}%`} />
          <View
            role="radiogroup"
            accessibilityLabel={props.seniorCitizenTitle}
            style={{
              flexDirection: 'row',
              flexWrap: 'wrap',
              alignItems: 'center',
              justifyContent: 'space-between',
              gap: 12,
            }}
          >
            <Text variant="label1" weight={700} color="grey01_black04" flexShrink={1}>
              {props.seniorCitizenTitle}
            </Text>
            <View style={{ flexDirection: 'row', gap: 24 }}>
              {answers.map(({ label, value }) => (
                <RadioInput
                  key={label}
                  label={label}
                  isSelected={value === isSenior}
                  onClick={() => {
                    choose({ isSenior: value });
                    logHome('Senior Citizen Clicked', { type: value });
                  }}
                />
              ))}
            </View>
          </View>
          <Card color="black1" radius="md" p="sm" alignItems="center" gap={4}>
            <Text variant="header2" weight={800} color="marketUp">
              {rate === undefined ? '--' : inShort(maturedAmount(amount, rate, moved.months, 'At Maturity'))}
            </Text>
            <Text variant="label1" color="grey01_black04">
              {`Expected Returns in ${months}`}
            </Text>
          </Card>
        </Card>
        {rate !== undefined && Object.keys(withdrawalInterest).length > 0 && (
          <WithdrawalTable
            withdrawals={withdrawalInterest}
            principal={chosen.principal}
            rate={rate}
            months={chosen.months}
            title={props.withdrawalTitle}
            subTitle={props.withdrawalSubTitle}
            note={props.withdrawalNote}
          />
        )}
      </View>
    );
  },
);
