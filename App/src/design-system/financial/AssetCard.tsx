/*
 * Draws one asset as a pressable card, either as a line of a list or as a square tile, depending
 * on `variant`. Both forms take their price and change from `Figures`, which hands the fixed
 * values and the state keys down to `Price` and `ChangeText`, so the card itself does not read the
 * store. The same `variant` picks the skeleton, which keeps the shape of the card that replaces
 * it.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { cardSkeleton } from '@/design-system/basics/cardSkeleton';
import { GenericBadge } from '@/design-system/basics/GenericBadge';
import { Icon } from '@/design-system/basics/Icon';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { Touchable } from '@/design-system/basics/Touchable';
import { widget } from '@/design-system/frame/widget';
import { type Margins, marginStyle } from '@/design-system/theme/spacing';
import type {
  BadgeSize,
  CardColour,
  Orientation,
  Radius,
  Size,
  TextColour,
} from '@/design-system/theme/vocabulary';
import { AssetHeading } from './kit/AssetHeading';
import { ChangeText } from './kit/ChangeText';
import { Price } from './kit/Price';
import { RowFigures } from './kit/RowFigures';

export interface AssetCardProps extends Margins {
  coinSymbol?: string;
  coinName?: string;
  /** Address of the logo. */
  coinIcon?: string;
  price?: string | number;
  /**
   * Path of the live price in the store. A price found there replaces `price`, except for a 0,
   * which counts as missing.
   */
  priceStateKey?: string;
  percentChange?: string | number;
  /**
   * Path of the live change in the store. Here a 0 is a valid figure and is shown as 0.00%.
   */
  percentageStateKey?: string;
  currency?: string;
  priceColor?: TextColour;
  /** "horizontal" is a square tile for rows that scroll sideways; anything else is a line of a list. */
  variant?: Orientation;
  onClick?: (event?: unknown) => unknown;
  /**
   * Spoken by screen readers for the coin's name, in the line as well as in the tile.
   */
  coinNameAccessLabel?: string;
  /** A badge beside the symbol. */
  currencyTag?: string;
  badgeBackgroundColor?: CardColour;
  badgeTextColor?: TextColour;
  /** The text of a price alert, shown in place of the change. */
  priceAlertProps?: { label?: string };
  /** A badge at the end of the line. */
  tagLabel?: string;
  tagBackgroundColor?: CardColour;
  tagTextColor?: TextColour;
  tagSize?: BadgeSize;
  tagBorderRadius?: Radius;
  /** Addresses of the marks for a chosen and for any other asset. They are only shown if both are given. */
  rightIconSelected?: string;
  rightIconUnSelected?: string;
  rightIconSize?: Size;
  /**
   * Chooses between the two marks; if it is missing, the asset counts as not chosen.
   */
  isSelected?: boolean;
}

/** One asset of a market list, with its live price and change. */
export const AssetCard = widget<AssetCardProps>(
  'AssetCard',
  {
    fetched: { coinName: 'text', coinIcon: 'text' },
    kinds: { coinSymbol: 'text', coinName: 'text' },
    // Both skeletons are constants declared further down, so they may only be named inside a
    // function that runs later. Used directly here, they would throw while the module loads.
    skeleton: (card) => (card.variant === 'horizontal' ? <TileSkeleton /> : <LineSkeleton {...card} />),
  },
  (card) => (
    <Touchable onClick={card.onClick} role="button">
      {card.variant === 'horizontal' ? <Tile {...card} /> : <Line {...card} />}
    </Touchable>
  ),
);

/**
 * Shared by the line and its skeleton, so that a list does not jump when the data arrives.
 */
const HEIGHT = 80;
const LineSkeleton = cardSkeleton(HEIGHT);
/**
 * The automatic height leaves it to the ratio to make the placeholder as high as it is wide, like
 * the tile.
 */
const TileSkeleton = () => <Shimmer style={{ height: 'auto', aspectRatio: 1, borderRadius: 12 }} />;

