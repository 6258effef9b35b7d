/*
 * Turns an array of layout nodes into a scroll view. The nodes are cut into lines, which hold
 * their own gaps; a vertical list hands the lines to `Rows`, a horizontal one puts them straight
 * into the scroll view. An inverted list swaps header and footer, moves the end marker to the top
 * and reverses the lines, so that the first item is the lowest. It also keeps to its lower edge:
 * scrolling records whether the user is there, and a change in content size scrolls down again
 * only in that case.
 */
import {
  type ComponentType,
  isValidElement,
  type Key,
  type ReactElement,
  type ReactNode,
  useRef,
} from 'react';
import {
  type RefreshControlProps,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { mouseDrag } from '@/core/platform/mouseDrag';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { margins } from '@/design-system/theme/spacing';
import type { MarginKey } from '@/design-system/theme/vocabulary';
import { ListEnd } from './ListEnd';
import { Rows } from './Rows';

/** Settings of a list, besides those of any scroll view. */
export interface ListSettings extends ScrollViewProps {
  /**
   * Values below 1 count as 1, and a horizontal list ignores it.
   */
  numColumns?: number;
  /** Makes the list begin at its lower edge, like a chat. */
  inverted?: boolean;
  /** The user comes near the end, once for each number of items. */
  onEndReached?: (end: { distanceFromEnd: number }) => unknown;
  /** Shown when there are no items. */
  ListEmptyComponent?: LayoutNode | ReactElement | ComponentType;
}

export interface FlatListComponentProps {
  itemsToRender: readonly LayoutNode[];
  headerComponent?: LayoutNode;
  footerComponent?: LayoutNode;
  /** Renders a node. The engine passes this function in, because the library does not depend on the engine. */
  uiEngine: (node: LayoutNode | undefined, key: Key) => ReactNode;
  spacingBetween?: MarginKey;
  itemSeparatorComponentStyle?: StyleProp<ViewStyle>;
  refreshControl?: ReactElement<RefreshControlProps>;
  flatListProps?: ListSettings;
}

/** A long list of nodes, which scrolls by itself or with the page. Only those near the screen exist. */
export const FlatListComponent = widget<FlatListComponentProps>(
  'FlatListComponent',
  { required: ['uiEngine', 'itemsToRender'] },
  ({ itemsToRender, uiEngine, spacingBetween = '2b', flatListProps = {}, ...props }) => {
    // Takes out what a scroll view does not know, so that `scroll` can be spread onto it.
    const { numColumns = 1, inverted, onEndReached, ListEmptyComponent: Empty, ...scroll } = flatListProps;
    const scroller = useRef<ScrollView>(null);
    // True at first, so that an inverted list opens at its lower edge. It is a ref because
    // scrolling should not render the list again.
    const isAtEnd = useRef(true);
    const size = own(margins, spacingBetween);
    const isInverted = inverted === true && !scroll.horizontal;
    const direction = scroll.horizontal ? 'row' : isInverted ? 'column-reverse' : 'column';
    const columns = scroll.horizontal ? 1 : Math.max(1, numColumns);
    // The width depends on the number of columns, not of nodes, so a last line that is not full
    // keeps its cells aligned with those above.
    const cell = (node: LayoutNode, i: number) => (
      <View key={node.uid ?? i} style={{ width: `${100 / columns}%` }}>
        {uiEngine(node, 'node')}
      </View>
    );
    // Seven items in three columns make three lines: items 0 to 2, 3 to 5, and 6 alone.
    const lines = Array.from({ length: Math.ceil(itemsToRender.length / columns) }, (_, i) => {
      const [first, ...others] = itemsToRender.slice(i * columns, (i + 1) * columns);
      return (
        <View key={first?.uid ?? i} style={{ flexDirection: direction }}>
          {i > 0 && <View style={[{ width: size, height: size }, props.itemSeparatorComponentStyle]} />}
          {columns > 1 && first ? (
            <View style={{ flexDirection: 'row' }}>{[first, ...others].map(cell)}</View>
          ) : (
            uiEngine(first, 'node')
          )}
        </View>
      );
    });
    // Reversed only after the lines are built, so fallback keys and gaps still follow the order of
    // the items. As each line is a 'column-reverse', its gap falls below its node, towards the
    // item before it.
    if (isInverted) lines.reverse();
    // A function is rendered as a component and an element is used as it is. Anything else goes to
    // the engine as a node.
    const empty =
      typeof Empty === 'function' ? <Empty /> : isValidElement(Empty) ? Empty : uiEngine(Empty, 'empty');
    const end = onEndReached && (
      <ListEnd count={itemsToRender.length} onReach={() => void onEndReached({ distanceFromEnd: 0 })} />
    );
    const header = uiEngine(props.headerComponent, 'header');
    const footer = uiEngine(props.footerComponent, 'footer');
    return (
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        {...(scroll.horizontal && mouseDrag)}
        {...scroll}
        {...(isInverted && {
          onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
            // Allows one pixel for fractional sizes: an offset of 500 with 300 visible still
            // counts as the end of 800.5.
            isAtEnd.current = contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;
          },
          onContentSizeChange: () => isAtEnd.current && scroller.current?.scrollToEnd({ animated: false }),
        })}
        refreshControl={props.refreshControl}
      >
        {isInverted ? footer : header}
        {isInverted && end}
        {!lines.length ? empty : scroll.horizontal ? lines : <Rows>{lines}</Rows>}
        {!isInverted && end}
        {isInverted ? header : footer}
      </ScrollView>
    );
  },
);
