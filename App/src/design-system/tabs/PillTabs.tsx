import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Pills } from '@/design-system/basics/Pills';
import { space } from '@/design-system/theme/spacing';
import { TabContainer } from './TabContainer';

interface Tab {
  key: string;
  title: string;
}

interface PillTabsProps<T extends Tab> {
  tabs: readonly T[];
  index: number;
  onIndex: (index: number) => void;
  /** The user has pressed a pill, not swiped. */
  onPress?: (index: number) => void;
  draw: (tab: T) => ReactNode;
}

/** Pages with a pill for each of them. A single page has no pill. */
export function PillTabs<T extends Tab>({ tabs, index, onIndex, onPress, draw }: PillTabsProps<T>) {
  const [first] = tabs;
  if (!first) return null;
  if (tabs.length === 1) return draw(first);
  return (
    <TabContainer
      noTopMargin
      navigationState={{ index, routes: tabs }}
      renderTabBar={({ jumpTo }) => (
        <View
          style={{ flexDirection: 'row', gap: space(2), paddingHorizontal: space(4), paddingVertical: 4 }}
        >
          {tabs.map(({ key, title }, i) => (
            <View key={key} style={{ flex: 1 }}>
              <Pills
                label={title}
                variant="secondary"
                isFluid
                isActive={i === index}
                onClick={() => {
                  onPress?.(i);
                  jumpTo(i);
                }}
              />
            </View>
          ))}
        </View>
      )}
      renderScene={({ route }) => draw(route)}
      handleChangeIndex={onIndex}
    />
  );
}
