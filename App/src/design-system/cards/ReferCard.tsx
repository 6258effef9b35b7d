import { View } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Mascot } from '@/design-system/basics/Mascot';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

export interface ReferCardProps extends CardProps {
  title?: string;
  subTitle?: string;
}

/** Asks the user to invite friends. A button or a code may stand inside. */
export const ReferCard = widget<ReferCardProps>(
  'ReferCard',
  {},
  ({ title = 'Invite your friends', subTitle, children, ...card }) => (
    <Card color="purple01" p="sm" gap={12} {...card}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <View style={{ flex: 1, gap: 4 }}>
          <Text weight={800} color="white_white">
            {title}
          </Text>
          {!!subTitle && (
            <Text variant="body" color="white_white">
              {subTitle}
            </Text>
          )}
        </View>
        <Mascot width={64} />
      </View>
      {children}
    </Card>
  ),
);
