import { useState } from 'react';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Text } from '@/design-system/basics/Text';
import { placedChildren } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { Pager } from '@/design-system/slides/Pager';
import { useTheme } from '@/design-system/theme/useTheme';
import { TabBar } from './TabBar';
import { TabPanel } from './TabPanel';

export interface TabsLayoutProps {
  /** The tab that is open at first. */
  active_index?: number;
  /** The titles of the tabs, one for each child. */
  routes: readonly { title: string }[];
}

/** Pages to swipe through, and tabs that follow the finger. */
export const TabsLayout = widget<TabsLayoutProps>(
  'TabsLayout',
  { required: ['routes', 'children'] },
  ({ active_index = 0, routes, children }) => {
    const [index, setIndex] = useState(active_index);
    const place = useSharedValue(active_index);
    return (
      <View style={{ flex: 1 }}>
        <TabBar
          index={index}
          onSelect={setIndex}
          contentStyle={{ padding: 20, paddingBottom: 0, gap: 20 }}
          tabs={routes.map(({ title }, i) => ({
            key: title,
            name: title,
            label: (
              <Label {...{ title, place }} index={i} isOpen={i === index} isAlone={routes.length === 1} />
            ),
          }))}
        />
        <Pager index={index} onIndex={setIndex} progress={place} style={{ flex: 1 }}>
          {placedChildren(children).map((page, i) => (
            <TabPanel key={page.key ?? i} isOpen={i === index} style={{ flex: 1 }}>
              {page}
            </TabPanel>
          ))}
        </Pager>
      </View>
    );
  },
);

interface LabelProps {
  title: string;
  index: number;
  place: SharedValue<number>;
  isOpen: boolean;
  isAlone: boolean;
}

function Label({ title, index, place, isOpen, isAlone }: LabelProps) {
  const { card } = useTheme();
  const faded = useAnimatedStyle(() => ({
    opacity: isAlone ? 1 : Math.max(0.5, 1 - Math.abs(place.get() - index) / 2),
  }));
  return (
    <View
      style={{
        height: 40,
        justifyContent: 'center',
        paddingHorizontal: 12,
        borderWidth: 1,
        borderRadius: 10,
        borderColor: card.white,
        backgroundColor: isOpen ? card.white : 'transparent',
      }}
    >
      <Animated.View style={faded}>
        <Text color={isOpen ? 'black_white' : 'white'}>{title}</Text>
      </Animated.View>
    </View>
  );
}
