import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { ListHeading, type ListHeadingProps } from '@/design-system/screens/ListHeading';
import { LongList } from '@/design-system/screens/LongList';
import { space } from '@/design-system/theme/spacing';
import { renderNode } from '@/sdui/core/renderNode';

export interface FlashlistContainerProps extends ListHeadingProps {
  /** What it lists: the engine puts its sub-components here. */
  itemToRender?: readonly LayoutNode[];
}

const keyOf = ({ uid }: LayoutNode, index: number) => uid ?? String(index);
const kindOf = ({ type }: LayoutNode) => type;
const draw = (node: LayoutNode) => renderNode(node, 'node', undefined, 'page');

/** A list of nodes, however many they are. */
export const FlashlistContainer = widget<FlashlistContainerProps>(
  'FlashlistContainer',
  {},
  ({ itemToRender = [], ...heading }) => (
    <View style={{ flexGrow: 1, flexShrink: 1 }}>
      <ListHeading {...heading} />
      {itemToRender.length > 0 ? (
        <LongList items={itemToRender} keyOf={keyOf} kindOf={kindOf} draw={draw} gap={space(2)} />
      ) : (
        !heading.isLoading && (
          <Text variant="body" color="grey01_black04" textAlign="center" my="lg">
            No data available
          </Text>
        )
      )}
    </View>
  ),
);
