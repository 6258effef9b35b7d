/*
 * Draws a bar of text tabs above the pages that belong to them. `tabsIn` joins routes and nodes
 * into one list that feeds both the bar and the pages, so a single index means the same tab in
 * each. Selecting a tab sets that index, which is kept here and starts at the first tab.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { widget } from '@/design-system/frame/widget';
import { TabPages } from '@/design-system/tabs/TabPages';
import { TextTabs, type TextTabsLook } from '@/design-system/tabs/TextTabs';
import { useTheme } from '@/design-system/theme/useTheme';
import { ComponentRenders, tabsIn } from './tabBodies';

export interface TabComponentProps extends TextTabsLook {
  routes: readonly { key?: string; title?: string }[];
  /** The nodes of each tab's page, in the order of the routes. */
  renderSceneData: readonly (readonly LayoutNode[])[];
}

/**
 * Comes first in the style list of the bar, so `mainStyle` can change the corners. The background
 * comes last and cannot be changed that way.
 */
const round = { borderBottomLeftRadius: 24, borderBottomRightRadius: 24 };

/** Tabs over pages that the layout itself carries. */
export const TabComponent = widget<TabComponentProps>(
  'TabComponent',
  { required: ['routes', 'renderSceneData'] },
  ({ routes, renderSceneData, mainStyle, ...look }) => {
    const tabs = tabsIn(routes, renderSceneData);
    const [index, setIndex] = useState(0);
    // The bar takes `black01` from the card palette, and the area around the pages takes it from
    // the screen palette.
    const { card, screen } = useTheme();
    return (
      <View style={{ marginTop: 8, backgroundColor: screen.black01 }}>
        <TextTabs
          {...look}
          tabs={tabs}
          index={index}
          onSelect={setIndex}
          mainStyle={[round, mainStyle, { backgroundColor: card.black01 }]}
        />
        <TabPages index={index}>
          {tabs.map(({ key, nodes }) => (
            <ComponentRenders key={key} data={nodes} />
          ))}
        </TabPages>
      </View>
    );
  },
);
