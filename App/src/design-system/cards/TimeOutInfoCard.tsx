/*
 * Draws a title and subtitle with the time in a box beside them, then a rule and a description
 * below. The outer card is set to the dark theme, which is why the look does not follow the theme
 * of the app. All texts come from the caller, and nothing here counts down.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

export interface TimeOutInfoCardProps {
  title: string;
  subTitle: string;
  /**
   * A text that is ready to show, such as "04h 12m". If it is empty, its box is left out and the
   * titles take the whole row.
   */
  time: string;
  description: string;
}

/** Tells the user that something is closed for now, and until when. It looks the same in both themes. */
export const TimeOutInfoCard = widget<TimeOutInfoCardProps>(
  'TimeOutInfoCard',
  {
    required: ['title', 'subTitle', 'description', 'time'],
    fetched: { title: 'text', subTitle: 'text', description: 'text', time: 'text' },
  },
  ({ title, subTitle, time, description }) => (
    <Card theme="dark" color="purple08">
      <Card flexDirection="row" alignItems="center" gap={12} p="4b" pb="2b">
        <View style={{ flex: 1, gap: 2 }}>
          <Text weight={700} color="black01">
            {title}
          </Text>
          <Text variant="label2" color="black04">
            {subTitle}
          </Text>
        </View>
        {time !== '' && (
          <Card color="black01" radius="sm" p="xs">
            <Text variant="header4" weight={700}>
              {time}
            </Text>
          </Card>
        )}
      </Card>
      <Hr color="white" />
      <Card px="4b" py="3b">
        <Text variant="label2" weight={700} color="black04">
          {description}
        </Text>
      </Card>
    </Card>
  ),
);
