import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';

/** Pills of equal width in one frame. Each pill itself shows whether it is chosen. */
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
