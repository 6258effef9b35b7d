import { type ReactNode, useContext, useMemo, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { useDebounce } from '@/core/react/requests';
import type { AnyRecord } from '@/core/records';
import { entries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { LongList } from '@/design-system/screens/LongList';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { useSortChoice } from '@/features/market/filters/sortChoice';
import { AssetCardLite } from '@/features/shared/assets/AssetCardLite';
import { cryptoCard } from '@/features/shared/assets/cryptoCard';
import { useWatchedRows } from '@/features/shared/assets/useWatchedRows';
import { renderNode } from '@/sdui/core/renderNode';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { type Category, rowKey } from './category';
import { marketDefaultEmptyView } from './emptyView';
import { FilterNode } from './FilterNode';
import { ListFooter } from './ListFooter';
import { belongs, isFickle, sorted } from './order';
import { forgetRows, useCategoryRows } from './useCategoryRows';

export interface CategoryListProps {
  category: Category;
  /** The user is on its page: until then nothing is asked for. */
  isOpen?: boolean;
  /** Whoever stops gaining leaves the gainers at once. */
  isLive?: boolean;
  /** What the server is to leave out, beside what the category says. */
  filter?: AnyRecord;
  /** The page around has the filter for the order of the rows. */
  isFilteredOutside?: boolean;
}

const NONE: readonly LayoutNode[] = [];
const watchlist = { subComponentDetails: cryptoCard };

/** Passes on the rows of the watched coins: also of those whose star is newer than the list. */
const Watched = ({
  rows,
  children: draw,
}: {
  rows: readonly LayoutNode[];
  children: (rows: readonly LayoutNode[]) => ReactNode;
}) => draw(useWatchedRows(rows, watchlist, 0).rows);

/** A user who comes back finds the list as he left it, and then sees it change. */
const RETURN = 400;

/** The rows that belong there at the moment. */
function useShown(category: Category, rows: readonly LayoutNode[], sortKey: string, isLive: boolean) {
  const inOrder = useMemo(() => sorted(rows, sortKey, entries().allCoins), [rows, sortKey]);
  const isFiltered = isLive && isFickle(category.key);
  const present = useStore((_, entry) =>
    isFiltered
      ? inOrder.filter((row) =>
          belongs(row, category.key, entry(`allCoins.${row.attributes?.coinSymbol}.change_day`)),
        )
      : inOrder,
  );
  const isFocused = useFocused();
  const wasFocused = useDebounce(isFocused, RETURN);
  const isSeen = isFocused && wasFocused;
  const [held, hold] = useState(present);
  if (isSeen && held !== present) hold(present);
  return isSeen ? present : held;
}

interface RowsProps {
  category: Category;
  rows: readonly LayoutNode[];
  /** Other rows than before. */
  list: string;
  isLive: boolean;
  /** In place of the list when it has no rows. */
  empty: ReactNode;
  footer: (isOverlaid: boolean) => React.ReactElement;
}

function Rows({ category, rows, list, isLive, empty, footer }: RowsProps) {
  const { chosen, usual } = useSortChoice();
  const { bottomFilter } = category.attributes ?? {};
  const sortKey = bottomFilter?.isFilter
    ? chosen || bottomFilter.intialFilterStructure?.default || usual
    : '';
  const shown = useShown(category, rows, sortKey, isLive);
  if (!shown.length) return empty;
  return (
    <LongList
      // in another order the list begins at its top
      key={`${list} ${sortKey}`}
      items={shown}
      keyOf={(row, index) => rowKey(category, row, index)}
      draw={(row) => <AssetCardLite item={row} currency="₹" />}
      gap={4}
      footer={footer(Boolean(bottomFilter?.isFilter))}
    />
  );
}

/** One category of the market: its rows, and what puts them in order. */
export function CategoryList({
  category,
  isOpen = true,
  isLive = false,
  filter,
  ...props
}: CategoryListProps) {
  const { attributes = {}, dataFetchDetails, emptyView } = category;
  const [sorting, setSorting] = useState<AnyRecord>({});
  const asked = { ...dataFetchDetails?.params, ...filter };
  const { rows = NONE, ...list } = useCategoryRows(category, { ...asked, ...sorting }, isOpen);
  const isScrolled = useContext(ScrolledContext);
  const { text } = useTheme();

  const sort = (details: AnyRecord) => {
    forgetRows(category, { ...asked, ...details });
    setSorting(details);
  };
  const empty = list.isAwaited ? (
    <View style={styles.wide}>
      <Skeleton type="market" />
    </View>
  ) : list.hasFailed ? (
    <LoadFailed onRetry={list.retry} />
  ) : (
    renderNode(emptyView ?? marketDefaultEmptyView(), 'empty')
  );
  const draw = (shown: readonly LayoutNode[]) => (
    <Rows
      category={category}
      rows={shown}
      list={list.list}
      isLive={isLive}
      empty={empty}
      footer={(isOverlaid) => <ListFooter {...list} count={rows.length} isOverlaid={isOverlaid} />}
    />
  );
  return (
    <View style={[styles.sides, !isScrolled && styles.fill]}>
      <FilterNode filter={attributes.headerFilter} usual="headerFilter" handleHeaderFilterChange={sort} />
      {category.key === 'watchlist' ? <Watched rows={rows}>{draw}</Watched> : draw(rows)}
      {!props.isFilteredOutside && <FilterNode filter={attributes.bottomFilter} usual="dropDownFilter" />}
      {list.isAwaited && rows.length > 0 && (
        <ActivityIndicator size="large" color={text.white} style={styles.over} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sides: { paddingHorizontal: space(4) },
  wide: { marginHorizontal: -space(4) },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
