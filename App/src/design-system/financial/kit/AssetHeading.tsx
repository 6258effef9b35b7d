import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Text } from '@/design-system/basics/Text';
import type { TextVariant } from '@/design-system/theme/vocabulary';

export interface AssetHeadingProps {
  icon?: string;
  /** A white disc behind the logo, as those of funds need. */
  hasLogoBackground?: boolean;
  title?: string;
  titleVariant?: TextVariant;
  titleAccessLabel?: string;
  subTitle?: string;
  subTitleAccessLabel?: string;
  /** Behind the title. */
  badge?: ReactNode;
}

/** Logo and names of an asset. It takes the room that its row leaves, and cuts names that are longer. */
export function AssetHeading({
  icon,
  hasLogoBackground,
  title,
  titleVariant = 'value4',
  subTitle,
  badge,
  ...props
}: AssetHeadingProps) {
  return (
    <View style={{ flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      {/* its name stands beside it */}
      <View aria-hidden>
        <CoinIcon
          src={icon}
          alt={subTitle ?? title}
          hasBackground={hasLogoBackground}
          size={hasLogoBackground ? 'md' : 'lg'}
        />
      </View>
      <View style={{ flex: 1, minWidth: 0, gap: 2 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <Text
            variant={titleVariant}
            weight={700}
            numberOfLines={1}
            flexShrink={1}
            accessibilityLabel={props.titleAccessLabel}
          >
            {title ?? ''}
          </Text>
          {!!badge && <View style={styles.badge}>{badge}</View>}
        </View>
        <Text
          variant="value4"
          weight={700}
          color="grey01_black04"
          numberOfLines={1}
          accessibilityLabel={props.subTitleAccessLabel}
          testId="assetHeading"
        >
          {subTitle ?? ''}
        </Text>
      </View>
    </View>
  );
}

/** A badge is higher than the line in which it stands, and must not push the next one down. */
const styles = StyleSheet.create({ badge: { marginVertical: -4 } });
