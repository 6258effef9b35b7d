import type { Key, ReactElement, ReactNode } from 'react';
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
import { Rows } from './Rows';

export interface FlatListComponentProps {
  itemsToRender: readonly LayoutNode[];
  headerComponent?: LayoutNode;
  footerComponent?: LayoutNode;
  /** Draws a node: the engine, which this library does not know, hands it in. */
  uiEngine: (node: LayoutNode | undefined, key: Key) => ReactNode;
  spacingBetween?: MarginKey;
  itemSeparatorComponentStyle?: StyleProp<ViewStyle>;
  refreshControl?: ReactElement<RefreshControlProps>;
  flatListProps?: ScrollViewProps;
}

/** A long list of nodes, which scrolls by itself or with the page. Only those near the screen exist. */
export const FlatListComponent = widget<FlatListComponentProps>(
  'FlatListComponent',
  { required: ['uiEngine', 'itemsToRender'] },
  ({ itemsToRender, uiEngine, spacingBetween = '2b', flatListProps = {}, ...props }) => {
    const size = own(margins, spacingBetween);
    const items = itemsToRender.map((node, i) => (
      <View key={node.uid ?? i} style={{ flexDirection: flatListProps.horizontal ? 'row' : 'column' }}>
        {i > 0 && <View style={[{ width: size, height: size }, props.itemSeparatorComponentStyle]} />}
        {uiEngine(node, 'node')}
      </View>
    ));
    return (
      <ScrollView
        showsVerticalScrollIndicator={false}
        {...(flatListProps.horizontal && mouseDrag)}
        {...flatListProps}
        refreshControl={props.refreshControl}
      >
        {uiEngine(props.headerComponent, 'header')}
        {flatListProps.horizontal ? items : <Rows>{items}</Rows>}
        {uiEngine(props.footerComponent, 'footer')}
      </ScrollView>
    );
  },
);
