import { View } from 'react-native';
import { Badge } from '@/design-system/basics/Badge';
import { Text } from '@/design-system/basics/Text';
import type { BadgeVariant } from '@/design-system/theme/vocabulary';

interface CardHeadingProps {
  title: string;
  badge?: { variant: BadgeVariant; label: string };
}

export const IN_PROGRESS = { variant: 'new', label: 'In Progress' } as const;

/** The name of a kind of identity check, and how far the user is with it. */
export const CardHeading = ({ title, badge }: CardHeadingProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
    <Text variant="title1" weight={700}>
      {title}
    </Text>
    {badge && <Badge variant={badge.variant}>{badge.label}</Badge>}
  </View>
);
