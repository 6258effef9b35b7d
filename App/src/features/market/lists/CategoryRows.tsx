import type { ReactElement, ReactNode } from 'react';
import type { RefreshControlProps } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { LongList } from '@/design-system/screens/LongList';
import { useWatchedRows } from '@/features/market/watchlist/useWatchedRows';
import { AssetCardLite } from './AssetCardLite';
import { type Category, rowName } from './category';
import { cryptoCard } from './cryptoCard';
import { useShownRows } from './useShownRows';

export interface CategoryRowsProps {
  category: Category;
  rows: readonly LayoutNode[];
  sortKey: string;
  /** Identifies the set of rows: when it changes, the list starts at the top again. */
  name: string;
  isLive: boolean;
  /** In place of the list when it has no rows. */
  empty: ReactNode;
  footer: ReactElement;
  refreshControl: ReactElement<RefreshControlProps>;
}

export function CategoryRows({ category, rows, sortKey, name, isLive, empty, ...list }: CategoryRowsProps) {
  const shown = useShownRows(rows, category.key, sortKey, isLive);
  if (!shown.length) return empty;
  return (
    <LongList
      key={`${name} ${sortKey}`}
      items={shown}
      keyOf={(row, index) => String(rowName(category, row) ?? index)}
      draw={(row) => <AssetCardLite item={row} currency="₹" />}
      gap={4}
      {...list}
    />
  );
}

const asked = { subComponentDetails: cryptoCard };

/** The rows of the watchlist. Coins that the user stars or unstars meanwhile appear and disappear at once. */
export const WatchedRows = ({ rows, ...props }: CategoryRowsProps) => (
  <CategoryRows {...props} rows={useWatchedRows(rows, asked, 0).rows} />
);