/**
 * Gives no badge for a missing or an empty text. The line asks for the size "lg", while the tile
 * passes none and leaves the size to the badge.
 */
const currencyTag = (card: AssetCardProps, size?: BadgeSize) =>
  card.currencyTag ? (
    <GenericBadge
      title={card.currencyTag}
      radius="xs"
      size={size}
      backgroundColor={card.badgeBackgroundColor}
      color={card.badgeTextColor}
    />
  ) : undefined;

/**
 * An alert text replaces the change in a line only; a tile keeps its change even if an alert is
 * given. An empty label counts as no alert. A missing change becomes 0, so the card says 0.00%
 * where `ChangeText` would otherwise stay empty.
 */
const Figures = ({ card }: { card: AssetCardProps }) => (
  <>
    <Price
      value={card.price}
      stateKey={card.priceStateKey}
      currency={card.currency}
      color={card.priceColor}
    />
    {card.variant !== 'horizontal' && card.priceAlertProps?.label ? (
      <Text variant="value4" color="grey01_black04" numberOfLines={1}>
        {card.priceAlertProps.label}
      </Text>
    ) : (
      <ChangeText value={card.percentChange ?? 0} stateKey={card.percentageStateKey} />
    )}
  </>
);

function Line(card: AssetCardProps) {
  // May be undefined if only one address is given. The icon below therefore waits for both, or the
  // mark would come and go with the selection.
  const mark = card.isSelected ? card.rightIconSelected : card.rightIconUnSelected;
  return (
    <Card
      color="black01"
      height={HEIGHT}
      px="sm"
      gap={12}
      flexDirection="row"
      alignItems="center"
      isOverflowHidden
      testId="assetCard"
      style={marginStyle(card)}
    >
      <AssetHeading
        icon={card.coinIcon}
        title={card.coinSymbol?.toUpperCase()}
        subTitle={card.coinName}
        subTitleProps={{ accessibilityLabel: card.coinNameAccessLabel }}
        badge={currencyTag(card, 'lg')}
      />
      <RowFigures>
        <Figures card={card} />
      </RowFigures>
      {!!card.tagLabel && (
        <GenericBadge
          title={card.tagLabel}
          weight={700}
          backgroundColor={card.tagBackgroundColor}
          color={card.tagTextColor}
          size={card.tagSize}
          radius={card.tagBorderRadius}
        />
      )}
      {!!card.rightIconSelected && !!card.rightIconUnSelected && (
        <Icon src={mark} size={card.rightIconSize} />
      )}
    </Card>
  );
}

/**
 * The name may take two lines only if it has a space inside and no badge follows below it: "Kelp
 * DAO" gets two, "Bitcoin" one, and "Kelp DAO" with a currency tag one again. Trimming keeps a
 * space at the end from counting as a second word. The minimum width of 0 lets the text column
 * shrink beside the logo, so that long names are cut instead of pushing it out.
 */
const Tile = (card: AssetCardProps) => (
  <Card color="black01" aspectRatio={1} p="xsm" isOverflowHidden testId="assetCard">
    <View style={{ flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 8 }}>
      <View style={{ flex: 1, minWidth: 0 }}>
        <Text variant="value4" weight={700} numberOfLines={1}>
          {card.coinSymbol?.toUpperCase() ?? ''}
        </Text>
        <Text
          variant="label2"
          weight={700}
          color="grey01_black04"
          // a single word stays on one line: broken in two, its end would lie on the price
          numberOfLines={card.currencyTag || !card.coinName?.trim().includes(' ') ? 1 : 2}
          accessibilityLabel={card.coinNameAccessLabel}
          testId="assetHeading"
        >
          {card.coinName ?? ''}
        </Text>
        <View style={{ flexDirection: 'row', marginTop: 4 }}>{currencyTag(card)}</View>
      </View>
      <View aria-hidden>
        <CoinIcon src={card.coinIcon} alt={card.coinName} size="md" />
      </View>
    </View>
    <Figures card={card} />
  </Card>
);
