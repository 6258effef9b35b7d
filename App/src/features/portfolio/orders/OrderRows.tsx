import { type ReactElement, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { Picture } from '@/design-system/basics/Picture';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { ListEnd } from '@/design-system/screens/ListEnd';
import { LongList } from '@/design-system/screens/LongList';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { renderNode } from '@/sdui/core/renderNode';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import type { PagedOrders } from './usePagedOrders';

/** What is shown when there are no orders. */
export interface NoOrders {
  title: string;
  subTitle: string;
  /** The name of one of the app's pictures, or a path on the host of all other files. */
  picture?: string;
}

const addressOf = (picture: string) =>
  picture.startsWith('/')
    ? `${calculatedENV('FILE_HOST_URL')}${picture}`
    : `${calculatedENV('ASSET_URL')}/assets/${picture}.png`;

export const Nothing = ({ title, subTitle, picture = 'empty_history' }: NoOrders) => (
  <View style={{ alignItems: 'center', gap: 12, paddingVertical: space(10) }}>
    <Picture addresses={[addressOf(picture)]} resizeMode="contain" style={{ width: 200, height: 200 }} />
    <Text variant="header4" weight={700} textAlign="center">
      {title}
    </Text>
    <Text variant="body" color="grey01_black04" textAlign="center">
      {subTitle}
    </Text>
  </View>
);

const Outlines = ({ count, height }: { count: number; height: number }) =>
  Array.from({ length: count }, (_, i) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
    <Shimmer key={i} style={{ height, borderRadius: 12, marginTop: i && GAP }} />
  ));
const GAP = 8;

/** A frame for one row, so that a row that fails does not take the others with it. */
const Row = widget<{ draw: () => ReactNode }>('Order', {}, ({ draw }) => draw());

interface OrderRowsProps<T> {
  list: PagedOrders<T>;
  idOf: (order: T) => string;
  draw: (order: T) => ReactNode;
  nothing: NoOrders;
  /** The height of an order's placeholder. */
  height?: number;
  /** Called when the user pulls the list down, to refresh other data with it. */
  onPull?: () => unknown;
}

/**
 * A list of orders, or its placeholder, error or empty state. Further orders are loaded before the user reaches the
 * end.
 */
export function OrderRows<T>({ list, idOf, draw, nothing, height = 112, onPull }: OrderRowsProps<T>) {
  const { orders } = list;
  const { text } = useTheme();
  const pull = useSingleFlight(() => Promise.all([list.reload(), onPull?.()]));
  const isScrolled = useContext(ScrolledContext);
  let end: ReactElement;
  if (orders.length)
    end = (
      <View style={{ minHeight: 56, paddingTop: GAP }}>
        <ListEnd count={list.answers} onReach={list.loadMore} />
        {list.hasFailed && renderNode(tryAgain(list.retry), 'failed')}
        {list.isLoadingMore && <Outlines count={3} height={height} />}
      </View>
    );
  else if (list.hasFailed) end = <LoadFailed onRetry={list.retry} />;
  else if (list.isCurrent) end = <Nothing {...nothing} />;
  else end = <Outlines count={10} height={height} />;
  return (
    <View style={{ flex: isScrolled ? undefined : 1, paddingHorizontal: space(4), paddingTop: space(4) }}>
      <LongList
        items={orders}
        keyOf={idOf}
        draw={(order) => <Row draw={() => draw(order)} />}
        gap={GAP}
        footer={end}
        refreshControl={<PullToRefresh isRefreshing={pull.busy} onRefresh={pull.run} colour={text.white} />}
      />
    </View>
  );
}
