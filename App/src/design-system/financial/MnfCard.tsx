/*
 * Stacks a row with a picture and a short text, then an optional badge, optional room, and the
 * title. The picture goes either into a progress ring or into a plain image, and the progress
 * properties matter only for the ring. Empty parts are left out together with the card around
 * them, so they take up no padding.
 */
import { Card } from '@/design-system/basics/Card';
import { GenericBadge } from '@/design-system/basics/GenericBadge';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Image } from '@/design-system/basics/Image';
import { Margin } from '@/design-system/basics/Margin';
import { Text } from '@/design-system/basics/Text';
import {
  CircularProgressBar,
  type CircularProgressBarProps,
} from '@/design-system/cards/CircularProgressBar';
import { widget } from '@/design-system/frame/widget';
import type { CardColour, IconName, MarginKey, TextColour } from '@/design-system/theme/vocabulary';

/**
 * The three picked properties keep the types of the ring, to which they are handed unchanged.
 */
export interface MnfCardProps
  extends Pick<CircularProgressBarProps, 'progressPercentage' | 'progressDuration' | 'coinIcon'> {
  cardColor?: CardColour;
  /**
   * Used as a least height, so longer content can still make the card grow.
   */
  height?: number;
  /** False leaves the picture without its ring. */
  isCircularProgressBar?: boolean;
  /**
   * Serves both forms: the source inside the ring, or a plain picture 54 wide. Without the ring an
   * empty value draws nothing, while the ring is drawn even if there is no picture.
   */
  cardImage?: string;
  progressAnimationDelay?: number;
  progressBarColor?: CardColour;
  progressBarWidth?: number;
  /** A short text at the right, with an icon behind it. */
  iconText?: string;
  /**
   * This and `iconSrc` show only together with `iconText`; without that text the whole right side
   * of the row is dropped.
   */
  icon?: IconName;
  iconSrc?: string;
  iconTextColor?: TextColour;
  /**
   * The words of the badge. If empty, the badge goes and so does the padded row that holds it.
   */
  coinSymbol?: string;
  /**
   * Colours the words of the badge, not its background, which is fixed to white_grey.
   */
  badgeColor?: TextColour;
  /** Room above the title. */
  itemMargin?: MarginKey;
  /**
   * A missing title is drawn as an empty text, so the element stays in the card.
   */
  title?: string;
  onClick?: (event?: unknown) => unknown;
}

/** A card for a product. The ring around its picture shows its progress. */
export const MnfCard = widget<MnfCardProps>(
  'MnfCard',
  {},
  ({ isCircularProgressBar = true, cardImage, coinSymbol, title, onClick, ...card }) => (
    <Card
      color={card.cardColor ?? 'black'}
      p="md"
      minHeight={card.height}
      role={onClick && 'button'}
      onClick={onClick}
    >
      <Card flexDirection="row" alignItems="center" justifyContent="space-between" gap={8}>
        {isCircularProgressBar ? (
          <CircularProgressBar
            size="xl"
            coinSrc={cardImage}
            coinIcon={card.coinIcon}
            progressPercentage={card.progressPercentage}
            animationDelay={card.progressAnimationDelay}
            progressDuration={card.progressDuration}
            barColor={card.progressBarColor}
            lineWidth={card.progressBarWidth}
          />
        ) : (
          !!cardImage && <Image src={cardImage} width={54} radius={40} />
        )}
        {!!card.iconText && (
          <IconWithText
            text={card.iconText}
            textVariant="label1"
            textWeight={700}
            textColor={card.iconTextColor ?? 'blue09'}
            icon={card.icon}
            iconSrc={card.iconSrc}
            iconSize="xxxs"
            iconPosition="right"
            iconSameForLight
            spacingBetween="1b"
            alignItems="center"
          />
        )}
      </Card>
      {!!coinSymbol && (
        <Card pt="sm" pb="xxs" flexDirection="row">
          <GenericBadge
            title={coinSymbol}
            size="md"
            weight={700}
            radius="xs"
            backgroundColor="white_grey"
            color={card.badgeColor ?? 'secondary18'}
          />
        </Card>
      )}
      {!!card.itemMargin && <Margin margin={card.itemMargin} />}
      <Text variant="title3" weight={700}>
        {title ?? ''}
      </Text>
    </Card>
  ),
);
