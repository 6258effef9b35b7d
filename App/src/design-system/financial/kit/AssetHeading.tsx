import type { ReactNode } from 'react';
import { type DimensionValue, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Text, type TextRecord } from '@/design-system/basics/Text';

export interface AssetHeadingProps {
  icon?: string;
  /** An element in place of the asset's logo; null for none at all. */
  logo?: ReactNode;
  /** Puts a white tile behind the logo, for logos that need a white background. */
  hasLogoBackground?: boolean;
  logoStyle?: StyleProp<ImageStyle>;
  title?: string;
  titleProps?: TextRecord;
  subTitle?: string;
  subTitleProps?: TextRecord;
  /** The greatest width of the names. Without it, they can use all the free room in the row. */
  namesWidth?: DimensionValue;
  /** A badge behind the title. */
  badge?: ReactNode;
}

/** Logo and names of an asset, order or payment in a row. Names that are too long are cut. */
export function AssetHeading({
  title,
  subTitle,
  icon,
  hasLogoBackground,
  logoStyle,
  namesWidth,
  logo = (
    <CoinIcon
      src={icon}
      alt={subTitle || title}
      hasBackground={hasLogoBackground}
      size={hasLogoBackground ? 'md' : 'lg'}
      style={logoStyle}
    />
  ),
  titleProps,
  subTitleProps,
  badge,
}: AssetHeadingProps) {
  return (
    <View style={{ flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      {/* hidden from screen readers, because the name stands beside it */}
      {logo !== null && <View aria-hidden>{logo}</View>}
      <View style={{ flex: 1, minWidth: 0, maxWidth: namesWidth, gap: 2 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <Text variant="value4" weight={700} numberOfLines={1} flexShrink={1} {...titleProps}>
            {title ?? ''}
          </Text>
          {!!badge && <View style={styles.badge}>{badge}</View>}
        </View>
        <Text
          variant="value4"
          weight={700}
          color="grey01_black04"
          numberOfLines={1}
          testId="assetHeading"
          {...subTitleProps}
        >
          {subTitle ?? ''}
        </Text>
      </View>
    </View>
  );
}

/** A badge is higher than the line in which it stands, and must not push the next one down. */
const styles = StyleSheet.create({ badge: { marginVertical: -4 } });
