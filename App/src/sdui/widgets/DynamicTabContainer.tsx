import { useEffect } from 'react';
import { Platform, View } from 'react-native';
import { clamp } from 'react-native-reanimated';
import type { LayoutNode } from '@/core/layout';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { TabContainer } from '@/design-system/tabs/TabContainer';
import { TextTabs, type TextTabsLook } from '@/design-system/tabs/TextTabs';
import { space } from '@/design-system/theme/spacing';
import { ComponentRenders, tabsIn } from './tabBodies';

export interface DynamicTabContainerProps
  extends Pick<TextTabsLook, 'mainStyle' | 'tabStyle' | 'contentContainerStyle' | 'indicatorContainerStyle'> {
  routes: readonly { key?: string; title?: string }[];
  /** The nodes of each tab's page, in the order of the routes. */
  renderSceneData: readonly (readonly LayoutNode[])[];
  /** The tab that is open until the user has chosen one, here or in another container of this kind. */
  currentIndex?: number;
}

const look = { borderBottomLeftRadius: 24, borderBottomRightRadius: 24, marginBottom: 16 };

/** Tabs over pages to swipe through. The entry "dynamicTabCurrentIndex" tells which one is open. */
export const DynamicTabContainer = widget<DynamicTabContainerProps>(
  'DynamicTabContainer',
  { required: ['routes', 'renderSceneData'] },
  ({ routes, renderSceneData, currentIndex = 0, mainStyle, ...bar }) => {
    const tabs = tabsIn(routes, renderSceneData);
    const chosen = useStore((_, entry) => entry('dynamicTabCurrentIndex')) ?? currentIndex;
    // the entry may come from a container with more tabs
    const index = clamp(Number(chosen) || 0, 0, Math.max(0, tabs.length - 1));
    const select = (next: number) => setEntries({ dynamicTabCurrentIndex: next });
    useEffect(() => {
      if (Platform.OS === 'ios') setEntries({ dynamicTabCurrentIndex: 0 });
    }, []);
    return (
      <View style={{ flexGrow: 1, marginHorizontal: -space(4) }}>
        <TabContainer
          navigationState={{ index, routes: tabs }}
          renderTabBar={({ jumpTo }) => (
            <TextTabs
              {...bar}
              tabs={tabs}
              index={index}
              onSelect={(next) => {
                logEvent({ component_name: `${tabs[next]?.name} Tab`, event_name: 'Clicked' });
                jumpTo(next);
              }}
              labelColor="white"
              mainStyle={[look, mainStyle]}
            />
          )}
          renderScene={({ route }) => <ComponentRenders data={route.nodes} />}
          handleChangeIndex={select}
          noTopMargin
        />
      </View>
    );
  },
);
