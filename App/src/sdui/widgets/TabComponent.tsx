import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { own } from '@/core/records';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { TabBar } from '@/design-system/tabs/TabBar';
import { TabPages } from '@/design-system/tabs/TabPages';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, TextColour } from '@/design-system/theme/vocabulary';
import { ComponentRenders } from './tabBodies';

export interface TabComponentProps {
  routes: readonly { key: string; title?: string }[];
  /** The nodes of each tab's page, in the order of the routes. */
  renderSceneData: readonly (readonly LayoutNode[])[];
  mainStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  indicatorContainerStyle?: StyleProp<ViewStyle>;
  indicatorColor?: CardColour;
  indicatorInactiveColor?: CardColour;
  labelColor?: TextColour;
  labelInactiveColor?: TextColour;
  /** The indicator is as wide as its tab, and runs on a line under all of them. */
  isCustomIndicator?: boolean;
  activeIndicatorStyle?: StyleProp<ViewStyle>;
  inActiveIndicatorStyle?: StyleProp<ViewStyle>;
}

const HEIGHT = 40;

/** Tabs over pages that the layout itself carries. */
export const TabComponent = widget<TabComponentProps>(
  'TabComponent',
  { required: ['routes', 'renderSceneData'] },
  ({ routes, renderSceneData, isCustomIndicator, ...look }) => {
    const [index, setIndex] = useState(0);
    const { card, screen } = useTheme();
    const colour = own(card, look.indicatorColor) ?? card.black14_white;
    const track = own(card, look.indicatorInactiveColor) ?? card.black02;
    const share = 100 / routes.length;
    return (
      <View style={{ marginTop: 8, backgroundColor: screen.black01 }}>
        <View style={[styles.bar, look.mainStyle, { backgroundColor: card.black01 }]}>
          <View style={[styles.line, look.indicatorContainerStyle]}>
            {isCustomIndicator && (
              <View style={[styles.line, { backgroundColor: track }, look.inActiveIndicatorStyle]} />
            )}
            <View style={[styles.place, { left: `${share * index}%`, width: `${share}%` }]}>
              <View
                style={[
                  { height: 2, width: isCustomIndicator ? '100%' : '50%', backgroundColor: colour },
                  look.activeIndicatorStyle,
                ]}
              />
            </View>
          </View>
          <TabBar
            tabs={routes.map(({ key, title = 'TAB' }, i) => ({
              key,
              name: title,
              label: (
                <Text color={i === index ? look.labelColor : (look.labelInactiveColor ?? 'grey01')}>
                  {title}
                </Text>
              ),
            }))}
            index={index}
            onSelect={setIndex}
            isFluid
            contentStyle={look.contentContainerStyle}
            tabStyle={[styles.tab, look.tabStyle]}
          />
        </View>
        <TabPages index={index}>
          {routes.map(({ key }, i) => (
            <ComponentRenders key={key} data={renderSceneData[i]} />
          ))}
        </TabPages>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  bar: { height: HEIGHT, borderBottomLeftRadius: 24, borderBottomRightRadius: 24, overflow: 'hidden' },
  tab: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 2 },
  place: { position: 'absolute', bottom: 0, alignItems: 'center' },
});
