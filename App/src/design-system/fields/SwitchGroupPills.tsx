import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';

/** Pills that share a frame and its width. Which one is chosen, they show themselves. */
export const SwitchGroupPills = widget<object>(
  'SwitchGroupPills',
  { fetched: { children: 'object' } },
  ({ children, testId }) => (
    <Card testId={testId} flexDirection="row" borderColor="dark_grey_blue" radius="md">
      {childList(children).map((pill) => (
        <View key={pill.key} style={{ flex: 1 }}>
          {pill}
        </View>
      ))}
    </Card>
  ),
);
