/*
 * Draws a row of equally wide text tabs with a thin line that slides under the open one. The
 * component keeps no state: onSelect is handed on to TabBar, and the label colours and the line
 * change only when the owner sends a new index. The line is drawn here from absolutely placed
 * views, while TabBar gets finished labels and lays out the tabs, so both must agree that all tabs
 * share the width evenly. Styles from the look props come last in each list and win over the
 * defaults.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { own } from '@/core/records';
import { Text } from '@/design-system/basics/Text';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, TextColour } from '@/design-system/theme/vocabulary';
import { TabBar } from './TabBar';

export interface TextTabsLook {
  mainStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the strip that holds both the track and the moving indicator, so a new height or
   * offset shifts the two together.
   */
  indicatorContainerStyle?: StyleProp<ViewStyle>;
  /**
   * A name in the theme's card table; when the lookup finds nothing, black14_white is used.
   */
  indicatorColor?: CardColour;
  /**
   * Colours the track behind the indicator, which is drawn only with isCustomIndicator.
   */
  indicatorInactiveColor?: CardColour;
  /**
   * Goes to Text unchanged for the open tab; only the inactive colour has a default here.
   */
  labelColor?: TextColour;
  labelInactiveColor?: TextColour;
  /** The indicator is as wide as its tab, and runs on a line under all of them. */
  isCustomIndicator?: boolean;
  activeIndicatorStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the track, so it has no effect without isCustomIndicator.
   */
  inActiveIndicatorStyle?: StyleProp<ViewStyle>;
}

interface TextTabsProps extends TextTabsLook {
  tabs: readonly { key: string; name: string }[];
  /**
   * Counts from 0, and both picks the coloured label and places the line.
   */
  index: number;
  onSelect: (index: number) => void;
}

/** Height of a tab whose name fits on one line. */
const HEIGHT = 40;

/** Tabs that share the width, with a line under the open one. */
export function TextTabs({ tabs, index, onSelect, isCustomIndicator, ...look }: TextTabsProps) {
  const { card } = useTheme();
  const colour = own(card, look.indicatorColor) ?? card.black14_white;
  const track = own(card, look.indicatorInactiveColor) ?? card.black02;
  // Percent of the bar for one tab: 4 tabs give 25, so index 2 puts the line at left 50% with a
  // width of 25%. This fits the labels only while the tabs are equally wide, which is why TabBar
  // is told isFluid.
  const share = 100 / tabs.length;
  return (
    <View style={[styles.bar, { backgroundColor: card.black01 }, look.mainStyle]}>
      <View style={[styles.line, look.indicatorContainerStyle]}>
        {isCustomIndicator && (
          <View style={[styles.line, { backgroundColor: track }, look.inActiveIndicatorStyle]} />
        )}
        <Animated.View style={[styles.place, { left: `${share * index}%`, width: `${share}%` }]}>
          <View
            style={[
              { height: 2, width: isCustomIndicator ? '100%' : '50%', backgroundColor: colour },
              look.activeIndicatorStyle,
            ]}
          />
        </Animated.View>
      </View>
      <TabBar
        tabs={tabs.map(({ key, name }, i) => ({
          key,
          name,
          label: (
            <Text
              textAlign="center"
              color={i === index ? look.labelColor : (look.labelInactiveColor ?? 'grey01_black04')}
            >
              {name}
            </Text>
          ),
        }))}
        index={index}
        onSelect={onSelect}
        isFluid
        contentStyle={look.contentContainerStyle}
        tabStyle={[styles.tab, look.tabStyle]}
      />
    </View>
  );
}

/**
 * The line is absolute and takes no room from the tabs. `place` covers one tab and centres its
 * child, so an indicator of 50% stands under the middle of the name. Only `left` is animated, for
 * 200 ms; a change in the number of tabs alters the width at once.
 */
const styles = StyleSheet.create({
  bar: { minHeight: HEIGHT, overflow: 'hidden' },
  tab: { minHeight: HEIGHT, padding: 8, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 2 },
  place: {
    position: 'absolute',
    bottom: 0,
    alignItems: 'center',
    transitionProperty: 'left',
    transitionDuration: 200,
  } as object,
});
