import { useState } from 'react';
import { View } from 'react-native';
import { add, compare } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { formatKeyboardInput } from '@/core/money/typing';
import { Grid } from '@/design-system/basics/Grid';
import { Icon } from '@/design-system/basics/Icon';
import { Pills, type PillsProps } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { TextInput, type TextInputProps } from '@/design-system/fields/TextInput';
import { inOrder } from '@/design-system/frame/inOrder';

/** One way to pay, such as UPI. */
interface PaymentWay {
  isAvailable?: boolean;
  min?: number;
  max?: number;
  limitMessage?: string;
}

export interface AmountEntryProps {
  depositInput: Pick<TextInputProps, 'title' | 'prefix' | 'inputType' | 'variant' | 'size'> & {
    /** The amount that is entered at first. */
    value?: string | number;
    wallet?: { min?: string | number; max?: string | number; bankName?: string };
  };
  /** Buttons that add the amount in their label, such as "+1,000". */
  pillData?: readonly PillsProps[];
  horizontalGap?: number;
  paymentConfig?: Readonly<Partial<Record<'UPI' | 'BANK' | 'NET' | 'WALLET', PaymentWay>>>;
}

interface OwnProps
  extends AmountEntryProps,
    Pick<TextInputProps, 'placeholder' | 'autoFocus' | 'onFocus' | 'onBlur'> {
  amount: string;
  error: string;
  onChange: (amount: string) => void;
  /** Called when the user adds an amount by one of the buttons. */
  onAdd: (step: number) => void;
}

/** The ways to pay with their limits, each marked as possible or not for the amount. */
const Ways = ({ amount, ways }: { amount: string; ways: readonly PaymentWay[] }) => (
  <View style={{ gap: 12 }}>
    {inOrder(ways, ({ min = 0, max = 0, limitMessage = '' }) => {
      // an empty field is not an error
      const isFine = !amount || (compare(amount, min) >= 0 && compare(amount, max) <= 0);
      const limit = (name: string, sum: number) => (
        <Text variant="label1" color="grey01_black04" textAlign="right">
          {`${name} ${formatCurrency(sum, { stripTrailingZeros: true })}`}
        </Text>
      );
      return (
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <Icon name={isFine ? 'available_green' : 'not_available_red'} size="xxs" />
          <View style={{ flex: 1 }}>
            <Text
              variant="label1"
              weight={700}
              accessibilityLabel={`${limitMessage}: ${isFine ? 'possible' : 'not possible'}`}
            >
              {limitMessage}
            </Text>
          </View>
          {limit('Min', min)}
          <View style={{ minWidth: 112 }}>{limit('Max', max)}</View>
        </View>
      );
    })}
  </View>
);

/** The field for the amount of a deposit, with buttons that add to it. */
export function AmountEntry({
  depositInput,
  pillData = [],
  paymentConfig = {},
  horizontalGap = 8,
  amount,
  error,
  ...props
}: OwnProps) {
  const [added, setAdded] = useState<string>();
  const { wallet = {}, value: _, ...field } = depositInput;
  const { min = '--', max = '--', bankName = '' } = wallet;
  const { UPI, BANK, NET, WALLET } = paymentConfig;
  const ways = [UPI, BANK, NET, WALLET].filter((way) => way?.isAvailable) as PaymentWay[];
  return (
    <View style={{ gap: 24 }}>
      <TextInput
        {...field}
        placeholder={props.placeholder}
        autoFocus={props.autoFocus}
        isLocalisedInput
        precision={2}
        value={amount}
        errorMessage={error}
        subTextRight={`Min: ${min} | Max: ${max} ${bankName}`.trim()}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
        onChange={(typed) => {
          setAdded(undefined);
          props.onChange(typed);
        }}
      />
      {/* takes back the half gap that the grid has around it */}
      <View style={{ marginHorizontal: -horizontalGap / 2 }}>
        <Grid numColumns={4} horizontalGap={horizontalGap} overflow="visible">
          {pillData.map((pill) => (
            <Pills
              key={pill.label}
              {...pill}
              isFluid
              isActive={pill.label === added}
              onClick={(label) => {
                const step = parseAmount(label) ?? 0;
                setAdded(label);
                props.onAdd(step);
                props.onChange(formatKeyboardInput(add(amount, step)));
              }}
            />
          ))}
        </Grid>
      </View>
      {ways.length > 0 && <Ways amount={amount} ways={ways} />}
    </View>
  );
}
