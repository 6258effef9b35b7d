/*
 * Draws one order as a card: logo, name and time in the first row, badges below, and a line for
 * the amount if there is one. The card keeps no state and loads nothing; it shows what its props
 * hold and hands taps to onClick.
 */
import { View } from 'react-native';
import { Badge } from '@/design-system/basics/Badge';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { AssetHeading } from '@/design-system/financial/kit/AssetHeading';
import { OrderBadges } from '@/design-system/financial/kit/OrderBadges';
import { OrderLogo } from '@/design-system/financial/kit/OrderLogo';
import type { Size } from '@/design-system/theme/vocabulary';
import type { ShownOrder } from './shownOrder';

/**
 * Being busy only dims the card to half its opacity. It does not hold back taps, so a caller that
 * wants none must leave out onClick.
 */
interface OrderCardProps {
  order: ShownOrder;
  iconSize?: Size;
  /** The most lines for the name. */
  lines?: number;
  /** An amount that is shown in a line of its own. */
  amount?: string;
  /** The order is being changed at the moment. */
  isBusy?: boolean;
  /**
   * Without it the card also has no button role, as for fund orders that lack an orderId.
   */
  onClick?: () => unknown;
}

/** One order in a list. */
export function OrderCard({ order, iconSize = 'sm', lines = 1, amount, isBusy, onClick }: OrderCardProps) {
  // The name defaults to an empty string because logo and heading both use it as their title. An
  // empty operation draws no badge, but an empty amount still draws its line, since only undefined
  // hides that.
  const { name = '', icon, time, status, type, operation } = order;
  return (
    <Card
      color="black01"
      radius="md"
      p="sm"
      gap={12}
      onClick={onClick}
      role={onClick && 'button'}
      style={isBusy && { opacity: 0.5 }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <AssetHeading
          logo={<OrderLogo title={name} src={icon} size={iconSize} />}
          title={name}
          titleProps={{ variant: 'title2', numberOfLines: lines }}
        />
        <Text variant="label2" weight={700} color="grey01_black04">
          {time}
        </Text>
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }}>
        <OrderBadges orderStatus={status} orderType={type} />
        {!!operation && (
          <Badge variant="generic" size="lg" weight={400}>
            {operation}
          </Badge>
        )}
      </View>
      {amount !== undefined && (
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
          <Text variant="label1" color="grey01_black04">
            Amount
          </Text>
          <Text variant="label1" weight={700}>
            {amount}
          </Text>
        </View>
      )}
    </Card>
  );
}
