import { View } from 'react-native';
import { textOf } from '@/core/expressions/values';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import type { Currency, TextColour } from '@/design-system/theme/vocabulary';
import { HighestLowest } from './HighestLowest';
import { money } from './kit/figures';

export interface AssetGraphHeaderProps {
  title?: string;
  /** Address of a picture behind the title. A press on it calls `onClick`. */
  src?: string;
  imageWidth?: number;
  imageHeight?: number;
  onClick?: (event?: unknown) => unknown;
  /** The price with its currency. */
  price: string | number;
  priceStateKey?: string;
  priceColor?: TextColour;
  /** On the page of an asset, its direction colours the price. */
  percentChange?: string | number;
  isHighLowVisible?: boolean;
  highLabel?: string;
  highPrice?: string | number;
  lowLabel?: string;
  lowPrice?: string | number;
  currency?: Currency;
}

/** The header above the graph of an asset: its price, with the highest and the lowest one. */
export const AssetGraphHeader = widget<AssetGraphHeaderProps>(
  'AssetGraphHeader',
  { required: ['price'], fetched: { price: 'text' } },
  ({ title = '', src, isHighLowVisible = true, ...props }) => (
    <View style={{ alignItems: 'center', gap: 8 }}>
      <View style={{ alignItems: 'center', gap: 2 }}>
        {src ? (
          <IconWithText
            src={src}
            alt={`About ${title}`}
            imageWidth={props.imageWidth ?? 100}
            imageHeight={props.imageHeight ?? 100}
            iconSameForLight={false}
            isPadding
            onIconClick={props.onClick}
            iconPosition="right"
            spacingBetween="1b"
            alignItems="center"
            text={title}
            textVariant="title2"
            textWeight={700}
          />
        ) : (
          <Text variant="title2" weight={700} textAlign="center" numberOfLines={2}>
            {title}
          </Text>
        )}
        <LargePrice {...props} />
      </View>
      {isHighLowVisible && (
        <HighestLowest
          currency={props.currency}
          highLabel={props.highLabel}
          highPrice={props.highPrice}
          lowLabel={props.lowLabel}
          lowPrice={props.lowPrice}
        />
      )}
    </View>
  ),
);

/** The live price is a bare number, so it gets the currency of the card or of the fixed price. */
function LargePrice({ price, priceStateKey, priceColor, currency }: AssetGraphHeaderProps) {
  const live = useLive<string | number | undefined>(priceStateKey, undefined);
  const symbol = currency ?? (/^[₹$]/.exec(String(price))?.[0] || '₹');
  return (
    <Text variant="assetValue" weight={800} color={priceColor} textAlign="center">
      {live ? money(live, symbol) : textOf(price)}
    </Text>
  );
}
