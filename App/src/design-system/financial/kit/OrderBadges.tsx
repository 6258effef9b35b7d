import { View } from 'react-native';
import { own } from '@/core/records';
import { Badge } from '@/design-system/basics/Badge';
import { badgeVariants, orderStatuses } from '@/design-system/theme/statuses';

const variants = Object.fromEntries(
  Object.entries(orderStatuses).map(([name, label]) => [label, badgeVariants[name]]),
);

/** The badge variant for the status of an order, which is given by its label. `undefined` for any other text. */
export const statusBadge = (status: unknown) => own(variants, status);

export interface OrderBadgesProps {
  orderStatus?: string;
  /** In percent. */
  orderProgress?: number | string;
  orderType?: string;
  orderStatusTestId?: string;
  orderTypeTestId?: string;
}

/** State, progress and type of an order. */
export function OrderBadges({ orderStatus, orderProgress, orderType, ...props }: OrderBadgesProps) {
  const variant = statusBadge(orderStatus);
  const look = { size: 'lg', weight: 400 } as const;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }}>
      {variant && <Badge variant={variant} {...look} testId={props.orderStatusTestId} />}
      {!!Number(orderProgress) && <Badge variant="generic" {...look}>{`${orderProgress}%`}</Badge>}
      {!!orderType && (
        <Badge variant="generic" {...look} testId={props.orderTypeTestId}>
          {orderType}
        </Badge>
      )}
    </View>
  );
}
