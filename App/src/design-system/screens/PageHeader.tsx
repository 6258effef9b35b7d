import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';

export interface PageHeaderProps {
  title?: string;
  /** Called by the back arrow. Without it, there is no arrow. */
  onBack?: () => unknown;
  /** Shows a cross instead of the arrow, for a last page that can only be closed. */
  isLast?: boolean;
  /** Shown at the right end. */
  children?: ReactNode;
}

/** The header of a page: a back arrow, in the same place everywhere, and the title. */
export const PageHeader = ({ title, onBack, isLast, children }: PageHeaderProps) => (
  <View
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 56,
      paddingHorizontal: space(4),
    }}
  >
    {onBack && (
      <Icon
        name={isLast ? 'close_white' : 'left_arrow_white'}
        isPadding
        accessibilityLabel={isLast ? 'Close' : 'Back'}
        onClick={() => onBack()}
      />
    )}
    {!!title && (
      <Text variant="title1" weight={700} renderAs="h1" numberOfLines={1} flexShrink={1}>
        {title}
      </Text>
    )}
    {children && (
      <View style={{ flex: 1, flexDirection: 'row', justifyContent: 'flex-end' }}>{children}</View>
    )}
  </View>
);
