import { type ImageStyle, Keyboard, StyleSheet, View, type ViewStyle } from 'react-native';
import { entryPath } from '@/core/entries';
import type { ActionDescriptor } from '@/core/layout';
import { setEntryAt } from '@/data/store/entries';
import { Card } from '@/design-system/basics/Card';
import { GenericBadge } from '@/design-system/basics/GenericBadge';
import { Icon } from '@/design-system/basics/Icon';
import { Image } from '@/design-system/basics/Image';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { AssetHeading } from '@/design-system/financial/kit/AssetHeading';
import { ChangeText } from '@/design-system/financial/kit/ChangeText';
import { isGiven } from '@/design-system/financial/kit/figures';
import { LiveGlow } from '@/design-system/financial/kit/Glow';
import { Price } from '@/design-system/financial/kit/Price';
import { RowFigures } from '@/design-system/financial/kit/RowFigures';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, TextColour } from '@/design-system/theme/vocabulary';
import { openAsset } from './openAsset';

interface LivePaths {
  priceStateKey?: string | null;
  percentageStateKey?: string | null;
}

export interface LiteAsset extends LivePaths {
  /** The asset's key in the entry `allCoins`. */
  coinSymbol?: string;
  isCoinSymbolSmallCase?: boolean;
  coinName?: string;
  coinIcon?: string;
  hasLogoBackground?: boolean;
  logoStyle?: ImageStyle;
  /** Width of the symbol and the name in pixels. Without it they take all the space that is left. */
  coinSymbolWidth?: number;
  currencyTag?: string;
  badgeBackgroundColor?: CardColour;
  badgeTextColor?: TextColour;
  /** Price and change until live ones arrive. Without these two, none are shown at all. */
  price?: string | number;
  percentChange?: string | number;
  /** Only for sorting a list; it is not shown. */
  marketCap?: string | number;
  /** Shows the price of the last trade instead of the buying price. */
  isLTP?: boolean;
  rating?: string | number;
  ratingImage?: { src?: string };
  /** Store path: while its value is true, the row is a placeholder. */
  isLoadingKey?: string;
  isHorizontalPadding?: boolean;
  wrapperProps?: ViewStyle;
  actions?: { onClick?: ActionDescriptor };

  /** For lists in which the user picks assets: a press on the row switches its star instead of opening the asset. */
  isWatchList?: boolean;
  /** Store path that tells whether the star is on. */
  watchListStateKey?: string;
  watchlistIsSelected?: boolean;
  watchlistIsDisabled?: boolean;
  onStarClicked?: () => unknown;
  onUnStarClicked?: () => unknown;
  onDisabledAssetClick?: () => unknown;
}

export interface AssetCardLiteProps {
  item: { attributes?: LiteAsset };
  currency?: string;
  /** Store paths of the live price and change, in place of the asset's own. */
  customRealtimeProps?: LivePaths;
}

function livePaths({ coinSymbol, isLTP, ...own }: LiteAsset, custom?: LivePaths) {
  const of = (field: string) => entryPath(`allCoins.${coinSymbol}.${field}`);
  const path = (key: keyof LivePaths, usual: string) =>
    (custom && Object.hasOwn(custom, key) ? custom[key] : (own[key] ?? usual)) ?? undefined;
  return {
    price: path('priceStateKey', of(isLTP ? 'ltp_rate' : 'buy_rate')),
    change: path('percentageStateKey', of('change_day')),
  };
}

/** A row of a market list. When the price changes, only the figures are drawn again. */
export const AssetCardLite = widget<AssetCardLiteProps>(
  'AssetCardLite',
  { required: ['item'] },
  ({ item, currency = '₹', customRealtimeProps }) => {
    const asset = item.attributes ?? {};
    const { price, percentChange, rating, actions } = asset;
    const coinSymbol = String(asset.coinSymbol ?? '');
    const isLoading = Boolean(useLive(asset.isLoadingKey, false));
    const hasStar = Boolean(asset.isWatchList && asset.watchListStateKey);
    const live = livePaths(asset, customRealtimeProps);
    if (isLoading)
      return (
        <View style={{ paddingHorizontal: asset.isHorizontalPadding && !asset.isWatchList ? 16 : 0 }}>
          <Shimmer style={{ height: 80, borderRadius: 12 }} />
        </View>
      );
    const onClick = actions?.onClick;
    const isPressed = onClick && !asset.isWatchList;
    return (
      <Card
        color="black01"
        height={80}
        px="sm"
        gap={12}
        flexDirection="row"
        alignItems="center"
        isOverflowHidden
        testId={`AssetCardLite ${coinSymbol}`}
        applyScalingFeedback={false}
        role={isPressed ? 'button' : undefined}
        onClick={isPressed ? () => openAsset(onClick) : undefined}
        style={asset.wrapperProps}
      >
        {!hasStar && (isGiven(price) || isGiven(percentChange)) && (
          <LiveGlow value={percentChange} stateKey={live.change} />
        )}
        <AssetHeading
          title={asset.isCoinSymbolSmallCase ? coinSymbol : coinSymbol.toUpperCase()}
          subTitle={asset.coinName}
          icon={asset.coinIcon}
          hasLogoBackground={asset.hasLogoBackground}
          logoStyle={asset.logoStyle}
          namesWidth={styleValue(asset.coinSymbolWidth)}
          badge={
            asset.currencyTag && (
              <GenericBadge
                title={asset.currencyTag}
                radius="xs"
                backgroundColor={asset.badgeBackgroundColor}
                color={asset.badgeTextColor}
              />
            )
          }
        />
        <RowFigures>
          {!hasStar && isGiven(price) && <Price value={price} stateKey={live.price} currency={currency} />}
          {!hasStar && isGiven(percentChange) && <ChangeText value={percentChange} stateKey={live.change} />}
          {Boolean(rating) && (
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
              <Text variant="value4" weight={700}>
                {rating}
              </Text>
              {asset.ratingImage?.src && <Image src={asset.ratingImage.src} width={14} />}
            </View>
          )}
        </RowFigures>
        {hasStar && <Star {...asset} />}
      </Card>
    );
  },
);

/**
 * A star that covers the whole line, so that a press anywhere turns it. It changes the entry itself, and then runs the
 * layout's actions.
 */
function Star({ watchListStateKey: path = '', watchlistIsDisabled: isLocked, ...asset }: LiteAsset) {
  const isOn = Boolean(useLive(path, asset.watchlistIsSelected));
  const { screen } = useTheme();
  const press = () => {
    Keyboard.dismiss();
    if (isLocked) return asset.onDisabledAssetClick?.();
    setEntryAt(path.replace(entryPath(''), ''), !isOn);
    return isOn ? asset.onStarClicked?.() : asset.onUnStarClicked?.();
  };
  return (
    <Card
      onClick={press}
      applyScalingFeedback={false}
      accessibilityLabel={`${isOn ? 'Unstar' : 'Star'} ${asset.coinName ?? asset.coinSymbol}`}
      style={[styles.star, isLocked && { backgroundColor: fade(screen.black01, 60) }]}
    >
      <Icon name={isOn || isLocked ? 'star_filled_blue' : 'star_white'} sameForLight={isOn || isLocked} />
    </Card>
  );
}

const styles = StyleSheet.create({
  star: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'flex-end', paddingRight: 16 },
});
