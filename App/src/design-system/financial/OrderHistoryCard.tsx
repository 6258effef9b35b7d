/*
 * Shows one order as a collapsible card whose first child is the heading with its badges and whose
 * second child holds the details and an optional button. The props not needed by the card itself
 * are gathered in `order` and handed whole to both OrderHeading and OrderBadges, so a new prop for
 * either passes through without a change here.
 */
import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { CollapsibleCard, type CollapsibleCardProps } from '@/design-system/cards/CollapsibleCard';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { OrderBadges, type OrderBadgesProps } from './kit/OrderBadges';
import { OrderHeading, type OrderHeadingProps } from './kit/OrderHeading';

/**
 * `isLarge` is left out of the type, so the size of the heading is not a choice for callers of
 * this card.
 */
export interface OrderHistoryCardProps extends Omit<OrderHeadingProps, 'isLarge'>, OrderBadgesProps {
  assetSymbol: string;
  ctaLabel?: string;
  /**
   * The button needs both this and a non-empty `ctaLabel`; with only one of them it is not drawn.
   */
  ctaClick?: (event?: unknown) => unknown;
  onToggle?: CollapsibleCardProps['onToggle'];
}

/** One order. A press opens its details, which are the children. */
export const OrderHistoryCard = widget<OrderHistoryCardProps>(
  'OrderHistoryCard',
  { required: ['assetName', 'assetSymbol', 'orderStatus', 'orderType', 'timeStamp'] },
  ({ children, ctaLabel, ctaClick, onToggle, ...order }) => (
    <CollapsibleCard showChevron={false} isChildrenFluid onToggle={onToggle}>
      <View style={{ gap: space(4) }}>
        <OrderHeading {...order} />
        <OrderBadges {...order} />
      </View>
      <View style={{ paddingHorizontal: space(4), paddingBottom: space(4), gap: space(5) }}>
        <View>{children}</View>
        {!!ctaLabel && ctaClick && (
          <Button variant="tertiary" isButtonFluid title={ctaLabel} onClick={ctaClick} />
        )}
      </View>
    </CollapsibleCard>
  ),
);
