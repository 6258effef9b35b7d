import type { ReactElement } from 'react';
import { RefreshControl, type ViewProps } from 'react-native';

/** The properties of a view, and `children`, come from the scroll view around it. */
export interface PullToRefreshProps extends ViewProps {
  isRefreshing: boolean;
  onRefresh: () => void;
  colour: string;
  /** Pixels from the top, for a page that begins behind its header. */
  progressViewOffset?: number;
  children?: ReactElement;
}

/** Goes into a scroll view's `refreshControl`. */
export const PullToRefresh = ({ isRefreshing, onRefresh, colour, ...rest }: PullToRefreshProps) => (
  <RefreshControl
    refreshing={isRefreshing}
    onRefresh={onRefresh}
    tintColor={colour}
    colors={[colour]}
    {...rest}
  />
);
