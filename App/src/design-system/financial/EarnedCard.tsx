/*
 * Lays out a holding as a card with a heading row, a badge at its end, and the children below. The
 * badge takes one of two forms: a GenericBadge with the caller's own colours, or a Badge whose
 * look follows the status. The children sit outside the padded row, so they bring their own
 * spacing.
 */
import { Badge } from '@/design-system/basics/Badge';
import { Card } from '@/design-system/basics/Card';
import { GenericBadge } from '@/design-system/basics/GenericBadge';
import { widget } from '@/design-system/frame/widget';
import type {
  BadgeVariant,
  CardColour,
  Radius,
  TextColour,
  TextVariant,
} from '@/design-system/theme/vocabulary';
import { AssetHeading } from './kit/AssetHeading';

export interface EarnedCardProps {
  /** Address of the logo. */
  iconSrc: string;
  title: string;
  subTitle?: string;
  titleVariant?: TextVariant;
  /**
   * Required even if both badge colours are given, in which case it isn't used for drawing.
   */
  badgeStatus: BadgeVariant;
  badgeTitle: string;
  /** These two colours replace those of the status if both are given. */
  badgeBackgroundColor?: CardColour;
  /**
   * Given without the background colour, it is ignored, and the badge keeps the look of its
   * status.
   */
  badgeTextColor?: TextColour;
  backgroundColor?: CardColour;
  radius?: Radius;
  hasTopRadius?: boolean;
  /**
   * Makes the whole card a button, the details included. Without it, no role is set.
   */
  onClick?: (event?: unknown) => unknown;
}

/** A holding that earns interest, such as a staked coin or a deposit. The children are its details. */
export const EarnedCard = widget<EarnedCardProps>(
  'EarnedCard',
  { required: ['iconSrc', 'title', 'badgeStatus', 'badgeTitle', 'children'] },
  ({ badgeTitle, badgeBackgroundColor: ground, badgeTextColor: color, ...card }) => (
    <Card
      color={card.backgroundColor ?? 'black01'}
      radius={card.radius}
      hasTopRadius={card.hasTopRadius}
      role={card.onClick && 'button'}
      onClick={card.onClick}
    >
      <Card p="4b" gap={12} flexDirection="row" alignItems="center">
        <AssetHeading
          icon={card.iconSrc}
          title={card.title}
          titleProps={{ variant: card.titleVariant ?? 'value4', numberOfLines: 2 }}
          subTitle={card.subTitle}
          subTitleProps={{ variant: 'label2' }}
        />
        {ground && color ? (
          <GenericBadge title={badgeTitle} size="lg" radius="sm" backgroundColor={ground} color={color} />
        ) : (
          <Badge variant={card.badgeStatus} size="lg">
            {badgeTitle}
          </Badge>
        )}
      </Card>
      {card.children}
    </Card>
  ),
);
