import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { entryPath } from '@/core/entries';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { own } from '@/core/records';
import { type Child, isNothing, placedChildren, propsOf, withProps } from '@/design-system/frame/children';
import { Measured } from '@/design-system/frame/Measured';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { useTheme } from '@/design-system/theme/useTheme';
import { CollapsibleTabBar, type CollapsibleTabBarProps } from './CollapsibleTabBar';
import { TabPages } from './TabPages';
import { useTabSelection } from './useTabSelection';

export interface CollapsibleTabProps extends CollapsibleTabBarProps {
  /**
   * The first child is a header above the tabs, which scrolls away. A filter with `isAbsoluteFilter` can come before
   * it.
   */
  hasHeader?: boolean;
  /** A key for each tab. */
  tabRoutes: readonly string[];
  /** Names of the tabs inside each tab, by its key. */
  nestedTabs?: Readonly<Record<string, readonly string[]>>;
  selectedTabIndex?: number;
  selectedNestedTabIndex?: number;
  /** The tab that has the filter. */
  marketTabIndex?: number;
  tabBodyContentContainerStyle?: StyleProp<ViewStyle>;
  /** Store path of a flag that is true during a refresh. */
  onRefreshLoadingKey?: string;
  onRefresh?: (tab: { tabName?: string; tabIndex: number }) => unknown;
  onTabSwitch?: (tab: { index: number; name?: string; extraParams?: unknown }) => unknown;
  /** Gets a record with the chosen inner tab, under the place of the tab that contains it. */
  onNestedTabClick?: (chosen: Record<number, NestedTab>) => unknown;
  extraParams?: unknown;
}

interface NestedTab {
  selectedNestedName?: string;
  selectedNestedIndex: number;
  selectedParentName?: string;
  selectedParentIndex: number;
  extraParams?: unknown;
}

/** How many pixels before the end of a page the next part of its list is loaded. */
const END = 150;

/** The filter gets the scroll view, so that it can scroll the page back to the start. */
const Filter = ({ scroller, children }: { scroller: RefObject<ScrollView | null>; children: Child }) =>
  withProps(children, { scrollRef: scroller });

/** A screen of tabs under a header that scrolls away; the tabs then stay at the upper edge. */
export const CollapsibleTab = widget<CollapsibleTabProps>(
  'CollapsibleTab',
  {
    required: ['tabRoutes'],
    fetched: { children: 'object', tabNames: 'object', tabRoutes: 'object' },
  },
  ({ children, tabRoutes, tabNames = [], extraParams, ...props }) => {
    const { selected, select, nestedSelected, selectNested } = useTabSelection(
      props.selectedTabIndex,
      props.selectedNestedTabIndex,
    );
    const flag = props.onRefreshLoadingKey ?? entryPath('tabularScreenOnRefreshLoading');
    const isRefreshing = useLive<unknown>(flag, false) === true;

    const list = placedChildren(children);
    const isFilter = (child: Child) =>
      propsOf(child).isAbsoluteFilter || (isNothing(child) && list.length > tabRoutes.length + 1);
    const filter = props.hasHeader && list[0] && isFilter(list[0]) ? list.shift() : undefined;
    const header = props.hasHeader ? list.shift() : undefined;

    const scroller = useRef<ScrollView>(null);
    const top = useRef<View>(null);
    const offset = useRef(0);
    const places = useRef<Record<number, number>>({});
    const [isListEnd, setListEnd] = useState(false);
    const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      offset.current = contentOffset.y;
      places.current[selected] = contentOffset.y;
      setListEnd(contentOffset.y + layoutMeasurement.height >= contentSize.height - END);
    };
    const keepPlace = useEffectEvent(() => {
      const collapsed = top.current?.offsetHeight ?? 0;
      // with the header out of sight, a tab opens where the user left it
      if (offset.current > collapsed - 1)
        scroller.current?.scrollTo({
          y: Math.max(collapsed, places.current[selected] ?? 0),
          animated: false,
        });
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: each tab has its own place
    useLayoutEffect(() => void keepPlace(), [selected]);

    const screen = useWindowDimensions();
    const [height, setHeight] = useState(screen.height);
    const [barHeight, setBarHeight] = useState(0);
    const nestedNames = own(props.nestedTabs ?? {}, tabRoutes[selected]) ?? [];
    const { card, text } = useTheme();
    return (
      <Measured onHeight={setHeight} style={{ flex: 1, maxHeight: screen.height }}>
        <ScrollView
          ref={scroller}
          stickyHeaderIndices={[1]}
          scrollEnabled={!isRefreshing}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={1}
          onScroll={follow}
          onContentSizeChange={(_, length) =>
            setListEnd((isEnd) => isEnd && offset.current + height >= length - END)
          }
          refreshControl={
            props.onRefresh && (
              <PullToRefresh
                isRefreshing={isRefreshing}
                onRefresh={() => props.onRefresh?.({ tabName: tabRoutes[selected], tabIndex: selected })}
                colour={text.blue01}
              />
            )
          }
          style={{
            flex: 1,
            backgroundColor: own(card, props.contentContainerStyle?.wrapperBackgroundColor),
          }}
        >
          <View ref={top}>{header}</View>
          <Measured onHeight={setBarHeight}>
            <CollapsibleTabBar
              {...props}
              tabNames={tabNames}
              selected={selected}
              onSelect={(index) => {
                select(index);
                props.onTabSwitch?.({ index, name: tabRoutes[index], extraParams });
              }}
              nestedNames={nestedNames}
              nestedSelected={nestedSelected}
              onSelectNested={(index) => {
                selectNested(index);
                props.onNestedTabClick?.({
                  [selected]: {
                    selectedNestedName: nestedNames[index],
                    selectedNestedIndex: index,
                    selectedParentIndex: selected,
                    selectedParentName: tabNames[selected],
                    extraParams,
                  },
                });
              }}
            />
          </Measured>
          {/* a short page must not bring the header back */}
          <View style={[{ minHeight: height - barHeight }, props.tabBodyContentContainerStyle]}>
            <ScrolledContext value>
              <TabPages index={selected}>
                {list.map((body, index) =>
                  withProps(body, {
                    index,
                    isFocused: index === selected,
                    ...(propsOf(body).isPagination ? { isListEnd } : undefined),
                  }),
                )}
              </TabPages>
            </ScrolledContext>
          </View>
        </ScrollView>
        {selected === (props.marketTabIndex ?? 1) && nestedSelected === 0 && filter && (
          <Filter scroller={scroller}>{filter}</Filter>
        )}
      </Measured>
    );
  },
);
