import { type ReactNode, useContext, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import type { AnyRecord } from '@/core/records';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { useSortChoice } from '@/features/market/filters/sortChoice';
import { renderNode } from '@/sdui/core/renderNode';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { CategoryRows, WatchedRows } from './CategoryRows';
import type { Category } from './category';
import { marketDefaultEmptyView } from './emptyView';
import { FilterNode } from './FilterNode';
import { ListFooter } from './ListFooter';
import { forgetRows, useCategoryRows } from './useCategoryRows';

export interface CategoryListProps {
  category: Category;
  /** The user is on the category's page. Nothing is loaded before that. */
  isOpen?: boolean;
  /** A coin that stops gaining disappears from the gainers at once. */
  isLive?: boolean;
  /** Filters for the server, in addition to those of the category. */
  filter?: AnyRecord;
  /** The surrounding page draws the filter that sorts the rows, so the list draws none. */
  isFilteredOutside?: boolean;
}

const NONE: readonly LayoutNode[] = [];

/** One category of the market: its rows, and the filters that sort them. */
export function CategoryList({
  category,
  isOpen = true,
  isLive = false,
  filter,
  ...props
}: CategoryListProps) {
  const { attributes: { headerFilter, bottomFilter } = {}, dataFetchDetails, emptyView } = category;
  const [sorting, setSorting] = useState<AnyRecord>({});
  const asked = { ...dataFetchDetails?.params, ...filter };
  const { rows = NONE, name, ...list } = useCategoryRows(category, { ...asked, ...sorting }, isOpen);
  const sort = (details: AnyRecord) => {
    forgetRows(category, { ...asked, ...details });
    setSorting(details);
  };

  const pull = useSingleFlight(list.renew);

  const { chosen, usual } = useSortChoice();
  const isSorted = bottomFilter?.isFilter === true;
  const sortKey = isSorted ? chosen || bottomFilter.intialFilterStructure?.default || usual : '';

  let empty: ReactNode;
  if (list.isAwaited)
    empty = (
      <View style={styles.bare}>
        <Skeleton type="market" />
      </View>
    );
  else if (list.hasFailed) empty = <LoadFailed onRetry={list.retry} />;
  else empty = renderNode(emptyView ?? marketDefaultEmptyView(), 'empty');

  const { text } = useTheme();
  const isScrolled = useContext(ScrolledContext);
  const Rows = category.key === 'watchlist' ? WatchedRows : CategoryRows;
  return (
    <View style={[styles.sides, isScrolled ? styles.below : styles.fill]}>
      <FilterNode filter={headerFilter} usual="headerFilter" handleHeaderFilterChange={sort} />
      <Rows
        {...{ category, rows, name, sortKey, isLive, empty }}
        footer={
          <ListFooter
            {...list}
            count={rows.length}
            isOverlaid={isSorted || props.isFilteredOutside === true}
          />
        }
        refreshControl={<PullToRefresh isRefreshing={pull.busy} onRefresh={pull.run} colour={text.white} />}
      />
      {!props.isFilteredOutside && rows.length > 0 && (
        <FilterNode filter={bottomFilter} usual="dropDownFilter" />
      )}
      {list.isAwaited && rows.length > 0 && (
        <ActivityIndicator size="large" color={text.white} style={styles.over} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sides: { paddingHorizontal: space(4) },
  below: { paddingTop: space(4) },
  // the placeholder has margins of its own, so these take back the ones around it
  bare: { marginTop: -16, marginHorizontal: -16 },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
