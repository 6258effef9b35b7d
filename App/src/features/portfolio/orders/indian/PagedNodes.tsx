import { useContext, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import type { AnyRecord } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { ListEnd } from '@/design-system/screens/ListEnd';
import { LongList } from '@/design-system/screens/LongList';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { useTheme } from '@/design-system/theme/useTheme';
import { listIn, numberedPages } from '@/features/portfolio/orders/numberedPages';
import { usePagedOrders } from '@/features/portfolio/orders/usePagedOrders';
import { renderNode } from '@/sdui/core/renderNode';
import { sendLayoutCall } from '@/sdui/kit/layoutCall';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { type FilterSection, OrderFilter, type Selection } from './OrderFilter';

type Row = LayoutNode & { id?: string };

export interface PagedNodesProps {
  /** The first page. */
  data?: readonly Row[];
  emptyComponent?: readonly LayoutNode[];
  /** The query for the further pages, and its filter until the user chooses one. */
  fetchMoreQuery?: { query?: string; params?: AnyRecord };
  filterData?: readonly FilterSection[];
  /** The store entry that keeps the rows, so that actions of the layout can change them. */
  stateKey: string;
}

const PAGE = 10;
const idOf = (row: Row) => row.id ?? row.uid ?? JSON.stringify(row);
const rowsIn = (entry: unknown): readonly Row[] => (Array.isArray(entry) ? entry : []);

/** A list of nodes that grows as the user scrolls, and that they can filter. */
export const PagedNodes = widget<PagedNodesProps>(
  'PaginationListContainer',
  { required: ['stateKey'] },
  ({ data, emptyComponent = [], fetchMoreQuery = {}, filterData = [], stateKey }) => {
    const [filter, setFilter] = useState<Selection>();
    const { query = '', params = {} } = fetchMoreQuery;
    const first = useMemo(() => ({ orders: data ?? [], next: query ? 2 : undefined }), [data, query]);
    const shown = useStore((_, entry) => rowsIn(entry(stateKey)));
    const list = usePagedOrders({
      question: query && JSON.stringify(filter ?? null),
      ...numberedPages({
        idOf,
        fetch: async (page_number, signal) => {
          const asked = { page_size: PAGE, page_number, filterData: filter ?? params };
          return listIn<Row>(await sendLayoutCall({ name: query, params: asked, signal }));
        },
        isLast: ({ length }) => length < PAGE,
      }),
      given: filter ? undefined : first,
      place: {
        shown,
        read: () => rowsIn(entries()[stateKey]),
        write: (rows) => setEntries({ [stateKey]: rows }),
      },
    });
    // a page that was loaded again does not know the filter
    const renew = useEffectEvent(() => void (filter && list.reload()));
    // biome-ignore lint/correctness/useExhaustiveDependencies: only another page counts
    useEffect(() => renew(), [first]);

    const pull = useSingleFlight(list.reload);
    const isScrolled = useContext(ScrolledContext);
    const { text } = useTheme();
    const pill = filterData.length > 0 && <OrderFilter sections={filterData} onApply={setFilter} />;
    const isEmpty = !list.orders.length && list.isCurrent;
    return (
      <View style={!isScrolled && styles.fill}>
        {isScrolled && <View style={styles.above}>{pill}</View>}
        {isEmpty ? (
          <LayoutNodes nodes={emptyComponent} />
        ) : (
          <LongList
            items={list.orders}
            keyOf={idOf}
            draw={(row) => renderNode(row, 'row', undefined, 'page')}
            gap={10}
            footer={
              <View style={{ minHeight: isScrolled ? 40 : 96 }}>
                <ListEnd count={list.answers} onReach={list.loadMore} />
                {list.hasFailed && renderNode(tryAgain(list.retry), 'failed')}
                {list.isLoadingMore && <ActivityIndicator color={text.white} />}
              </View>
            }
            refreshControl={
              <PullToRefresh isRefreshing={pull.busy} onRefresh={pull.run} colour={text.white} />
            }
          />
        )}
        {!list.isCurrent && !list.hasFailed && (
          <ActivityIndicator size="large" color={text.white} style={styles.over} />
        )}
        {!isScrolled && <View style={styles.floating}>{pill}</View>}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  above: { alignItems: 'center', paddingBottom: 16 },
  floating: { position: 'absolute', bottom: 24, left: 0, right: 0, pointerEvents: 'box-none' },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
