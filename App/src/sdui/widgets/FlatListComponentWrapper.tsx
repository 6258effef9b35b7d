import { FlatList, type FlatListProps, type StyleProp, View, type ViewStyle } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { own } from '@/core/records';
import type { MarginKey } from '@/design-system/foundation/data/vocabulary';
import { margins } from '@/design-system/foundation/spacing';
import { themes } from '@/design-system/foundation/theme';
import { widget } from '@/design-system/foundation/widget';
import { updateLocalState } from '@/sdui/core/componentState';
import { renderNode } from '@/sdui/core/renderNode';

export interface NodeListProps {
  itemsToRender: readonly LayoutNode[];
  headerComponent?: LayoutNode;
  footerComponent?: LayoutNode;
  spacingBetween?: MarginKey;
  itemSeparatorComponentStyle?: StyleProp<ViewStyle>;
  /** Settings of the platform's list. */
  flatListProps?: Partial<FlatListProps<LayoutNode>>;
  /** Entry of the component state that gets the time of each pull. Without it the list cannot be pulled. */
  refreshKey?: string;
}

const Node = ({ node }: { node?: LayoutNode }) => renderNode(node, 'node', undefined, 'page');

/** A long list of nodes: only those near the screen exist. It scrolls by itself, so it needs a height. */
export const FlatListComponentWrapper = widget<NodeListProps>(
  'FlatListComponent',
  { required: ['itemsToRender'] },
  ({ itemsToRender, spacingBetween = '2b', refreshKey, isLoading = false, theme, ...props }) => {
    const gap = own(margins, spacingBetween);
    return (
      <FlatList
        showsVerticalScrollIndicator={false}
        {...props.flatListProps}
        data={itemsToRender}
        keyExtractor={(node, i) => String(node.uid ?? i)}
        renderItem={({ item }) => <Node node={item} />}
        ListHeaderComponent={<Node node={props.headerComponent} />}
        ListFooterComponent={<Node node={props.footerComponent} />}
        ItemSeparatorComponent={() => (
          <View style={[{ width: gap, height: gap }, props.itemSeparatorComponentStyle]} />
        )}
        refreshControl={
          refreshKey ? (
            <PullToRefresh
              isRefreshing={isLoading}
              onRefresh={() => updateLocalState(refreshKey, Date.now())}
              colour={themes[theme].text.white}
            />
          ) : undefined
        }
      />
    );
  },
);
