import { useMemo, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { useDebounce } from '@/core/react/useDebounce';
import { entries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { belongs, isFickle, sorted } from './order';

/** Milliseconds in which a user who comes back finds the list as he left it, before he sees it change. */
const RETURN = 400;

/**
 * The rows in the wanted order, without those that at the moment are not what their category says. Prices that move
 * do not change the order: nobody could press a row that moves, too.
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
