import { View } from 'react-native';
import { formatCurrency } from '@/core/money/format';
import { Text } from '@/design-system/basics/Text';
import { TextInput } from '@/design-system/fields/TextInput';
import type { AlertCoin } from './target';
import { type Target, useTarget } from './useTarget';

interface TargetFieldProps {
  title?: string;
  currentPriceTitle?: string;
  coin: AlertCoin | undefined;
  target: Target;
  isInvalid: boolean;
  onChange: (price: string) => void;
}

/** The field for the price of the alert, with the coin's current price below it. */
export function TargetField({ coin, target, currentPriceTitle = '', ...field }: TargetFieldProps) {
  const { price, precision, text } = useTarget(coin, target);
  const now = formatCurrency(price, { precision }) || '--';
  return (
    <View style={{ gap: 8 }}>
      <TextInput
        {...field}
        labelColor="grey01_black04"
        value={text}
        prefix="₹"
        size="lg"
        isLocalisedInput
        precision={precision}
      />
      <Text variant="label2" weight={700} color="grey01_black04">
        {coin ? `${currentPriceTitle.replace('X', coin.symbol.toUpperCase())} ${now}` : now}
      </Text>
    </View>
  );
}
