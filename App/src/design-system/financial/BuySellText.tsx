/*
 * Shows both prices side by side as formatted currency, buying in the `marketUp` colour and
 * selling in `marketDown`. Both are declared as required.
 */
import { View } from 'react-native';
import { formatCurrency } from '@/core/money/format';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

/**
 * Either price may come as a number or as a text; formatCurrency gets it unchanged.
 */
export interface BuySellTextProps {
  buy: number | string;
  sell: number | string;
}

/** The buying price and the selling price of an asset. */
export const BuySellText = widget<BuySellTextProps>(
  'BuySellText',
  { required: ['buy', 'sell'], fetched: { buy: 'number', sell: 'number' } },
  ({ buy, sell }) => (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      <Text variant="label2" weight={700} color="marketUp">{`Buy ${formatCurrency(buy)}`}</Text>
      <Text variant="label2" weight={700} color="marketDown">{`Sell ${formatCurrency(sell)}`}</Text>
    </View>
  ),
);
