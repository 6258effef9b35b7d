import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { type FrameProps, useThemeName } from '@/design-system/frame/widget';
import { FlatListComponent, type FlatListComponentProps } from '@/design-system/screens/FlatListComponent';
import { themes } from '@/design-system/theme/theme';
import { renderNode } from '@/sdui/core/renderNode';
import { updateLocalState } from '@/sdui/kit/componentState';

export interface NodeListProps
  extends Omit<FlatListComponentProps, 'uiEngine' | 'refreshControl'>,
    Omit<FrameProps, 'children'> {
  /** Entry of the component state that gets the time of each pull. Without it the list cannot be pulled. */
  refreshKey?: string;
}

const drawNode: FlatListComponentProps['uiEngine'] = (node, key) => renderNode(node, key, undefined, 'page');

/** A long list of nodes. */
export function FlatListComponentWrapper({ refreshKey, isLoading = false, ...props }: NodeListProps) {
  const theme = useThemeName();
  return (
    <FlatListComponent
      {...props}
      uiEngine={drawNode}
      refreshControl={
        refreshKey ? (
          <PullToRefresh
            isRefreshing={isLoading}
            onRefresh={() => updateLocalState(refreshKey, Date.now())}
            colour={themes[props.theme ?? theme].text.white}
          />
        ) : undefined
      }
    />
  );
}
