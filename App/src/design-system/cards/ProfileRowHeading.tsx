import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Badge } from '@/design-system/basics/Badge';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import type { BadgeVariant, IconName, Size, TextColour, TextVariant } from '@/design-system/theme/vocabulary';

export interface ProfileRowHeadingProps {
  title?: string;
  /** Stands in place of an empty title. */
  placeholder?: string;
  titleVariant?: TextVariant;
  titleColor?: TextColour;
  titleAccessLabel?: string;
  subTitle?: string;
  subTitleVariant?: TextVariant;
  subTitleColor?: TextColour;
  subTitleAccessLabel?: string;
  badgeLabel?: string;
  badgeVariant?: BadgeVariant;
  badgeLabelAccessLabel?: string;
  /** Address of a logo; wins over both icons. */
  coinIcon?: string;
  icon?: IconName;
  iconSrc?: string;
  leftIconSize?: Size;
  leftIconSameForLight?: boolean;
}

function Logo({ title, coinIcon, icon, iconSrc, ...row }: ProfileRowHeadingProps) {
  if (coinIcon)
    return (
      // its name stands beside it
      <View aria-hidden>
        <CoinIcon src={coinIcon} alt={title} size="md" />
      </View>
    );
  if (!icon && !iconSrc) return null;
  return (
    <Icon
      name={icon}
      src={iconSrc}
      label={title}
      size={row.leftIconSize ?? 'sm'}
      sameForLight={row.leftIconSameForLight}
    />
  );
}

/** Logo, title and subtitle of a row. The children stand below the texts. */
export const ProfileRowHeading = ({
  children,
  ...row
}: ProfileRowHeadingProps & { children?: ReactNode }) => (
  <>
    <Logo {...row} />
    <View style={{ flex: 1, gap: 4 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
        {/* a browser breaks a long word only in a view that may be narrower than the word */}
        <View style={{ flexShrink: 1 }}>
          <Text
            variant={row.titleVariant}
            weight={700}
            color={row.titleColor}
            accessibilityLabel={row.titleAccessLabel}
          >
            {row.title || (row.placeholder ?? '')}
          </Text>
        </View>
        {!!row.badgeLabel && row.badgeVariant && (
          <Badge variant={row.badgeVariant} accessibilityLabel={row.badgeLabelAccessLabel}>
            {row.badgeLabel}
          </Badge>
        )}
      </View>
      <Text
        variant={row.subTitleVariant ?? 'value4'}
        color={row.subTitleColor}
        accessibilityLabel={row.subTitleAccessLabel}
      >
        {row.subTitle ?? ''}
      </Text>
      {children}
    </View>
  </>
);
