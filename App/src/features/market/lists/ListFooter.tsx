import { View } from 'react-native';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { ListEnd } from '@/design-system/screens/ListEnd';
import { renderNode } from '@/sdui/core/renderNode';
import { tryAgain } from '@/sdui/kit/tryAgain';

interface ListFooterProps {
  /** Rows that the server has sent so far. */
  count: number;
  isLoadingMore: boolean;
  hasFailed: boolean;
  loadMore: () => void;
  retry: () => void;
  /** A pill floats over the end of the list. */
  isOverlaid: boolean;
}

/** Loads the next page before the user reaches the end, and shows a placeholder meanwhile. */
export const ListFooter = ({ count, isLoadingMore, hasFailed, isOverlaid, ...list }: ListFooterProps) => (
  <View style={{ minHeight: isOverlaid ? 96 : 40 }}>
    <ListEnd count={count} onReach={list.loadMore} />
    {hasFailed && renderNode(tryAgain(list.retry), 'failed')}
    {isLoadingMore &&
      [0, 1].map((row) => <Shimmer key={row} style={{ height: 80, borderRadius: 12, marginTop: 4 }} />)}
  </View>
);
