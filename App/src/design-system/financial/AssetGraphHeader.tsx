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
  /** A picture behind the title, which takes the press. */
  src?: string;
  imageWidth?: number;
  imageHeight?: number;
  onClick?: (event?: unknown) => unknown;
  /** With its currency. */
  price: string | number;
  priceStateKey?: string;
  priceColor?: TextColour;
  isHighLowVisible?: boolean;
  highLabel?: string;
  highPrice?: string | number;
  lowLabel?: string;
  lowPrice?: string | number;
  currency?: Currency;
}

/** Stands above the graph of an asset: its price, and between what it has moved. */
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

/** The live price comes as a bare number: its currency is that of the page. */
function LargePrice({ price, priceStateKey, priceColor, currency }: AssetGraphHeaderProps) {
  const live = useLive<string | number | undefined>(priceStateKey, undefined);
  const symbol = currency ?? (/^[₹$]/.exec(String(price))?.[0] || '₹');
  return (
    <Text variant="assetValue" weight={800} color={priceColor} textAlign="center">
      {live ? money(live, symbol) : textOf(price)}
    </Text>
  );
}
