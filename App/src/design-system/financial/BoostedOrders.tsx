import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import { signedRupees } from './kit/figures';

interface BoostedOrdersProps {
  count?: string | number;
  icon?: string;
  /** Store path of the live gain of all these orders. */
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
