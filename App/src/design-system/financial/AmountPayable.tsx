/*
 * Draws one row with a label on the left and the amount, formatted as currency, on the right. It
 * keeps no state, and `amount` is declared as required.
 */
import { View } from 'react-native';
import { formatCurrency } from '@/core/money/format';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

export interface AmountPayableProps {
  amount: number | string;
  /**
   * Falls back to "Amount payable" when undefined.
   */
  label?: string;
}

/** What an order comes to. */
export const AmountPayable = widget<AmountPayableProps>(
  'AmountPayable',
  { required: ['amount'] },
  ({ amount, label = 'Amount payable' }) => (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 16 }}>
      <Text variant="body" color="grey01_black04">
        {label}
      </Text>
      <Text weight={800}>{formatCurrency(amount)}</Text>
    </View>
  ),
);
