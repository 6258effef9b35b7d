import { View } from 'react-native';
import { roundAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { Card } from '@/design-system/basics/Card';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';

/** A gain or loss in rupees with its sign, rounded to paise: +₹125.40, -₹8.05, ₹0. */
export function signedRupees(gain: unknown): string {
  const rounded = roundAmount(gain, 2);
  if (!rounded) return '--';
  if (rounded === '0') return '₹0';
  return `${rounded.startsWith('-') ? '' : '+'}${formatCurrency(rounded)}`;
}

interface BoostedOrdersProps {
  count?: string | number;
  icon?: string;
  /** Path of their live gain in the store. */
  gainKey?: string;
}

/** The strip under a net worth: how many boosted orders are open, and what they gain together. */
export function BoostedOrders({ count, icon, gainKey }: BoostedOrdersProps) {
  const gain = signedRupees(useLive<unknown>(gainKey, undefined));
  return (
    <Card color="action" hasTopRadius={false} px="sm" py="xs" gap={8} flexDirection="row" alignItems="center">
      {!!icon && <Picture addresses={[icon]} resizeMode="contain" style={{ width: 16, height: 16 }} />}
      <View style={{ flex: 1 }}>
        <Text variant="label2" color="white_white" weight={700} numberOfLines={1}>
          {`${count ?? ''} Boosted Orders`}
        </Text>
      </View>
      <Text variant="label2" color="white_white" weight={700}>
        {gain}
      </Text>
    </Card>
  );
}
