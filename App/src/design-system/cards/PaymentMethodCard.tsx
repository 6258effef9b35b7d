/*
 * Draws a way to pay as a pressable card: title, optional badge and an arrow in one row, and any
 * children below. The inner card around the arrow takes the rest of the width, which pushes the
 * arrow to the right edge.
 */
import { Card } from '@/design-system/basics/Card';
import { GenericBadge } from '@/design-system/basics/GenericBadge';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { BadgeSize, CardColour, Radius, TextColour, Weight } from '@/design-system/theme/vocabulary';

export interface PaymentMethodCardProps {
  /**
   * Also the key of the outer card. When the title changes, React mounts a new card instead of
   * updating the old one, so a press begun on the former cannot end on its successor.
   */
  title: string;
  titleColor?: TextColour;
  titleAccessLabel?: string;
  backgroundColor?: CardColour;
  /**
   * Without it the card has no button role, though the arrow is still drawn.
   */
  onClick?: (event?: unknown) => unknown;
  /**
   * The five badge props below have an effect only if this is not empty.
   */
  badgeLabel?: string;
  badgeTextColor?: TextColour;
  badgeBackgroundColor?: CardColour;
  badgeRadius?: Radius;
  badgeSize?: BadgeSize;
  badgeFontWeight?: Weight;
}

/** One way to pay. */
export const PaymentMethodCard = widget<PaymentMethodCardProps>(
  'PaymentMethodCard',
  { required: ['title'], fetched: { title: 'text' } },
  ({ title, titleColor, backgroundColor, badgeLabel, children, onClick, ...props }) => (
    // a press on one that has taken its place was not meant for it
    <Card key={title} color={backgroundColor} p="sm" role={onClick && 'button'} onClick={onClick}>
      <Card flexDirection="row" alignItems="center" gap={4}>
        <Text
          variant="header4"
          weight={800}
          color={titleColor}
          flexShrink={1}
          accessibilityLabel={props.titleAccessLabel}
        >
          {title}
        </Text>
        {!!badgeLabel && (
          <GenericBadge
            title={badgeLabel}
            color={props.badgeTextColor}
            backgroundColor={props.badgeBackgroundColor}
            radius={props.badgeRadius}
            size={props.badgeSize}
            weight={props.badgeFontWeight}
          />
        )}
        <Card flex={1} alignItems="flex-end">
          <Icon name="right_triangle_arrow_black_rounded" size="xxxxs" />
        </Card>
      </Card>
      {children}
    </Card>
  ),
);
