import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { hapticFeedback } from '@/core/platform/haptics';
import { Card } from '@/design-system/basics/Card';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, Radius, TextColour } from '@/design-system/theme/vocabulary';
import { TabBar } from './TabBar';

interface TabLook {
  tabColor?: CardColour;
  textColor?: TextColour;
}

export interface CollapsibleTabBarProps {
  tabNames?: readonly string[];
  /** Hides the row of tabs, and only shows the row of nested ones. */
  noTabView?: boolean;
  /** Tabs share the width, as two always do. */
  isFluidTab?: boolean;
  /** Pixels by which such a tab is narrower than its share. */
  individualWidthDiff?: number;
  tabStyle?: {
    wrapper?: {
      marginHorizontal?: number;
      paddingHorizontal?: number;
      isBorderBottom?: boolean;
      isFullWidth?: boolean;
    };
    focused?: TabLook;
    blurred?: TabLook;
    textAlign?: unknown;
  };
  contentContainerStyle?: {
    backgroundColor?: CardColour;
    borderRadius?: Radius;
    padding?: number;
    hasNotch?: boolean;
    notch?: { width?: number; height?: number };
    /** Behind the whole screen. */
    wrapperBackgroundColor?: CardColour;
  };
  headerBackgroundColor?: CardColour;
  nestedTabTextProps?: TextProps;
  nestedTabTextStyle?: ViewStyle;
}

interface Shown extends CollapsibleTabBarProps {
  selected: number;
  onSelect: (index: number) => void;
  nestedNames: readonly string[];
  nestedSelected: number;
  onSelectNested: (index: number) => void;
}

/** The part of a screen of tabs that stays in sight: the tabs, and those inside the open one. */
export function CollapsibleTabBar({ tabNames = [], selected, nestedNames, nestedSelected, ...props }: Shown) {
  const { card } = useTheme();
  const { wrapper = {}, focused, blurred, textAlign } = props.tabStyle ?? {};
  const { hasNotch, notch, padding = 16, ...surface } = props.contentContainerStyle ?? {};
  const isFluid = props.isFluidTab || tabNames.length <= 2;
  const isNarrow = useWindowDimensions().width <= 385;
  const spared = wrapper.isFullWidth ? 0 : (props.individualWidthDiff ?? (isNarrow ? 12 : 22)) / 2;
  const margin = wrapper.marginHorizontal ?? (isFluid ? spared : 8);
  const line = (isSelected: boolean) => (isSelected ? card.blue01 : card.dark_grey_blue);
  return (
    <Card color={props.headerBackgroundColor ?? 'transparent'} radius={surface.borderRadius ?? 'zero'}>
      <Card color={surface.backgroundColor ?? 'black1'} radius="lg" hasBottomRadius={false}>
        {hasNotch && (
          <View
            style={{
              alignSelf: 'center',
              marginTop: 10,
              width: notch?.width ?? 60,
              height: notch?.height ?? 5,
              borderRadius: 8,
              backgroundColor: card.black02_blue10,
            }}
          />
        )}
        {!props.noTabView && (
          <TabBar
            index={selected}
            onSelect={props.onSelect}
            isFluid={isFluid}
            // aligns the first and the last tab with the rest of the page
            contentStyle={{ paddingVertical: padding, paddingHorizontal: Math.max(0, space(4) - margin) }}
            tabStyle={{ marginHorizontal: margin, padding: wrapper.paddingHorizontal }}
            tabs={tabNames.map((name, i) => {
              const isSelected = i === selected;
              const look: TabLook = isSelected
                ? { tabColor: 'blue01', textColor: 'white_white', ...focused }
                : { tabColor: 'black01', textColor: 'blue01', ...blurred };
              return {
                key: name,
                name,
                label: (
                  <View
                    style={wrapper.isBorderBottom && { borderBottomWidth: 2, borderColor: line(isSelected) }}
                  >
                    <Card
                      color={look.tabColor}
                      px={isFluid ? 'xs' : 'md'}
                      py="xsm"
                      alignItems={textAlign || isFluid ? 'center' : undefined}
                    >
                      <Text variant="value4" weight={700} color={look.textColor} numberOfLines={1}>
                        {name}
                      </Text>
                    </Card>
                  </View>
                ),
              };
            })}
          />
        )}
        {nestedNames.length > 0 && (
          <TabBar
            index={nestedSelected}
            onSelect={(index) => {
              hapticFeedback('soft');
              props.onSelectNested(index);
            }}
            isFluid={nestedNames.length <= 3}
            style={{ backgroundColor: card.black01 }}
            tabs={nestedNames.map((name, i) => ({
              key: name,
              name,
              label: (
                <View
                  style={[
                    styles.nested,
                    props.nestedTabTextStyle,
                    { borderColor: line(i === nestedSelected) },
                  ]}
                >
                  <Text
                    variant="value4"
                    weight={700}
                    {...props.nestedTabTextProps}
                    color={i === nestedSelected ? 'blue01' : 'grey01_black04'}
                  >
                    {name}
                  </Text>
                </View>
              ),
            }))}
          />
        )}
      </Card>
    </Card>
  );
}

const styles = StyleSheet.create({
  nested: { alignItems: 'center', paddingVertical: 8, paddingHorizontal: 24, borderBottomWidth: 2 },
});
