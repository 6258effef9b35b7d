import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { setEntries } from '@/data/store/entries';
import type { FrameProps } from '@/design-system/frame/widget';
import { FlatListComponent, type FlatListComponentProps } from '@/design-system/screens/FlatListComponent';
import { useTheme } from '@/design-system/theme/useTheme';
import { renderNode } from '@/sdui/core/renderNode';

export interface NodeListProps
  extends Omit<FlatListComponentProps, 'uiEngine' | 'refreshControl'>,
    Omit<FrameProps, 'children'> {
  /** Entry of the component state that gets the time of each pull. Without it the list cannot be pulled. */
  refreshKey?: string;
}

const drawNode: FlatListComponentProps['uiEngine'] = (node, key) => renderNode(node, key, undefined, 'page');

/** A long list of nodes. */
export function FlatListComponentWrapper({ refreshKey, isLoading = false, ...props }: NodeListProps) {
  const { text } = useTheme();
  return (
    <FlatListComponent
      {...props}
      uiEngine={drawNode}
      refreshControl={
        refreshKey ? (
          <PullToRefresh
            isRefreshing={isLoading}
            onRefresh={() => setEntries({ [refreshKey]: Date.now() })}
            colour={text.white}
          />
        ) : undefined
      }
    />
  );
}
