import { useState } from 'react';
import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { own } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { widget } from '@/design-system/frame/widget';
import { TabBar } from '@/design-system/tabs/TabBar';
import { TabPages } from '@/design-system/tabs/TabPages';
import { renderNode } from '@/sdui/core/renderNode';
import { TabViewBody } from '@/sdui/widgets/tabBodies';
import { useRequestedTab } from '@/sdui/widgets/useRequestedTab';

export interface TabViewHeaderProps {
  tabs?: readonly { key: string; label: string; type?: string; bodyItems?: readonly LayoutNode[] }[];
  /** The node that is drawn as the label of each tab, by the label's text. */
  headerTabStyle?: Readonly<Record<string, LayoutNode>>;
}

/**
 * Tabs for coins held at spot and boosted ones. Their labels are layout nodes, which read from the store whether their
 * tab is open.
 */
export const TabViewHeaderCustomStyled = widget<TabViewHeaderProps>(
  'TabViewHeaderCustomStyled',
  {},
  ({ tabs = [], headerTabStyle = {} }) => {
    const [index, setIndex] = useState(0);
    const select = (next: number) => {
      setIndex(next);
      const isSpot = tabs[next]?.label === 'Spot';
      setEntries({
        state_is_spot_portfolio_selected: isSpot ? 'primary' : 'secondary',
        state_is_boosted_portfolio_selected: isSpot ? 'secondary' : 'primary',
      });
    };
    useRequestedTab(tabs, select);
    if (tabs.length < 2) return null;
    return (
      <View style={{ borderTopLeftRadius: 32, borderTopRightRadius: 32, overflow: 'hidden' }}>
        <TabBar
          tabs={tabs.map(({ key, label }) => ({
            key,
            name: label,
            label: renderNode(own(headerTabStyle, label), label, undefined, 'page'),
          }))}
          index={index}
          onSelect={select}
          isFluid
          tabStyle={{ alignItems: 'center' }}
        />
        <TabPages index={index}>
          {tabs.map(({ key, bodyItems }) => (
            <TabViewBody key={key} bodyItems={bodyItems} />
          ))}
        </TabPages>
      </View>
    );
  },
);
