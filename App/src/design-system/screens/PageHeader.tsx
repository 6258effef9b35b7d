import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';

export interface PageHeaderProps {
  title?: string;
  /** Without it there is no way back. */
  onBack?: () => unknown;
  /** Of what the page tells there is nothing to go back to: it can be closed. */
  isLast?: boolean;
}

/** Heads a page: the way back, in the same place everywhere, and what the page is about. */
export const PageHeader = ({ title, onBack, isLast }: PageHeaderProps) => (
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
  </View>
);
