import { withNumbers } from '@/core/money/parse';
import { isRecord } from '@/core/records';
import type { RangeEntry } from '@/data/store/graph';

/** The series in an answer: without points when the backend has none. */
export function rangeEntry(answer: unknown): RangeEntry {
  const fields = isRecord(answer) ? answer : {};
  const entry: RangeEntry = { ...fields, prices: Array.isArray(fields.prices) ? fields.prices : [] };
  return withNumbers(entry, 'max_price', 'min_price', 'change_percent', 'change_percentage');
}
