import { useMemo, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { useDebounce } from '@/core/react/useDebounce';
import { entries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { belongs, isFickle, sorted } from './sortRows';

/** Milliseconds in which a user who comes back still sees the list as they left it, before it changes. */
const RETURN = 400;

/**
 * The sorted rows, without those that do not belong to the category at the moment, such as a gainer that has fallen.
 * Price changes do not reorder the list, because nobody could press a row that keeps moving.
 */
export function useShownRows(
  rows: readonly LayoutNode[],
  category: string,
  sortKey: string,
  isLive: boolean,
): readonly LayoutNode[] {
  const inOrder = useMemo(() => sorted(rows, sortKey, entries().allCoins), [rows, sortKey]);
  const isFiltered = isLive && isFickle(category);
  const present = useStore((_, entry) =>
    isFiltered
      ? inOrder.filter((row) =>
          belongs(row, category, entry(`allCoins.${row.attributes?.coinSymbol}.change_day`)),
        )
      : inOrder,
  );
  const isFocused = useFocused();
  const wasFocused = useDebounce(isFocused, RETURN);
  const [held, hold] = useState(present);
  const isSeen = isFocused && wasFocused;
  if (isSeen && held !== present) hold(present);
  return isSeen ? present : held;
}
