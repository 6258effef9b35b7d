import type { LayoutNode } from '@/core/layout';
import { joined } from '@/core/lists';
import { parseAmount } from '@/core/money/parse';
import { type Category, rowName } from './category';

/** The part of a list that has been loaded so far. */
export interface Pages {
  rows: readonly LayoutNode[];
  /** Number of the last page that was loaded. */
  page: number;
  isComplete: boolean;
  /** When the first page was loaded, in milliseconds. */
  since: number;
}

export const firstPage = ({ dataFetchDetails }: Category) =>
  parseAmount(dataFetchDetails?.pagination?.offset) ?? 1;

/**
 * Adds a page to the loaded rows. A row that was already loaded keeps its place, even if it has moved to a later page
 * since.
 */
export function withPage(
  category: Category,
  held: Pages | undefined,
  page: number,
  sent: readonly LayoutNode[],
): Pages {
  const { isLoadMore, limit } = category.dataFetchDetails?.pagination ?? {};
  const before = page > firstPage(category) ? (held?.rows ?? []) : [];
  const rows = joined((row) => rowName(category, row), before, sent);
  const isShort = limit !== undefined && sent.length % limit !== 0;
  return {
    rows,
    page,
    isComplete: !isLoadMore || isShort || rows.length === before.length,
    since: before.length && held ? held.since : Date.now(),
  };
}
