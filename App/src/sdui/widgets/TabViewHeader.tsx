import { useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { widget } from '@/design-system/frame/widget';
import { TabContainer } from '@/design-system/tabs/TabContainer';
import { TextTabs } from '@/design-system/tabs/TextTabs';
import { useTheme } from '@/design-system/theme/useTheme';
import { TabViewBody } from './tabBodies';
import { useRequestedTab } from './useRequestedTab';

export interface TabViewHeaderProps {
  tabs?: readonly { type?: string; label?: string; bodyItems?: readonly LayoutNode[] }[];
}

/** Tabs over lists of nodes. Another screen may ask for one of them by its type. */
export const TabViewHeader = widget<TabViewHeaderProps>('TabViewHeader', {}, ({ tabs = [] }) => {
  const [index, setIndex] = useState(0);
  useRequestedTab(tabs, setIndex);
  const { card } = useTheme();
  if (tabs.length < 2) return <TabViewBody bodyItems={tabs[0]?.bodyItems} />;
  return (
    <TabContainer
      navigationState={{ index, routes: tabs.map((tab, i) => ({ ...tab, key: String(i) })) }}
      renderTabBar={({ routes, jumpTo }) => (
        <TextTabs
          tabs={routes.map(({ key, label = '' }) => ({ key, name: label }))}
          index={index}
          onSelect={jumpTo}
          labelColor="white"
          mainStyle={{ backgroundColor: 'transparent', borderBottomWidth: 1, borderColor: card.black01 }}
        />
      )}
      renderScene={({ route }) => <TabViewBody bodyItems={route.bodyItems} />}
      handleChangeIndex={setIndex}
      disableSwipe
      lazyPreloadDistance={0}
      noTopMargin
      containerStyle={{ borderTopLeftRadius: 32, borderTopRightRadius: 32, overflow: 'hidden' }}
    />
  );
});
