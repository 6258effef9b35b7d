import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { readPath } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { TabContainer } from '@/design-system/tabs/TabContainer';
import { TextTabs } from '@/design-system/tabs/TextTabs';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { StakeList } from './StakeList';
import type { Stake } from './stakeSteps';

interface ManageTab {
  /** "Explore" or "Manage", in any case. */
  title: string;
  data?: LayoutNode | readonly Stake[];
  bottomSheetData?: { title?: string; description1?: string };
}

export interface ManageStakingProps {
  tabs: readonly ManageTab[];
}

function Body({ title, data, bottomSheetData }: ManageTab) {
  const key = title.toLowerCase();
  if (key === 'manage') return <StakeList list={data} question={bottomSheetData} />;
  const nodes = key === 'explore' ? readPath(data, 'subComponents') : undefined;
  return (
    <View style={{ gap: 8, paddingTop: 16, paddingBottom: 24 }}>
      {Array.isArray(nodes) && <LayoutNodes nodes={nodes} />}
    </View>
  );
}

/** Tabs with the user's stakes, and with more coins to stake. */
export const ManageStaking = widget<ManageStakingProps>(
  'ManageStaking',
  { required: ['tabs'] },
  ({ tabs: given }) => {
    const tabs = given.filter(({ title }) => title);
    const params = useContext(NavigationRouteContext)?.params;
    const [index, setIndex] = useState(0);
    // the screen may be opened again to show another tab
    const [led, setLed] = useState<unknown>();
    if (led !== params) {
      setLed(params);
      const wanted = Number(readPath(params, 'tab'));
      if (wanted > 0 && wanted < tabs.length) setIndex(wanted);
    }
    const routes = tabs.map((tab) => ({ key: tab.title, name: tab.title, tab }));
    return (
      <TabContainer
        navigationState={{ index, routes }}
        noTopMargin
        handleChangeIndex={setIndex}
        renderTabBar={({ jumpTo }) => <TextTabs tabs={routes} index={index} onSelect={jumpTo} />}
        renderScene={({ route }) => <Body {...route.tab} />}
      />
    );
  },
);
